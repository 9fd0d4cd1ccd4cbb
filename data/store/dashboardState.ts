import type { EndpointKey } from "../endpoints";
import { createNotifier } from "../utilities/createNotifier";
import { debounce } from "../utilities/debounce";
import { DASHBOARD_REDUCER, initialDashboard, type Dashboard } from "./dashboard";
import { changeSlice, type EndpointSlice } from "./slice";

let state: Readonly<{ [DASHBOARD_REDUCER]: Dashboard }> = { [DASHBOARD_REDUCER]: initialDashboard };

const notifier = createNotifier();
export const { subscribe } = notifier;
/** Notifies subscribers once per burst of changes, because a single request changes its slice several times. */
const notifyDebounced = debounce(notifier.notify, 100, 200);
/** Notifies subscribers immediately, so that a screen that opens now never renders outdated data. */
export const flushStoreUpdates = notifier.notify;

export const getState = () => state;
/** Returns the current state of the store. */
export const getDashboard = () => state[DASHBOARD_REDUCER];

/** Changes the state of the store and notifies its subscribers. */
export function changeDashboard(change: (dashboard: Dashboard) => Dashboard) {
  const newState = change(getDashboard());
  if (newState === getDashboard()) return;
  state = { [DASHBOARD_REDUCER]: newState };
  notifyDebounced();
}

export function changeEndpointSlice(
  key: EndpointKey,
  path: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
) {
  changeDashboard((dashboard) => ({ ...dashboard, [key]: changeSlice(dashboard[key], path, change) }));
}

/** Resets the state. Keeps the slices of `keptKeys`, and the text size, which applies to all users of the phone. */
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
