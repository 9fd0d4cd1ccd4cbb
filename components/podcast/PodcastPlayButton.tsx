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
  /** Details of the episode, which are passed to the player. */
  episodeInfo?: Partial<PodcastEpisode>;
  /** Plays or pauses the episode. */
  onPlayIconClick?: (episode: { episodeId: string; episodeInfo: Partial<PodcastEpisode> }) => void;
  /** White text and icons, for a background that is dark in every palette. */
  dark?: boolean;
  /** True for a button on a story card. It has an icon, but no text. */
  isStoryCard?: boolean;
  /** With `isStoryCard`: a white icon on the card's image. Only visible if the episode plays, loads or is completed. */
  isIcon?: boolean;
}

const ICON_SIZE = 20;
/** Size of the ring that shows how much of the episode the user has played. */
const STORY_CARD_PROGRESS_RING_SIZE = 32;

/** Returns how much of an episode the user has played. */
function getEpisodeProgress({ duration, duration_played: playedDuration = 0 }: Partial<PodcastEpisode>) {
  const totalDuration = Number(duration) || 0;
  const remainingTime = totalDuration - playedDuration;
  return {
    progress: playedDuration ? Math.min(1, playedDuration / (totalDuration || playedDuration)) : 0,
    isCompleted: Boolean(totalDuration && playedDuration) && remainingTime <= PLAYER_DURATION_OFFSET,
    remainingTime: playedDuration && totalDuration ? remainingTime : undefined,
    totalDuration,
  };
}

/** Button that plays or pauses an episode and shows its progress. */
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
  const { space, scale, minTouchSize } = useSpacing();
  const playbackState = useEpisodePlayback(episodeId);
  const { progress, remainingTime, totalDuration, ...episodeProgress } = getEpisodeProgress(episodeInfo);
  const isCompleted = episodeProgress.isCompleted || Boolean(episodeInfo.is_marked);

  // "waiting" means that a press starts or resumes the episode.
  const buttonState =
    playbackState === "playing" || playbackState === "loading" ? playbackState : isCompleted ? "completed" : "waiting";
  const accentColor = dark ? "#fff" : colors.ACCENT.accent11;
  const name = episodeInfo.title ? t("player:episode", { title: episodeInfo.title }) : t("player:thisEpisode");
  const ringSize = isStoryCard ? STORY_CARD_PROGRESS_RING_SIZE : ICON_SIZE;
  const stateIcons = {
    playing: () => <EqualizerBars size={scale(isStoryCard ? 24 : ICON_SIZE)} color={isIcon ? "#fff" : accentColor} />,
    loading: () => <ActivityIndicator size={isStoryCard ? 24 : ICON_SIZE} color={isIcon ? "#fff" : accentColor} />,
    completed: () => GetIcon("checkmark-done|Ionicons", isIcon ? "#fff" : accentColor, isStoryCard ? 24 : ICON_SIZE),
    waiting: () =>
      isIcon ? null : (
        <ProgressRing size={scale(ringSize)} progress={progress} color={accentColor}>
          {GetIcon("play|FontAwesome", accentColor, ringSize * 0.4, styles.playIcon)}
        </ProgressRing>
      ),
  };
  const time = formatEpisodeLength(remainingTime ?? totalDuration, language);
  const durationOrRemainingTime = remainingTime === undefined ? time : t("player:left", { time });
  const texts = {
    playing: t("player:playing"),
    loading: episodeProgress.isCompleted ? t("player:loading") : durationOrRemainingTime,
    completed: t("player:completed"),
    waiting: durationOrRemainingTime,
  };

  return (
    <PressableOpacity
      accessibilityLabel={t(`player:${buttonState}Label`, { name })}
      accessibilityHint={isStoryCard ? undefined : t("player:playHint")}
      aria-busy={playbackState === "loading"}
      hitSlop={6}
      onPress={() => onPlayIconClick?.({ episodeId, episodeInfo })}
      style={
        isStoryCard
          ? [styles.iconButton, { width: minTouchSize, height: minTouchSize }]
          : [
              styles.pill,
              { minHeight: scale(34), paddingHorizontal: space.sm, gap: space.xs },
              { borderColor: dark ? "transparent" : colors.border, backgroundColor: dark ? "#ffffff26" : undefined },
            ]
      }
    >
      {isIcon && buttonState !== "waiting" ? (
        <View style={[styles.iconBackground, { width: scale(40), height: scale(40) }]}>
          {stateIcons[buttonState]()}
        </View>
      ) : (
        stateIcons[buttonState]()
      )}
      {isStoryCard ? null : (
        <Text variant="medium.note" numberOfLines={1} style={{ color: dark ? "#fff" : colors.NEUTRAL.neutral12 }}>
          {texts[buttonState]}
        </Text>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: "row", alignItems: "center", borderWidth: 1, borderRadius: 99, flexShrink: 1 },
  iconButton: { alignItems: "center", justifyContent: "center" },
  playIcon: { marginLeft: 2 },
  iconBackground: {
    borderRadius: 99,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000000a6",
  },
});
