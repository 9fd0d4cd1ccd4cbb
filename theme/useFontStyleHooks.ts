import { useContext } from "react";
import { useWindowDimensions } from "react-native";

import { AppAccessContext } from "../data/contexts";
import { memoise } from "../data/utilities/memoise";
import { isFontStyleDyslexia } from "./appearance/predicates";
import { percentOf } from "./sizes";
import { dyslexiaFonts, fonts, fontSizesOf, typographyOf, type FontFamily } from "./typography";
import { useTheme } from "./useTheme";

const tableOf = memoise((family: FontFamily, side: number, color: string) =>
  typographyOf(family, fontSizesOf(percentOf(side)), color),
);

/** The font family that the reader chose, and a style of it for each weight and size. */
export function useFontStyleHooks() {
  const { appAccessSettings } = useContext(AppAccessContext);
  const { width, height } = useWindowDimensions();
  const { colors } = useTheme();
  const currFonts = isFontStyleDyslexia(appAccessSettings?.appAppearance?.fontStyle) ? dyslexiaFonts : fonts;
  return { currFonts, typography: tableOf(currFonts, Math.min(width, height), colors.textColor) };
}
