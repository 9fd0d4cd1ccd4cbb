import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}

/** Also returns true while iOS reports the app as "inactive", for example while the notification centre is open. */
export const useInForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState !== "background");
