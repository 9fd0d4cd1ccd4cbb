import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { FontLevel } from "./typography";

/** Names of font sizes, such as "h5", for the text sizes that the user can choose in the settings. */
export interface FontLevelsByTextSize {
  Small: FontLevel;
  Regular: FontLevel;
  Large: FontLevel;
  /** Used if the saved text size is none of these three. Defaults to the font size for `Regular`. */
  other?: FontLevel;
}

/** Returns the font size for the text size that the user has chosen in the settings. */
export function useFontLevelByTextSize({ other, ...fontLevels }: FontLevelsByTextSize): FontLevel {
  const textSize = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<FontLevel>(fontLevels, textSize) ?? other ?? fontLevels.Regular;
}
