import type { PlayerTrack, PodcastEpisode } from "../../data/records/podcast";
import { own } from "../../data/store/fields";
import { request } from "../../data/store/request";
import { player } from "./player";
import { reportProgress, showHeard } from "./progress";
import { emptyPlayer } from "./visibility";

export interface Mark {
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
}: Mark) {
  const length = Number(episodeInfo.duration) || 0;
  const episode = { episodeId, showId: episodeInfo.showId };
  void reportProgress({ episode_id: episodeId, duration_played, is_marked: isMarked });
  if (isLast) emptyPlayer();
  if (isMiniPlayer) showHeard(episode, { is_marked: isMarked, duration_played: isMarked ? length : duration_played });

  const ended = await request("UPDATE_PLAYLIST_EPISODE_STATUS_API", {
    dontUpdateReducer: true,
    request: { params: { id: episodeId }, payload: { is_marked: isMarked } },
  });
  if (ended.success) {
    const answer = own(ended.success.data.data, "data");
    const heard = Number(own(answer, isMarked ? "duration" : "duration_played"));
    showHeard(episode, { is_marked: isMarked, duration_played: heard || (isMarked ? length : 0) });
  }
  return ended;
}
