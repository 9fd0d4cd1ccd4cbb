import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

export interface ScreenReader {
  isOn(): Promise<boolean>;
  /** The same for what is on the screen, which changes with it. */
  useIsOn(): boolean;
  /** Calls back when one is switched on or off. Returns how to stop that. */
  subscribe(switched: (isOn: boolean) => void): () => void;
}

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  useIsOn() {
    const [isOn, setIsOn] = useState(false);
    useEffect(() => {
      void screenReader.isOn().then(setIsOn);
      return screenReader.subscribe(setIsOn);
    }, []);
    return isOn;
  },
  subscribe(switched) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", switched);
    return () => subscription.remove();
  },
};
