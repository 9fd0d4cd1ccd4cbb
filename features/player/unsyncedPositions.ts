import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";

const positionsByEpisodeId = new Map<string, number>();
/** Playback positions in seconds that the server hasn't confirmed yet, by episode ID. */
export const unsyncedPositions: ReadonlyMap<string, number> = positionsByEpisodeId;

/**
 * Saves an episode's position on the device, or deletes the saved position if the episode is no longer in
 * `positionsByEpisodeId`.
 */
const savePosition = (episodeId: string) =>
  deviceStorage.mergeItem("untoldPlaces", { [episodeId]: positionsByEpisodeId.get(episodeId) }).catch(reportProblem);

export function addUnsyncedPosition(episodeId: string, position: number) {
  if (positionsByEpisodeId.get(episodeId) === position) return;
  positionsByEpisodeId.set(episodeId, position);
  void savePosition(episodeId);
}

/** Call this when the server has saved a position. If the user has listened further since, keeps the newer position. */
export function removeUnsyncedPosition(episodeId: string, position: number) {
  if (positionsByEpisodeId.get(episodeId) !== position) return;
  positionsByEpisodeId.delete(episodeId);
  void savePosition(episodeId);
}

/** Loads the positions that were saved on the device for the current user. */
export async function loadUnsyncedPositions() {
  positionsByEpisodeId.clear();
  const savedPositions = (await deviceStorage.getRecord("untoldPlaces")) as Readonly<Record<string, number>>;
  for (const [episodeId, position] of Object.entries(savedPositions))
    if (!positionsByEpisodeId.has(episodeId)) positionsByEpisodeId.set(episodeId, position);
}
