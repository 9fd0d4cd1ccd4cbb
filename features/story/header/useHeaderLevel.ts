import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { lookUp } from "../../../data/utilities/lookUp";
import type { Level } from "../../../theme/typography";
import { useLevelByTextSize, type LevelsByTextSize } from "../../../theme/useLevelByTextSize";

/**
 * Returns the font level, such as "h5", for the user's text size. The text size for stories takes precedence over the
 * app's text size.
 */
export function useHeaderLevel(levels: LevelsByTextSize): Level {
  const levelByAppTextSize = useLevelByTextSize(levels);
  const { fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["fontDetail"] });
  return lookUp<Level>({ Smalls: levels.Small, Larges: levels.Large }, fontDetail) ?? levelByAppTextSize;
}
