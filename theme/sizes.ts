import { Dimensions, PixelRatio } from "react-native";

/** Per cent, also as text such as "100%". */
export type Percent = number | string;
export type SizeOf = (percent: Percent) => number;

export const percentOf =
  (length: number): SizeOf =>
  (percent) =>
    PixelRatio.roundToNearestPixel((length * parseFloat(String(percent))) / 100);

/** For code outside components; they take both from useWindowSizes. */
export const wp: SizeOf = (percent) => percentOf(Dimensions.get("window").width)(percent);
export const hp: SizeOf = (percent) => percentOf(Dimensions.get("window").height)(percent);
