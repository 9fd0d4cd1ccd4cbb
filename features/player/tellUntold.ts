import { deviceStorage } from "../../data/storage/deviceStorage";
import { request } from "../../data/store/request";
import { player } from "./player";
import { isRefused, reportProgress, showHeard, tellLastPlayed } from "./progress";
import { dropUntold, untold } from "./untold";

/** After a restart the phone's own note says which episode was heard last. */
const lastHeard = async () =>
  player.getActiveTrack()?.id ?? String((await deviceStorage.getRecord("lastPlayedAudioMetadata")).id);

/** Tells the backend what it has missed, in the order heard. Where the reader is further on there, that place holds. */
export async function tellUntold() {
  const last = untold.size ? await lastHeard() : "";
  if (untold.has(last)) await tellLastPlayed(last);
  for (const [episodeId, place] of [...untold]) {
    const ended = await request("GET_PODCAST_EPISODES_DETAIL_API", {
      filter: episodeId,
      dontUpdateReducer: true,
      dontUpdateReducerOnCall: true,
      request: { params: { episodeId } },
    });
    if (untold.get(episodeId) !== place) continue; // heard on, or told, meanwhile
    const known = ended.success?.data.data;
    if (!known && !isRefused(ended)) return; // another time
    const { duration_played = 0, is_marked, showId } = known ?? {};
    if (known && duration_played < place) {
      await reportProgress({ episode_id: episodeId, duration_played: place });
    } else {
      dropUntold(episodeId, place);
      if (known) showHeard({ episodeId, showId }, { duration_played, is_marked });
    }
  }
}
