import { deviceStorage } from "../../data/storage/deviceStorage";
import { request } from "../../data/store/request";
import { player } from "./player";
import { isPermanentFailure, sendProgress, updateProgressInStore, sendLastPlayed } from "./progress";
import { removeUnsyncedPosition, unsyncedPositions } from "./unsyncedPositions";

/** Returns the ID of the active track, or the saved one if the player is still empty after a restart. */
const getLastPlayedId = async () =>
  player.getActiveTrack()?.id ?? String((await deviceStorage.getRecord("lastPlayedAudioMetadata")).id);

/**
 * Sends the last played episode and all unsynced positions to the server. Skips a position if the server's position is
 * further into that episode.
 */
export async function syncPositions() {
  const lastPlayedId = unsyncedPositions.size ? await getLastPlayedId() : "";
  if (unsyncedPositions.has(lastPlayedId)) await sendLastPlayed(lastPlayedId);
  for (const [episodeId, position] of [...unsyncedPositions]) {
    const result = await request("GET_PODCAST_EPISODES_DETAIL_API", {
      filter: episodeId,
      dontUpdateReducer: true,
      dontUpdateReducerOnCall: true,
      request: { params: { episodeId } },
    });
    if (unsyncedPositions.get(episodeId) !== position) continue; // changed or synced in the meantime
    const episode = result.success?.data.data;
    if (!episode && !isPermanentFailure(result)) return; // retry later
    const { duration_played = 0, is_marked, showId } = episode ?? {};
    if (episode && duration_played < position) {
      await sendProgress({ episode_id: episodeId, duration_played: position });
    } else {
      removeUnsyncedPosition(episodeId, position);
      if (episode) updateProgressInStore({ episodeId, showId }, { duration_played, is_marked });
    }
  }
}
