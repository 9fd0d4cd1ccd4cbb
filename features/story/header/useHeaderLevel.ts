import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { lookUp } from "../../../data/utilities/lookUp";
import type { Level } from "../../../theme/typography";
import { useLevelByTextSize, type LevelsByTextSize } from "../../../theme/useLevelByTextSize";

/** For texts that follow the reader's size for stories, when there is one, before that of the app. */
export function useHeaderLevel(levels: LevelsByTextSize): Level {
  const appLevel = useLevelByTextSize(levels);
  const { fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["fontDetail"] });
  return lookUp<Level>({ Smalls: levels.Small, Larges: levels.Large }, fontDetail) ?? appLevel;
}
