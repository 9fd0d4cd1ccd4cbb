import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useFocused } from "../../../data/store/useFocused";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { eventDate, partsOf } from "../live/eventDate";
import { LiveTimer } from "../live/LiveTimer";
import { ReminderSheet } from "../live/ReminderSheet";
import { useSecondsLeft } from "../live/useSecondsLeft";
import { isVideo, leadElement } from "./leadElement";
import { Cover, isLocked, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { LeadVideo } from "./VideoStory";

function InfoButton({ isShown, onPress }: { isShown: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  return (
    <Press
      accessibilityLabel={t(isShown ? "story:hideInfo" : "story:showInfo")}
      accessibilityHint={t(isShown ? "story:hideInfoHint" : "story:showInfoHint")}
      onPress={onPress}
      style={[styles.button, { minHeight: touch, gap: space.near }]}
    >
      <Text set="medium.text">{t(isShown ? "story:hideInfo" : "story:showInfo")}</Text>
      {GetIcon(isShown ? "chevron-up|Feather" : "chevron-down|Feather", colors.red, 22)}
    </Press>
  );
}

export interface PinningProps extends TemplateProps {
  /** Gives the page that scrolls, with this in it. */
  inPage: (content: ReactNode) => ReactNode;
}

/**
 * An event with questions from readers: its picture counts down, then its video takes the picture's place. Both stay in
 * sight above the page.
 */
export function LiveQAStory({ inPage, ...props }: PinningProps) {
  const { story } = props;
  const { t } = useTranslation();
  const { height } = useWindowSizes();
  const { space } = useRhythm();
  const [showStory, setShowStory] = useState(false);
  const [showNewsletter, setShowNewsletter] = useState(true);
  const isFocused = useFocused();

  const event = eventDate(story.metadata?.["event-date"]);
  const left = useSecondsLeft(event?.begins);
  const element = leadElement(story, isVideo);
  return (
    <>
      <View style={[styles.media, { maxWidth: height * 0.8 }]}>
        {element && !left && !isLocked(props) ? <LeadVideo element={element} story={story} /> : <Cover story={story} />}
        {left ? <LiveTimer time={partsOf(left)} /> : null}
      </View>
      {inPage(
        <View style={{ paddingTop: space.apart, gap: space.edge }}>
          {showStory && left && event ? (
            <Text set="medium.text" style={styles.begins}>
              {t("story:beginsAt", { time: event.time, day: event.day })}
            </Text>
          ) : null}
          {showStory ? <TemplateFrame {...props} lead={{ element, view: null }} /> : null}
          <InfoButton isShown={showStory} onPress={() => setShowStory(!showStory)} />
        </View>,
      )}
      <ReminderSheet
        visible={showNewsletter && left > 0 && isFocused}
        story={story}
        eventDate={event?.full ?? ""}
        onClose={() => setShowNewsletter(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  media: { width: "100%", alignSelf: "center" },
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  begins: { textAlign: "center" },
});
