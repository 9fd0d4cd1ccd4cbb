import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";

const positions = new Map<string, number>();
/** Up to which second episodes were heard, by their ids, until the backend knows it. */
export const unsyncedPositions: ReadonlyMap<string, number> = positions;

const savePosition = (episodeId: string) =>
  deviceStorage.mergeItem("untoldPlaces", { [episodeId]: positions.get(episodeId) }).catch(reportProblem);

export function addUnsyncedPosition(episodeId: string, position: number) {
  if (positions.get(episodeId) === position) return;
  positions.set(episodeId, position);
  void savePosition(episodeId);
}

/** The backend knows this place. A newer one may wait already. */
export function removeUnsyncedPosition(episodeId: string, position: number) {
  if (positions.get(episodeId) !== position) return;
  positions.delete(episodeId);
  void savePosition(episodeId);
}

/** What the device has kept for whoever reads by now. */
export async function loadUnsyncedPositions() {
  positions.clear();
  const saved = (await deviceStorage.getRecord("untoldPlaces")) as Readonly<Record<string, number>>;
  for (const [episodeId, position] of Object.entries(saved))
    if (!positions.has(episodeId)) positions.set(episodeId, position);
}
