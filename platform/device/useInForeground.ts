import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

function subscribe(changed: () => void) {
  const subscription = AppState.addEventListener("change", changed);
  return () => subscription.remove();
}

/** Whether somebody can see the app. */
export const useInForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState !== "background");
