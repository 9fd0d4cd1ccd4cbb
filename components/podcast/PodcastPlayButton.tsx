import { StyleSheet, View } from "react-native";

import { PLAYER_DURATION_OFFSET } from "../../data/config/limits";
import type { PodcastEpisode } from "../../data/records/podcast";
import { useEpisodePlayback } from "../../data/state/useEpisodePlayback";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { ActivityIndicator } from "../ActivityIndicator";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";
import { EqualizerBars } from "./EqualizerBars";
import { ProgressRing } from "./ProgressRing";
import { formatEpisodeLength } from "./episodeDetails";

interface PodcastPlayButtonProps {
  episodeId: string;
  /** As the list has it: it is handed on to the player. */
  episodeInfo?: Partial<PodcastEpisode>;
  /** An operation of the player: it plays the episode, or pauses it. */
  onPlayIconClick?: (options: { episodeId: string; episodeInfo: Partial<PodcastEpisode> }) => void;
  /** On a dark ground. */
  dark?: boolean;
  /** The sign alone, for the card of a story. */
  isStoryCard?: boolean;
  /** With the form above: over a picture, which asks to be played by itself. */
  isIcon?: boolean;
}

const RING_SIZE = 20;
const CARD_RING_SIZE = 32;

/** How much of an episode was heard. */
function getEpisodeProgress({ duration, duration_played: playedDuration = 0 }: Partial<PodcastEpisode>) {
  const total = Number(duration) || 0;
  const remaining = total - playedDuration;
  return {
    share: playedDuration ? Math.min(1, playedDuration / (total || playedDuration)) : 0,
    isCompleted: Boolean(total && playedDuration) && remaining <= PLAYER_DURATION_OFFSET,
    rest: playedDuration && total ? remaining : undefined,
    total,
  };
}

/** Plays and pauses one episode, wherever it is listed, and shows how far it has come. */
export function PodcastPlayButton({
  episodeId,
  episodeInfo = {},
  onPlayIconClick,
  dark = false,
  isStoryCard = false,
  isIcon = false,
}: PodcastPlayButtonProps) {
  const { t, language } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const playback = useEpisodePlayback(episodeId);
  const { share, rest, total, ...episodeProgress } = getEpisodeProgress(episodeInfo);
  const isCompleted = episodeProgress.isCompleted || Boolean(episodeInfo.is_marked);

  const state = playback === "playing" || playback === "loading" ? playback : isCompleted ? "completed" : "waiting";
  const accent = dark ? "#fff" : colors.ACCENT.accent11;
  const name = episodeInfo.title ? t("player:episode", { title: episodeInfo.title }) : t("player:thisEpisode");
  const ringSize = isStoryCard ? CARD_RING_SIZE : RING_SIZE;
  const stateIcons = {
    playing: () => <EqualizerBars size={isStoryCard ? 24 : RING_SIZE} color={isIcon ? "#fff" : accent} />,
    loading: () => <ActivityIndicator size={isStoryCard ? 24 : RING_SIZE} color={isIcon ? "#fff" : accent} />,
    completed: () => GetIcon("checkmark-done|Ionicons", isIcon ? "#fff" : accent, isStoryCard ? 24 : RING_SIZE),
    waiting: () =>
      isIcon ? null : (
        <ProgressRing size={ringSize} progress={share} color={accent}>
          {GetIcon("play|FontAwesome", accent, ringSize * 0.4, styles.play)}
        </ProgressRing>
      ),
  };
  const time = formatEpisodeLength(rest ?? total, language);
  const length = rest === undefined ? time : t("player:left", { time });
  const texts = {
    playing: t("player:playing"),
    loading: episodeProgress.isCompleted ? t("player:loading") : length,
    completed: t("player:completed"),
    waiting: length,
  };

  return (
    <PressableOpacity
      accessibilityLabel={t(`player:${state}Label`, { name })}
      accessibilityHint={isStoryCard ? undefined : t("player:playHint")}
      aria-busy={playback === "loading"}
      hitSlop={6}
      onPress={() => onPlayIconClick?.({ episodeId, episodeInfo })}
      style={
        isStoryCard
          ? [styles.sign, { width: minTouchSize, height: minTouchSize }]
          : [
              styles.pill,
              { paddingHorizontal: space.sm, gap: space.xs },
              { borderColor: dark ? "transparent" : colors.border, backgroundColor: dark ? "#ffffff26" : undefined },
            ]
      }
    >
      {isIcon && state !== "waiting" ? <View style={styles.disc}>{stateIcons[state]()}</View> : stateIcons[state]()}
      {isStoryCard ? null : (
        <Text variant="medium.note" numberOfLines={1} style={{ color: dark ? "#fff" : colors.NEUTRAL.neutral12 }}>
          {texts[state]}
        </Text>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: { minHeight: 34, flexDirection: "row", alignItems: "center", borderWidth: 1, borderRadius: 17, flexShrink: 1 },
  sign: { alignItems: "center", justifyContent: "center" },
  play: { marginLeft: 2 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000000a6",
  },
});
