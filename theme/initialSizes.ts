import { Dimensions } from "react-native";

import { commonColors } from "./commonColors";
import { createPaddings } from "./paddings";
import { createPercentScale } from "./sizes";
import { fonts, createFontSizes, createTypography } from "./typography";

/**
 * Sizes as the app starts, for code outside components. They take theirs from useWindowSizes and useFontStyleHooks,
 * which follow a turned phone and the reader's settings.
 */
export const { width, height } = Dimensions.get("window");

const percentOfWidth = createPercentScale(width);
export const fontSizes = createFontSizes(percentOfWidth);
export const typography = createTypography(fonts, fontSizes, commonColors.textColor);
export const Custompadding = createPaddings(percentOfWidth);
