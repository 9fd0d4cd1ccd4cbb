import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { useFocused } from "../../../data/store/useFocused";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { LiveTimer } from "../live/LiveTimer";
import { ReminderSheet } from "../live/ReminderSheet";
import { parseEventDate, splitSeconds } from "../live/parseEventDate";
import { useSecondsLeft } from "../live/useSecondsLeft";
import { Cover, isLocked, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { MainVideo } from "./VideoStory";
import { isVideo, findTopMediaElement } from "./findTopMediaElement";

function InfoButton({ isInfoVisible, onPress }: { isInfoVisible: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={t(isInfoVisible ? "story:hideInfo" : "story:showInfo")}
      accessibilityHint={t(isInfoVisible ? "story:hideInfoHint" : "story:showInfoHint")}
      onPress={onPress}
      style={[styles.button, { minHeight: minTouchSize, gap: space.sm }]}
    >
      <Text variant="medium.text">{t(isInfoVisible ? "story:hideInfo" : "story:showInfo")}</Text>
      {GetIcon(isInfoVisible ? "chevron-up|Feather" : "chevron-down|Feather", colors.red, 22)}
    </PressableOpacity>
  );
}

/** Props of templates whose cover or video stays at the top of the screen while the text scrolls. */
export interface PinnedMediaTemplateProps extends TemplateProps {
  /** Renders the content in the story's scroll view. */
  renderPage: (content: ReactNode) => ReactNode;
}

/**
 * Template for live events with readers' questions. Shows the cover with a countdown until the event starts, then the
 * video. If the story is locked or has no video, the cover stays.
 */
export function LiveQAStory({ renderPage, ...props }: PinnedMediaTemplateProps) {
  const { story } = props;
  const { t } = useTranslation();
  const { height } = useWindowSizes();
  const { space } = useSpacing();
  const [showStory, setShowStory] = useState(false);
  /** False after the reminder sheet has closed, which offers an email before the event. */
  const [showNewsletter, setShowNewsletter] = useState(true);
  const isFocused = useFocused();

  const event = parseEventDate(story.metadata?.["event-date"]);
  const secondsLeft = useSecondsLeft(event?.startTime);
  const mainVideo = findTopMediaElement(story, isVideo);
  return (
    <>
      <View style={[styles.media, { maxWidth: height * 0.8 }]}>
        {mainVideo && !secondsLeft && !isLocked(props) ? (
          <MainVideo element={mainVideo} story={story} />
        ) : (
          <Cover story={story} />
        )}
        {secondsLeft ? <LiveTimer remainingTime={splitSeconds(secondsLeft)} /> : null}
      </View>
      {renderPage(
        <View style={{ paddingTop: space.md, gap: space.lg }}>
          {showStory && secondsLeft && event ? (
            <Text variant="medium.text" style={styles.startTime}>
              {t("story:beginsAt", { time: event.time, day: event.longDate })}
            </Text>
          ) : null}
          {showStory ? <TemplateFrame {...props} topMedia={{ element: mainVideo, view: null }} /> : null}
          <InfoButton isInfoVisible={showStory} onPress={() => setShowStory(!showStory)} />
        </View>,
      )}
      <ReminderSheet
        visible={showNewsletter && secondsLeft > 0 && isFocused}
        story={story}
        eventDate={event?.dateString ?? ""}
        onClose={() => setShowNewsletter(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  media: { width: "100%", alignSelf: "center" },
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  startTime: { textAlign: "center" },
});
