import { PlayerGradients } from "../../data/config/showColours";
import { lookUp } from "../../data/utilities/lookUp";

/** Returns the gradient colours of a show. */
export function getShowColours(showId: string | undefined) {
  const own = lookUp(PlayerGradients, showId);
  const [first = "#000", second = first, ...others] = own?.length ? own : (PlayerGradients.default ?? []);
  return [first, second, ...others] as const;
}
