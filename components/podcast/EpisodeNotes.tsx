import type { NavigationProp } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { useCommonPlayerControlHook } from "../../data/hooksIndex";
import type { PlayerTrack } from "../../data/records/podcast";
import type { RouteParams } from "../../data/records/routes";
import { onOpenUrl } from "../../data/utilities/onOpenUrl";
import { useTranslation } from "../../i18n/useTranslation";
import { connectivity } from "../../platform/network/connectivity";
import { useToastHook } from "../../theme/shell/useToastHook";
import { useRhythm } from "../../theme/useRhythm";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { EpisodeSummary } from "./summary/EpisodeSummary";

interface EpisodeNotesProps {
  episodeDetail: Partial<PlayerTrack>;
  /** Seconds: where the player is. */
  durationPlayed?: number;
  navigation?: Pick<NavigationProp<RouteParams>, "navigate"> | null;
  onCloseNote: () => void;
  onCloseMainPlayer?: () => void;
}

/** The notes of the episode that plays, on the player's dark ground. A chapter leads there. */
export function EpisodeNotes({
  episodeDetail,
  durationPlayed,
  navigation,
  onCloseNote,
  onCloseMainPlayer,
}: EpisodeNotesProps) {
  const { t } = useTranslation();
  const { space, touch } = useRhythm();
  const { errorToast } = useToastHook();
  const { onPlayIconClick } = useCommonPlayerControlHook();
  const { id = "", summary, duration_played } = episodeDetail;

  const onSeekToTimeStamp = (seconds: number) =>
    connectivity.isOnline()
      ? onPlayIconClick({ episodeId: id, episodeInfo: episodeDetail, seekTo: seconds })
      : errorToast(t("messages:10"));
  const onLinkPress = (url: string) => {
    void onOpenUrl({ url, navigation });
    onCloseNote();
    onCloseMainPlayer?.();
  };

  return (
    <View style={{ padding: space.edge, gap: space.edge }}>
      <View style={styles.head}>
        <Text accessibilityRole="header" set="bold.h5" style={styles.white}>
          {t("podcast:notes")}
        </Text>
        <Press
          accessibilityLabel="Close Note"
          accessibilityHint="Press this to close the note"
          onPress={onCloseNote}
          style={[styles.close, { width: touch, height: touch }]}
        >
          {GetIcon("x|Feather", "#fff", 28)}
        </Press>
      </View>
      {summary ? (
        <EpisodeSummary
          dark
          summary={summary}
          durationPlayed={durationPlayed || Number(duration_played) || 0}
          onSeekToTimeStamp={onSeekToTimeStamp}
          onLinkPress={onLinkPress}
        />
      ) : (
        <Text set="regular.h7" style={styles.white}>
          {t("podcast:noNotes")}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  close: { alignItems: "center", justifyContent: "center", marginRight: -8 },
  white: { color: "#fff" },
});
