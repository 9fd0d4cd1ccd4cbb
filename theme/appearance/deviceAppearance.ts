import { AccessibilityInfo, Appearance } from "react-native";

let isMotionReduced = false;

/** How the phone itself is set, for readers who leave the app's look to it. */
export const deviceAppearance = {
  /** Undefined when the phone doesn't say. */
  get scheme() {
    const scheme = Appearance.getColorScheme();
    return scheme === "light" || scheme === "dark" ? scheme : undefined;
  },
  get isMotionReduced() {
    return isMotionReduced;
  },
  /** Tells of every change. Returns how to end that. */
  subscribe(listener: () => void) {
    const handleMotionChange = (isReduced: boolean) => {
      isMotionReduced = isReduced;
      listener();
    };
    AccessibilityInfo.isReduceMotionEnabled().then(handleMotionChange, () => undefined);
    const subscriptions = [
      AccessibilityInfo.addEventListener("reduceMotionChanged", handleMotionChange),
      Appearance.addChangeListener(listener),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
