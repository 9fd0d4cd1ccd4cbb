import { useSyncExternalStore } from "react";

import type { Connectivity } from "./connectivity";

const isOnline = () => navigator.onLine;

/** Replaces NetInfo, which notices in browsers only at its next poll that the connection is lost. */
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
