import { getUserStatus } from "../../data/session/useUserStatus";
import { request } from "../../data/store/request";
import { player } from "./player";
import { updateProgressInStore } from "./progress";
import { unsyncedPositions } from "./unsyncedPositions";

/** Seeks to the server's position if the user has listened to more of the active episode on another device. */
export async function syncActivePosition() {
  const track = player.getActiveTrack();
  if (!track || !getUserStatus().isSignedIn || unsyncedPositions.has(track.id)) return;
  const { id, showId } = track;
  const { position } = player.getProgress();
  const { success } = await request("GET_PODCAST_EPISODES_DETAIL_API", {
    filter: id,
    dontUpdateReducer: true,
    dontUpdateReducerOnCall: true,
    request: { params: { episodeId: id } },
  });
  const { duration_played = 0, duration = 0, is_marked } = success?.data.data ?? {};
  const isResponseOutdated = player.getActiveTrack()?.id !== id || unsyncedPositions.has(id);
  if (isResponseOutdated || duration_played <= position) return;
  updateProgressInStore({ episodeId: id, showId }, { duration_played, is_marked });
  if (duration_played < Number(duration) - 1) void player.seek(duration_played);
}
