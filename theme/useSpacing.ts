import { StyleSheet } from "react-native";

import { memoise } from "../data/utilities/memoise";
import { createPercentConverter } from "./sizes";
import { useWindowSizes } from "./useWindowSizes";

/** Padding sizes in per cent of the window's shorter side. */
export const paddingPercentages = { XXLarge: 8, XLarge: 5.7, Large: 5.2, Regular: 3.8, Small: 2.34, XSmall: 1 };

/** Width of the largest phones in portrait, in points. */
const MAX_PHONE_WIDTH = 440;

const getSpacing = memoise((shorterWindowSide: number) => {
  const toPoints = createPercentConverter(shorterWindowSide);
  const scale = (points: number) => points * Math.max(1, shorterWindowSide / MAX_PHONE_WIDTH);
  return {
    space: {
      /** Between an icon and its label. */
      xs: toPoints(paddingPercentages.XSmall),
      /** Between related lines of text. */
      sm: toPoints(paddingPercentages.Small),
      /** Between rows, fields or paragraphs. */
      md: toPoints(paddingPercentages.Regular),
      /** Between the edge of a screen or card and its content. */
      lg: toPoints(paddingPercentages.XLarge),
      /** Between the sections of a screen. */
      xl: toPoints(paddingPercentages.XXLarge),
    },
    corner: { small: toPoints(1), card: toPoints(2), sheet: toPoints(4) },
    hairline: StyleSheet.hairlineWidth,
    /** Enlarges a size in points on tablets, for example that of an icon, because texts are larger there, too. */
    scale,
    /** Minimum width and height of buttons and other touch targets, in points. Larger on tablets. */
    minTouchSize: scale(44),
  };
});

/** Returns the spacing, corner radii and line widths that all screens share. They don't change with the orientation. */
export function useSpacing() {
  const { width, height } = useWindowSizes();
  return getSpacing(Math.min(width, height));
}
