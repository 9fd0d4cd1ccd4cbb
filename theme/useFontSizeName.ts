import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { FontSizeName } from "./typography";

/** Names of font sizes, such as "h5", for the text sizes that the user can choose in the settings. */
export interface FontSizesByTextSize {
  Small: FontSizeName;
  Regular: FontSizeName;
  Large: FontSizeName;
  /** Used if the saved text size is none of these three. Defaults to the font size for `Regular`. */
  other?: FontSizeName;
}

/** Returns the font size for the text size that the user has chosen in the settings. */
export function useFontSizeName({ other, ...fontSizes }: FontSizesByTextSize): FontSizeName {
  const textSize = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<FontSizeName>(fontSizes, textSize) ?? other ?? fontSizes.Regular;
}
