import type { PlayerTrack, PodcastEpisode } from "../../data/records/podcast";
import { getField } from "../../data/store/plainObject";
import { request } from "../../data/store/request";
import { clearPlayer } from "./miniPlayerVisibility";
import { player } from "./player";
import { sendProgress, updateProgressInStore } from "./progress";

export interface MarkEpisodeOptions {
  /** True for played, false for unplayed. */
  isMarked: boolean;
  episodeId: string;
  episodeInfo?: Partial<PodcastEpisode | PlayerTrack>;
  /** Playback position to save, in seconds. */
  duration_played?: number;
  /** True if the player marks its current episode. The store is then updated before the backend has responded. */
  isMiniPlayer?: boolean;
  /** True if the queue contains no other episode. Then the player is cleared. */
  isLastEpisode?: boolean;
}

/** Returns true if the player's queue contains no other episode. */
export const isLastEpisode = (episodeId: string) => player.getQueue().every(({ id }) => id === episodeId);

/** Marks an episode as played or unplayed. */
export async function markEpisode({
  isMarked,
  episodeId,
  episodeInfo = {},
  duration_played = 0,
  isMiniPlayer,
  isLastEpisode: isLast,
}: MarkEpisodeOptions) {
  const fullDuration = Number(episodeInfo.duration) || 0;
  const episode = { episodeId, showId: episodeInfo.showId };
  void sendProgress({ episode_id: episodeId, duration_played, is_marked: isMarked });
  if (isLast) clearPlayer();
  if (isMiniPlayer)
    updateProgressInStore(episode, { is_marked: isMarked, duration_played: isMarked ? fullDuration : duration_played });

  const result = await request("UPDATE_PLAYLIST_EPISODE_STATUS_API", {
    dontUpdateReducer: true,
    request: { params: { id: episodeId }, payload: { is_marked: isMarked } },
  });
  if (result.success) {
    const updatedEpisode = getField(result.success.data.data, "data");
    const playedSeconds = Number(getField(updatedEpisode, isMarked ? "duration" : "duration_played"));
    updateProgressInStore(episode, {
      is_marked: isMarked,
      duration_played: playedSeconds || (isMarked ? fullDuration : 0),
    });
  }
  return result;
}
