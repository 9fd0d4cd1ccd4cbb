import type { PlayerTrack, PodcastEpisode } from "../../data/records/podcast";
import { getField } from "../../data/store/plainObject";
import { request } from "../../data/store/request";
import { clearPlayer } from "./miniPlayerVisibility";
import { player } from "./player";
import { sendProgress, updateShownProgress } from "./progress";

export interface MarkEpisodeOptions {
  isMarked: boolean;
  episodeId: string;
  episodeInfo?: Partial<PodcastEpisode | PlayerTrack>;
  /** Seconds, to report with the mark. */
  duration_played?: number;
  /** The lists show it before the backend has answered. */
  isMiniPlayer?: boolean;
  /** Nothing is left to play after it. */
  isLastEpisode?: boolean;
}

/** Whether the player has nothing but this episode, or nothing at all. */
export const isLastEpisode = (episodeId: string) => player.getQueue().every(({ id }) => id === episodeId);

/** Marks an episode as played, or takes the mark back. */
export async function markEpisode({
  isMarked,
  episodeId,
  episodeInfo = {},
  duration_played = 0,
  isMiniPlayer,
  isLastEpisode: isLast,
}: MarkEpisodeOptions) {
  const length = Number(episodeInfo.duration) || 0;
  const episode = { episodeId, showId: episodeInfo.showId };
  void sendProgress({ episode_id: episodeId, duration_played, is_marked: isMarked });
  if (isLast) clearPlayer();
  if (isMiniPlayer)
    updateShownProgress(episode, { is_marked: isMarked, duration_played: isMarked ? length : duration_played });

  const result = await request("UPDATE_PLAYLIST_EPISODE_STATUS_API", {
    dontUpdateReducer: true,
    request: { params: { id: episodeId }, payload: { is_marked: isMarked } },
  });
  if (result.success) {
    const updated = getField(result.success.data.data, "data");
    const playedSeconds = Number(getField(updated, isMarked ? "duration" : "duration_played"));
    updateShownProgress(episode, { is_marked: isMarked, duration_played: playedSeconds || (isMarked ? length : 0) });
  }
  return result;
}
