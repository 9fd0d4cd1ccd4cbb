import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { FontLevel } from "./typography";

/** Font level, such as "h5", for each text size that the user can choose. */
export interface FontLevelsByTextSize {
  Small: FontLevel;
  Regular: FontLevel;
  Large: FontLevel;
  /** Font level if the saved text size is none of these three. Defaults to the font level of `Regular`. */
  other?: FontLevel;
}

export function useFontLevelByTextSize({ other, ...fontLevels }: FontLevelsByTextSize): FontLevel {
  const textSize = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<FontLevel>(fontLevels, textSize) ?? other ?? fontLevels.Regular;
}
