import { AccessibilityInfo } from "react-native";

export interface ScreenReader {
  isOn(): Promise<boolean>;
  /** Calls back when one is switched on or off. Returns how to stop that. */
  subscribe(switched: (isOn: boolean) => void): () => void;
}

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  subscribe(switched) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", switched);
    return () => subscription.remove();
  },
};
