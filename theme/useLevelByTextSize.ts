import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/** Levels by the text size that the user has chosen. */
export interface LevelsByTextSize {
  Small: Level;
  Regular: Level;
  Large: Level;
  /** For any other size. Defaults to `Regular`. */
  other?: Level;
}

export function useLevelByTextSize({ other, ...levels }: LevelsByTextSize): Level {
  const selectedFont = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<Level>(levels, selectedFont) ?? other ?? levels.Regular;
}
