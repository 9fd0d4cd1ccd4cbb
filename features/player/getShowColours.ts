import { PlayerGradients } from "../../data/config/showColours";
import { lookUp } from "../../data/utilities/lookUp";

/** Returns the gradient colours of a show. */
export function getShowColours(showId: string | undefined) {
  const showGradient = lookUp(PlayerGradients, showId);
  const [first = "#000", second = first, ...otherColours] = showGradient?.length
    ? showGradient
    : (PlayerGradients.default ?? []);
  return [first, second, ...otherColours] as const;
}
