import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

const devanagariPattern = /[\u0900-\u097f]/;

export function isHindi(text: ReactNode): boolean {
  return typeof text === "string" ? devanagariPattern.test(text) : Array.isArray(text) && text.some(isHindi);
}

/**
 * Returns a line height, unless the style already has one. Relative to the font size, large text needs less line height
 * than small text. Hindi text needs more than English text, because it has marks above and below the letters.
 */
export function getLineHeightStyle(text: ReactNode, style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  if (!fontSize || lineHeight) return undefined;
  return { lineHeight: Math.round(fontSize * ((fontSize < 18 ? 1.42 : 1.3) + (isHindi(text) ? 0.2 : 0))) };
}
