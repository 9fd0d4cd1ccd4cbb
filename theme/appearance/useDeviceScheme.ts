import { useColorScheme } from "react-native";

/** Whether the device is light or dark; undefined when it doesn't say. */
export function useDeviceScheme() {
  const scheme = useColorScheme();
  return scheme === "light" || scheme === "dark" ? scheme : undefined;
}
