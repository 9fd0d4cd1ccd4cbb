import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

const devanagari = /[\u0900-\u097f]/;

export function isHindi(text: ReactNode): boolean {
  return typeof text === "string" ? devanagari.test(text) : Array.isArray(text) && text.some(isHindi);
}

/** Large text sits tighter than small text, and Hindi needs room for the signs above and below its letters. */
export function getLineHeightStyle(text: ReactNode, style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  if (!fontSize || lineHeight) return undefined;
  return { lineHeight: Math.round(fontSize * ((fontSize < 18 ? 1.42 : 1.3) + (isHindi(text) ? 0.2 : 0))) };
}
