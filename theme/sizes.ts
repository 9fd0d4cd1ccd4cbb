import { Dimensions, PixelRatio } from "react-native";

/** A number, or a string such as "100%". */
export type Percent = number | string;
export type PercentToPoints = (percent: Percent) => number;

/** Creates a function that converts per cent of a length to points. */
export const createPercentConverter =
  (fullLength: number): PercentToPoints =>
  (percent) =>
    PixelRatio.roundToNearestPixel((fullLength * parseFloat(String(percent))) / 100);

/**
 * Convert per cent of the window's width and height to points. Only exported for other projects that import this code.
 * Components use `useWindowSizes` instead.
 */
export const wp: PercentToPoints = (percent) => createPercentConverter(Dimensions.get("window").width)(percent);
export const hp: PercentToPoints = (percent) => createPercentConverter(Dimensions.get("window").height)(percent);
