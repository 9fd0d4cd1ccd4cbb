import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

export interface ScreenReader {
  isOn(): Promise<boolean>;
  useIsOn(): boolean;
  /** Calls the listener when the screen reader is turned on or off. Returns an unsubscribe function. */
  subscribe(listener: (isOn: boolean) => void): () => void;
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
  subscribe(listener) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", listener);
    return () => subscription.remove();
  },
};
