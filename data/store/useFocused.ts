import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Whether the caller's screen is in front. What lies over all screens always is. */
export function useFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    const unsubscribes = [navigation?.addListener("focus", listener), navigation?.addListener("blur", listener)];
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
