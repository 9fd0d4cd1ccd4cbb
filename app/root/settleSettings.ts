import type { Look } from "../../data/records/appearance";
import type { LookSetting } from "../../theme/appearance/settings";

interface Sides {
  here: Look;
  /** What a service holds. It may know some of the settings only, and lack others. */
  there: Partial<Look>;
  /** What it held when this phone last heard or told. */
  known: Partial<Look>;
}

/** Where both sides differ, a change made elsewhere is taken over, and one that was made here alone is sent. */
export function settleSettings({ here, there, known }: Sides) {
  const names = (Object.keys(there) as LookSetting[]).filter((name) => here[name] !== there[name]);
  const isNews = (name: LookSetting) => there[name] !== undefined && there[name] !== known[name];
  const only = (chosen: readonly LookSetting[], from: Partial<Look>): Partial<Look> =>
    Object.fromEntries(chosen.map((name) => [name, from[name]]));
  return {
    taken: only(names.filter(isNews), there),
    unsent: only(
      names.filter((name) => !isNews(name)),
      here,
    ),
  };
}
