import { AccessibilityInfo, Appearance } from "react-native";

let isMotionReduced = false;

/** The device's own appearance settings, for users who have chosen "System". */
export const deviceAppearance = {
  /** The colour scheme, or undefined if the device reports none. */
  get scheme() {
    const scheme = Appearance.getColorScheme();
    return scheme === "light" || scheme === "dark" ? scheme : undefined;
  },
  get isMotionReduced() {
    return isMotionReduced;
  },
  /** Returns an unsubscribe function. */
  subscribe(listener: () => void) {
    const handleReduceMotionChange = (isReduced: boolean) => {
      isMotionReduced = isReduced;
      listener();
    };
    AccessibilityInfo.isReduceMotionEnabled().then(handleReduceMotionChange, () => undefined);
    const subscriptions = [
      AccessibilityInfo.addEventListener("reduceMotionChanged", handleReduceMotionChange),
      Appearance.addChangeListener(listener),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
