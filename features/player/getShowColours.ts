import { PlayerGradients } from "../../data/config/showColours";
import { lookUp } from "../../data/utilities/lookUp";

export function getShowColours(showId: string | undefined) {
  const gradient = lookUp(PlayerGradients, showId);
  const [firstColour = "#000", secondColour = firstColour, ...otherColours] = gradient?.length
    ? gradient
    : (PlayerGradients.default ?? []);
  return [firstColour, secondColour, ...otherColours] as const;
}
