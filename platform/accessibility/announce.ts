import { AccessibilityInfo } from "react-native";

/** Has the screen reader say a text that is not in focus. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
