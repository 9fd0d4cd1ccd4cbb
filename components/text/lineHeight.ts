import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

const devanagariPattern = /[\u0900-\u097f]/;

export function isHindi(text: ReactNode): boolean {
  return typeof text === "string" ? devanagariPattern.test(text) : Array.isArray(text) && text.some(isHindi);
}

/**
 * Returns a line height, unless the style already has one. Large text needs relatively less. Hindi needs more, for the
 * marks above and below its letters.
 */
export function getLineHeightStyle(text: ReactNode, style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  if (!fontSize || lineHeight) return undefined;
  return { lineHeight: Math.round(fontSize * ((fontSize < 18 ? 1.42 : 1.3) + (isHindi(text) ? 0.2 : 0))) };
}
