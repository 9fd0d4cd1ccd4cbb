import { AccessibilityInfo } from "react-native";

/** Makes the screen reader speak a text without moving its focus. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
