import type { EndpointKey } from "../endpoints";
import { createNotifier } from "../utilities/createNotifier";
import { debounce } from "../utilities/debounce";
import { DASHBOARD_REDUCER, initialDashboard, type Dashboard } from "./dashboard";
import { changeSlice, type EndpointSlice } from "./slice";

let state: Readonly<{ [DASHBOARD_REDUCER]: Dashboard }> = { [DASHBOARD_REDUCER]: initialDashboard };

const notifier = createNotifier();
export const { subscribe } = notifier;
/** A list that loads changes its slice three times in a row: screens hear of it once. */
const notifyDebounced = debounce(notifier.notify, 100, 200);
/** Before a screen comes in sight that must not show for a moment how things were. */
export const flushStoreUpdates = notifier.notify;

export const getState = () => state;
export const getDashboard = () => state[DASHBOARD_REDUCER];

export function changeDashboard(change: (dashboard: Dashboard) => Dashboard) {
  const changed = change(getDashboard());
  if (changed === getDashboard()) return;
  state = { [DASHBOARD_REDUCER]: changed };
  notifyDebounced();
}

export function changeEndpointSlice(
  key: EndpointKey,
  path: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
) {
  changeDashboard((dashboard) => ({ ...dashboard, [key]: changeSlice(dashboard[key], path, change) }));
}

/** Back to the start, but for the slices of the keys to keep, and for the text sizes: they belong to the phone. */
export function resetDashboard(keptKeys: readonly EndpointKey[]) {
  changeDashboard((dashboard) => {
    const { selectedFont, fontDetail } = dashboard;
    const slices = keptKeys.map((key) => [key, dashboard[key]] as const).filter(([, slice]) => slice);
    return { ...initialDashboard, selectedFont, fontDetail, ...Object.fromEntries(slices) };
  });
}

export function clearSlices(keys: readonly EndpointKey[]) {
  changeDashboard((dashboard) => ({ ...dashboard, ...Object.fromEntries(keys.map((key) => [key, undefined])) }));
}
