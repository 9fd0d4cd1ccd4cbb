import { useState } from "react";
import { StyleSheet } from "react-native";

import { MoEngage } from "../../data/engagement/MoEngage";
import type { PodcastEpisode } from "../../data/records/podcast";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { PodcastTranscribeModal } from "./PodcastTranscribeModal";

interface TranscriptButtonProps {
  episodeId: string;
  episode: Partial<PodcastEpisode>;
  /** Name of the screen in analytics events. */
  screenName: string;
  onOpenLogin: (reason: string) => void;
}

/** Button that opens the transcript of an episode. Needs a login. */
export function TranscriptButton({ episodeId, episode, screenName, onOpenLogin }: TranscriptButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { minTouchSize } = useSpacing();
  const { isSignedIn } = useUserStatus();
  const [isShown, setIsShown] = useState(false);
  const name = episode.title || episode.showTitle;

  const openTranscript = () => {
    if (!isSignedIn) return onOpenLogin("play podcast");
    setIsShown(true);
    MoEngage.captureEvent(MoEngage.Events.TRANSCRIPT_CLICKED_SCREEN, { screenName, episodeDetail: episode });
  };
  return (
    <>
      <PressableOpacity
        accessibilityLabel={t("podcast:openTranscript", { name })}
        accessibilityHint={t("podcast:openTranscriptHint", { name })}
        onPress={openTranscript}
        style={[styles.button, { width: minTouchSize, height: minTouchSize }]}
      >
        {GetIcon("card-text-outline|MaterialCommunityIcons", colors.NEUTRAL.neutral11, 26)}
      </PressableOpacity>
      <PodcastTranscribeModal visible={isShown} episodeId={episodeId} setVisible={setIsShown} />
    </>
  );
}

const styles = StyleSheet.create({ button: { alignItems: "center", justifyContent: "center" } });
