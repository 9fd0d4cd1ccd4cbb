import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";

const positions = new Map<string, number>();
/** Playback positions in seconds that the server hasn't confirmed yet, by episode ID. */
export const unsyncedPositions: ReadonlyMap<string, number> = positions;

/**
 * Saves an episode's position on the device, or deletes the saved position if the episode is no longer in `positions`.
 */
const savePosition = (episodeId: string) =>
  deviceStorage.mergeItem("untoldPlaces", { [episodeId]: positions.get(episodeId) }).catch(reportProblem);

export function addUnsyncedPosition(episodeId: string, position: number) {
  if (positions.get(episodeId) === position) return;
  positions.set(episodeId, position);
  void savePosition(episodeId);
}

/** Call this when the server has saved a position. If the user has listened further since, keeps the newer position. */
export function removeUnsyncedPosition(episodeId: string, position: number) {
  if (positions.get(episodeId) !== position) return;
  positions.delete(episodeId);
  void savePosition(episodeId);
}

/** Loads the positions that were saved on the device for the current user. */
export async function loadUnsyncedPositions() {
  positions.clear();
  const savedPositions = (await deviceStorage.getRecord("untoldPlaces")) as Readonly<Record<string, number>>;
  for (const [episodeId, position] of Object.entries(savedPositions))
    if (!positions.has(episodeId)) positions.set(episodeId, position);
}
