import type { EndpointKey } from "../endpoints";
import { signal } from "../utilities/signal";
import { debounce } from "../utilities/debounce";
import { DASHBOARD_REDUCER, initialDashboard, type Dashboard } from "./dashboard";
import { changeSlice, type EndpointSlice } from "./slice";

let state: Readonly<{ [DASHBOARD_REDUCER]: Dashboard }> = { [DASHBOARD_REDUCER]: initialDashboard };

const changes = signal();
export const { subscribe } = changes;
/** A list that loads changes its slice three times in a row: screens hear of it once. */
const tellReaders = debounce(changes.tell, 100, 200);
/** Before a screen comes in sight that must not show for a moment how things were. */
export const tellAtOnce = changes.tell;

export const getState = () => state;
export const getDashboard = () => state[DASHBOARD_REDUCER];

export function changeDashboard(change: (dashboard: Dashboard) => Dashboard) {
  const changed = change(getDashboard());
  if (changed === getDashboard()) return;
  state = { [DASHBOARD_REDUCER]: changed };
  tellReaders();
}

export function changeSliceOf(
  key: EndpointKey,
  path: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
) {
  changeDashboard((dashboard) => ({ ...dashboard, [key]: changeSlice(dashboard[key], path, change) }));
}

/** Back to the start, but for the slices of the keys to keep, and for the text sizes: they belong to the phone. */
export function resetDashboard(kept: readonly EndpointKey[]) {
  changeDashboard((dashboard) => {
    const { selectedFont, fontDetail } = dashboard;
    const slices = kept.map((key) => [key, dashboard[key]] as const).filter(([, slice]) => slice);
    return { ...initialDashboard, selectedFont, fontDetail, ...Object.fromEntries(slices) };
  });
}

export function emptySlices(keys: readonly EndpointKey[]) {
  changeDashboard((dashboard) => ({ ...dashboard, ...Object.fromEntries(keys.map((key) => [key, undefined])) }));
}
