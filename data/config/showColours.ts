import { showIds } from "./outlet";

/**
 * Background gradients of the player, by show id. If a show's list is empty, the player uses the gradient of `default`.
 */
export const PlayerGradients: Readonly<Record<string, readonly string[]>> = {
  [showIds.downstream]: ["#195481", "#020202", "#03233C"],
  [showIds.inkedFinger]: ["#731D17", "#070707"],
  [showIds.faceToFace]: ["#731D17", "#070707"],
  [showIds.looseThread]: ["#008CAD", "#070707"],
  [showIds.diyaTale]: ["#6B236F", "#070707"],
  [showIds.raatKaRadio]: ["#001867", "#070707"],
  [showIds.monsoonLedger]: ["#731D17", "#070707"],
  [showIds.courtNotes]: ["#505050", "#070707"],
  [showIds.fieldNews]: ["#153909", "#070707"],
  [showIds.backBench]: ["#252424", "#070707"],
  [showIds.lastPlatform]: [],
  [showIds.sundayReel]: [],
  default: ["#731D17", "#070707"],
};

const mapGradients = <Value>(getValue: (gradient: readonly string[]) => Value): Readonly<Record<string, Value>> =>
  Object.fromEntries(Object.entries(PlayerGradients).map(([show, gradient]) => [show, getValue(gradient)]));

/** Background colours of the player's buttons, by show id. If a show's colour is "", the player uses `default`. */
export const ControllerColor = mapGradients(([accent = ""]) => accent);

/**
 * Text colours of episode notes, by show id. `darkText` is the colour in dark mode, `lightText` the colour in light
 * mode. If a show has no colours, use those of `default`. Only other projects that import this code use these colours.
 */
export const playerColorConfig = mapGradients((gradient): { darkText?: string; lightText?: string } =>
  gradient.length ? { darkText: "#4C4D50", lightText: "#e1e1e1" } : {},
);
