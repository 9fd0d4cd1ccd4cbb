import { useWindowDimensions } from "react-native";

import { memoise } from "../data/utilities/memoise";
import { createPercentConverter } from "./sizes";

const getSizes = memoise((width: number, height: number) => ({
  width,
  height,
  /** Convert per cent of the window's width and height to points. */
  wp: createPercentConverter(width),
  hp: createPercentConverter(height),
  isLandscape: width > height,
  /**
   * True on phones held sideways. Tablets and unfolded phones are less wide for their height, and text takes up more of
   * their width, because its size depends on the shorter side.
   */
  isWide: width > 1.75 * height,
}));

export function useWindowSizes() {
  const { width, height } = useWindowDimensions();
  return getSizes(width, height);
}
