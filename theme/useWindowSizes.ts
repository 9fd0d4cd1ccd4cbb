import { useWindowDimensions } from "react-native";

import { memoise } from "../data/utilities/memoise";
import { createPaddings } from "./paddings";
import { createPercentScale } from "./sizes";

const getSizes = memoise((width: number, height: number) => ({
  width,
  height,
  /** Per cent of the window's width, and of its height. */
  wp: createPercentScale(width),
  hp: createPercentScale(height),
  isLandscape: width > height,
  // Text and the space around it keep their size when the phone is turned.
  Custompadding: createPaddings(createPercentScale(Math.min(width, height))),
}));

/** Sizes that follow the window. */
export function useWindowSizes() {
  const { width, height } = useWindowDimensions();
  return getSizes(width, height);
}
