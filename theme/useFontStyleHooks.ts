import { useContext } from "react";
import { useWindowDimensions } from "react-native";

import { AppAccessContext } from "../data/contexts";
import { memoise } from "../data/utilities/memoise";
import { isFontStyleDyslexia } from "./appearance/predicates";
import { createPercentConverter } from "./sizes";
import { dyslexiaFonts, fonts, createFontSizes, createTypography, type FontFamily } from "./typography";
import { useTheme } from "./useTheme";

const getTypography = memoise((fontsByWeight: FontFamily, shorterWindowSide: number, color: string) =>
  createTypography(fontsByWeight, createFontSizes(createPercentConverter(shorterWindowSide)), color),
);

/** Returns the chosen font family, and a text style for each weight and size. */
export function useFontStyleHooks() {
  const { appAccessSettings } = useContext(AppAccessContext);
  const { width, height } = useWindowDimensions();
  const { colors } = useTheme();
  const currFonts = isFontStyleDyslexia(appAccessSettings?.appAppearance?.fontStyle) ? dyslexiaFonts : fonts;
  return { currFonts, typography: getTypography(currFonts, Math.min(width, height), colors.textColor) };
}
