import { useSyncExternalStore } from "react";

import type { Connectivity } from "./connectivity";

const isOnline = () => navigator.onLine;

/** Uses the browser's own events. NetInfo would notice a lost connection only at its next poll. */
function subscribe(listener: () => void) {
  window.addEventListener("online", listener);
  window.addEventListener("offline", listener);
  return () => {
    window.removeEventListener("online", listener);
    window.removeEventListener("offline", listener);
  };
}

export const connectivity = {
  isOnline,
  fetchIsOnline: async () => isOnline(),
  subscribe,
  useOnline: () => useSyncExternalStore(subscribe, isOnline),
} satisfies Connectivity;
