import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Whether the caller's screen is in front. What lies over all screens always is. */
export function useFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (changed: () => void) => {
    const stops = [navigation?.addListener("focus", changed), navigation?.addListener("blur", changed)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
