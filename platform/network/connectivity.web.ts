import { useSyncExternalStore } from "react";

import type { Connectivity } from "./connectivity";

const isOnline = () => navigator.onLine;

/** Not netinfo: in a browser it misses the change to offline until its next poll, and polls the page's own address. */
function subscribe(changed: () => void) {
  window.addEventListener("online", changed);
  window.addEventListener("offline", changed);
  return () => {
    window.removeEventListener("online", changed);
    window.removeEventListener("offline", changed);
  };
}

export const connectivity = {
  isOnline,
  fetchIsOnline: async () => isOnline(),
  subscribe,
  useOnline: () => useSyncExternalStore(subscribe, isOnline),
} satisfies Connectivity;
