import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/** Typography level, such as "h5", for each text size that the user can choose. */
export interface LevelsByTextSize {
  Small: Level;
  Regular: Level;
  Large: Level;
  /** Level if the saved text size is none of these three. Defaults to the level of `Regular`. */
  other?: Level;
}

export function useLevelByTextSize({ other, ...levels }: LevelsByTextSize): Level {
  const selectedFont = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<Level>(levels, selectedFont) ?? other ?? levels.Regular;
}
