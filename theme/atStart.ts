import { Dimensions } from "react-native";

import { commonColors } from "./commonColors";
import { paddingsOf } from "./paddings";
import { percentOf } from "./sizes";
import { fonts, fontSizesOf, typographyOf } from "./typography";

/**
 * Sizes as the app starts, for code outside components. They take theirs from useWindowSizes and useFontStyleHooks,
 * which follow a turned phone and the reader's settings.
 */
export const { width, height } = Dimensions.get("window");

const ofWidth = percentOf(width);
export const fontSizes = fontSizesOf(ofWidth);
export const typography = typographyOf(fonts, fontSizes, commonColors.textColor);
export const Custompadding = paddingsOf(ofWidth);
