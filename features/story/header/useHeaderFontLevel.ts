import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { lookUp } from "../../../data/utilities/lookUp";
import type { FontLevel } from "../../../theme/typography";
import { useFontLevelByTextSize, type FontLevelsByTextSize } from "../../../theme/useFontLevelByTextSize";

/**
 * Returns the font level, such as "h5", for the user's text size. The text size for stories takes precedence over the
 * app's text size.
 */
export function useHeaderFontLevel(fontLevels: FontLevelsByTextSize): FontLevel {
  const fontLevelByAppTextSize = useFontLevelByTextSize(fontLevels);
  const { fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["fontDetail"] });
  return (
    lookUp<FontLevel>({ Smalls: fontLevels.Small, Larges: fontLevels.Large }, fontDetail) ?? fontLevelByAppTextSize
  );
}
