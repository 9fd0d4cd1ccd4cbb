import { AccessibilityInfo, Appearance } from "react-native";

let isMotionReduced = false;

/** How the phone itself is set, for readers who leave the app's look to it. */
export const device = {
  /** Undefined when the phone doesn't say. */
  get scheme() {
    const scheme = Appearance.getColorScheme();
    return scheme === "light" || scheme === "dark" ? scheme : undefined;
  },
  get isMotionReduced() {
    return isMotionReduced;
  },
  /** Tells of every change. Returns how to end that. */
  follow(changed: () => void) {
    const hear = (isReduced: boolean) => {
      isMotionReduced = isReduced;
      changed();
    };
    AccessibilityInfo.isReduceMotionEnabled().then(hear, () => undefined);
    const watches = [
      AccessibilityInfo.addEventListener("reduceMotionChanged", hear),
      Appearance.addChangeListener(changed),
    ];
    return () => watches.forEach((watch) => watch.remove());
  },
};
