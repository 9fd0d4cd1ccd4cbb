import { useWindowDimensions } from "react-native";

import { memoise } from "../data/utilities/memoise";
import { paddingsOf } from "./paddings";
import { percentOf } from "./sizes";

const sizesOf = memoise((width: number, height: number) => ({
  width,
  height,
  /** Per cent of the window's width, and of its height. */
  wp: percentOf(width),
  hp: percentOf(height),
  isLandscape: width > height,
  // Text and the space around it keep their size when the phone is turned.
  Custompadding: paddingsOf(percentOf(Math.min(width, height))),
}));

/** Sizes that follow the window. */
export function useWindowSizes() {
  const { width, height } = useWindowDimensions();
  return sizesOf(width, height);
}
