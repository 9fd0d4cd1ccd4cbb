import { useState } from "react";
import { StyleSheet } from "react-native";

import { MoEngage } from "../../data/engagement/MoEngage";
import type { PodcastEpisode } from "../../data/records/podcast";
import { useReader } from "../../data/session/useReader";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { PodcastTranscribeModal } from "./PodcastTranscribeModal";

interface TranscriptControlProps {
  episodeId: string;
  episode: Partial<PodcastEpisode>;
  /** Where it stands, as reports name it. */
  screenName: string;
  onOpenLogin: (reason: string) => void;
}

/** Opens what is said in an episode, for readers who are logged in. */
export function TranscriptControl({ episodeId, episode, screenName, onOpenLogin }: TranscriptControlProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { touch } = useRhythm();
  const { isSignedIn } = useReader();
  const [isShown, setIsShown] = useState(false);
  const name = episode.title || episode.showTitle;

  const open = () => {
    if (!isSignedIn) return onOpenLogin("play podcast");
    setIsShown(true);
    MoEngage.captureEvent(MoEngage.Events.TRANSCRIPT_CLICKED_SCREEN, { screenName, episodeDetail: episode });
  };
  return (
    <>
      <Press
        accessibilityLabel={t("podcast:openTranscript", { name })}
        accessibilityHint={t("podcast:openTranscriptHint", { name })}
        onPress={open}
        style={[styles.control, { width: touch, height: touch }]}
      >
        {GetIcon("card-text-outline|MaterialCommunityIcons", colors.NEUTRAL.neutral11, 26)}
      </Press>
      <PodcastTranscribeModal visible={isShown} episodeId={episodeId} setVisible={setIsShown} />
    </>
  );
}

const styles = StyleSheet.create({ control: { alignItems: "center", justifyContent: "center" } });
