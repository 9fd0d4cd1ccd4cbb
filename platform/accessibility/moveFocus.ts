import { AccessibilityInfo, type HostInstance } from "react-native";

export type Focusable = Pick<HostInstance, "focus">;

/** Set `preventScroll` if the caller scrolls to the target itself. It only matters in browsers. */
type MoveFocus = (target: Focusable, options?: { preventScroll?: boolean }) => void;

/** Moves the keyboard's focus and the screen reader's, which are separate on phones. */
export const moveFocus: MoveFocus = (target) => {
  target.focus();
  AccessibilityInfo.sendAccessibilityEvent(target as HostInstance, "focus");
};
