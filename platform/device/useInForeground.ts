import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}

/** Returns false while the app is in the background. */
export const useInForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState !== "background");
