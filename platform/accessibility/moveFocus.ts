import { AccessibilityInfo, type HostInstance } from "react-native";

/** What the keyboard and the screen reader can be led to. */
export type Focusable = Pick<HostInstance, "focus">;

/** `preventScroll` is for a caller that scrolls there by itself, as phones do for whoever needs it. */
type MoveFocus = (to: Focusable, how?: { preventScroll?: boolean }) => void;

/** Leads both there: phones keep a focus of its own for the screen reader. */
export const moveFocus: MoveFocus = (to) => {
  to.focus();
  AccessibilityInfo.sendAccessibilityEvent(to as HostInstance, "focus");
};
