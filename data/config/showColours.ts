import { podcastShowIds } from "./outlet";

/**
 * Background gradients of the player, by show id. If a show's list is empty, the player uses the gradient of `default`.
 */
export const PlayerGradients: Readonly<Record<string, readonly string[]>> = {
  [podcastShowIds.downstream]: ["#195481", "#020202", "#03233C"],
  [podcastShowIds.inkedFinger]: ["#731D17", "#070707"],
  [podcastShowIds.faceToFace]: ["#731D17", "#070707"],
  [podcastShowIds.looseThread]: ["#008CAD", "#070707"],
  [podcastShowIds.diyaTale]: ["#6B236F", "#070707"],
  [podcastShowIds.raatKaRadio]: ["#001867", "#070707"],
  [podcastShowIds.monsoonLedger]: ["#731D17", "#070707"],
  [podcastShowIds.courtNotes]: ["#505050", "#070707"],
  [podcastShowIds.fieldNews]: ["#153909", "#070707"],
  [podcastShowIds.backBench]: ["#252424", "#070707"],
  [podcastShowIds.lastPlatform]: [],
  [podcastShowIds.sundayReel]: [],
  default: ["#731D17", "#070707"],
};

const mapGradients = <Value>(getValue: (gradient: readonly string[]) => Value): Readonly<Record<string, Value>> =>
  Object.fromEntries(Object.entries(PlayerGradients).map(([show, gradient]) => [show, getValue(gradient)]));

/** Background colours of the player's buttons, by show id. If a show's colour is "", the player uses `default`. */
export const ControllerColor = mapGradients(([accent = ""]) => accent);

interface EpisodeNotesColors {
  /** Text colour in dark mode. */
  darkText?: string;
  /** Text colour in light mode. */
  lightText?: string;
}

/**
 * Text colours of episode notes, by show id. Shows without colours use those of `default`. This app doesn't use the
 * colours; they are for other projects that import this code.
 */
export const playerColorConfig = mapGradients((gradient): EpisodeNotesColors =>
  gradient.length ? { darkText: "#4C4D50", lightText: "#e1e1e1" } : {},
);
