import { AccessibilityInfo, type HostInstance } from "react-native";

/** What the keyboard and the screen reader can be led to. */
export type Focusable = Pick<HostInstance, "focus">;

/** Leads both there: phones keep a focus of its own for the screen reader. */
export function moveFocus(to: Focusable) {
  to.focus();
  AccessibilityInfo.sendAccessibilityEvent(to as HostInstance, "focus");
}
