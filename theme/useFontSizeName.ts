import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { FontSizeName } from "./typography";

/** Font size, such as "h5", for each option of the user's setting for the text size. */
export interface FontSizesByUserSetting {
  Small: FontSizeName;
  Regular: FontSizeName;
  Large: FontSizeName;
  /** Used if the saved setting is none of these three. Defaults to the font size for `Regular`. */
  other?: FontSizeName;
}

/** Returns the font size, such as "h5", for the user's setting: "Small", "Regular" or "Large". */
export function useFontSizeName({ other, ...fontSizes }: FontSizesByUserSetting): FontSizeName {
  const userSetting = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<FontSizeName>(fontSizes, userSetting) ?? other ?? fontSizes.Regular;
}
