import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}

/** Returns true while the app is in the foreground. */
export const useInForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState !== "background");
