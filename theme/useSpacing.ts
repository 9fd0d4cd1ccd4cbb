import { StyleSheet } from "react-native";

import { memoise } from "../data/utilities/memoise";
import { distances } from "./paddings";
import { createPercentScale } from "./sizes";
import { useWindowSizes } from "./useWindowSizes";

const getSpacing = memoise((side: number) => {
  const of = createPercentScale(side);
  return {
    space: {
      /** Between a sign and its word. */
      xs: of(distances.XSmall),
      /** Between lines that belong together. */
      sm: of(distances.Small),
      /** Between things of a kind: rows, fields, paragraphs. */
      md: of(distances.Regular),
      /** From the edge of a screen or a card to what it holds. */
      lg: of(distances.XLarge),
      /** Between one part of a screen and the next. */
      xl: of(distances.XXLarge),
    },
    /** Print has sharp corners: small things nearly so, surfaces that lie on the page softly. */
    corner: { small: of(1), card: of(2), sheet: of(4) },
    hairline: StyleSheet.hairlineWidth,
    /** The least width and height of what a finger has to hit, in points. */
    minTouchSize: 44,
  };
});

/** The distances, corners and lines that every screen shares. They keep their size when the phone is turned. */
export function useSpacing() {
  const { width, height } = useWindowSizes();
  return getSpacing(Math.min(width, height));
}
