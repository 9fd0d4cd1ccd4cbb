import { AccessibilityInfo } from "react-native";

export interface ScreenReader {
  /** Calls back when one is switched on or off. Gives back how to end it. */
  subscribe(switched: (isOn: boolean) => void): () => void;
}

export const screenReader: ScreenReader = {
  subscribe(switched) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", switched);
    return () => subscription.remove();
  },
};
