import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";

import { deviceStorage } from "../../data/storage/deviceStorage";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { isSystemMode } from "./predicates";

/** Readers who leave motion to the device get what it says by now, not what it said when they chose. */
export function useDeviceMotion({ setAppAccessSettings }: AppAccess) {
  useEffect(() => {
    const follow = async (isReduced: boolean) => {
      const choice = await deviceStorage.getItem("appMotionSetting").catch(() => null);
      if (isSystemMode(choice)) mergeAppearance({ setAppAccessSettings }, { appMotion: isReduced ? "Off" : "On" });
    };
    AccessibilityInfo.isReduceMotionEnabled().then(follow, () => undefined);
    const watch = AccessibilityInfo.addEventListener("reduceMotionChanged", follow);
    return () => watch.remove();
  }, [setAppAccessSettings]);
}
