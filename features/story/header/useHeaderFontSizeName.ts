import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { lookUp } from "../../../data/utilities/lookUp";
import type { FontSizeName } from "../../../theme/typography";
import { useFontSizeName, type FontSizesByUserSetting } from "../../../theme/useFontSizeName";

/**
 * Returns the font size, such as "h5", for the user's text size. A small or large text size for stories takes
 * precedence over the app's text size.
 */
export function useHeaderFontSizeName(fontSizes: FontSizesByUserSetting): FontSizeName {
  const defaultFontSize = useFontSizeName(fontSizes);
  const { fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["fontDetail"] });
  return lookUp<FontSizeName>({ Smalls: fontSizes.Small, Larges: fontSizes.Large }, fontDetail) ?? defaultFontSize;
}
