import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";

const places = new Map<string, number>();
/** Up to which second episodes were heard, by their ids, until the backend knows it. */
export const untold: ReadonlyMap<string, number> = places;

const copy = (episodeId: string) =>
  deviceStorage.mergeItem("untoldPlaces", { [episodeId]: places.get(episodeId) }).catch(reportProblem);

export function keepUntold(episodeId: string, place: number) {
  if (places.get(episodeId) === place) return;
  places.set(episodeId, place);
  void copy(episodeId);
}

/** The backend knows this place. A newer one may wait already. */
export function dropUntold(episodeId: string, place: number) {
  if (places.get(episodeId) !== place) return;
  places.delete(episodeId);
  void copy(episodeId);
}

/** What the device has kept for whoever reads by now. */
export async function loadUntold() {
  places.clear();
  const kept = (await deviceStorage.getRecord("untoldPlaces")) as Readonly<Record<string, number>>;
  for (const [episodeId, place] of Object.entries(kept)) if (!places.has(episodeId)) places.set(episodeId, place);
}
