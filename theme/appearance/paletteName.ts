import type { PaletteName } from "../../data/records/appearance";
import { lookUp } from "../../data/utilities/lookUp";
import { isDarkMode, isLightMode, isSystemMode } from "./predicates";
import { inEnglish } from "./words";

type Setting = string | null | undefined;

const filters = { protanopia: "PROTANOPIA", deuteranopia: "DEUTERANOPIA", tritanopia: "TRITANOPIA" } as const;

/** The palette that the reader's choices call for; none without a mode, or when the device has no scheme to follow. */
export function paletteName(mode: Setting, filter: Setting, scheme: Setting): PaletteName | undefined {
  const side = isSystemMode(mode) ? scheme : mode;
  const filtered = lookUp(filters, inEnglish(filter)?.toLowerCase());
  if (isDarkMode(side)) return filtered ? `${filtered}DARK` : "DARK";
  return isLightMode(side) ? (filtered ?? "LIGHT") : undefined;
}
