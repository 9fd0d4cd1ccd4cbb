import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/** The level for each text size that the reader can choose. */
export interface LevelsByTextSize {
  Small: Level;
  Regular: Level;
  Large: Level;
  /** While a size is set that is none of these. Without it that of Regular. */
  other?: Level;
}

export function useLevelByTextSize({ other, ...levels }: LevelsByTextSize): Level {
  const selectedFont = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<Level>(levels, selectedFont) ?? other ?? levels.Regular;
}
