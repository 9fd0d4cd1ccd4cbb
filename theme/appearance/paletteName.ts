import type { Look, PaletteName } from "../../data/records/appearance";

const filters = {
  none: ["LIGHT", "DARK"],
  protanopia: ["PROTANOPIA", "PROTANOPIADARK"],
  deuteranopia: ["DEUTERANOPIA", "DEUTERANOPIADARK"],
  tritanopia: ["TRITANOPIA", "TRITANOPIADARK"],
} as const satisfies Record<Look["disabilityFilter"], readonly [light: PaletteName, dark: PaletteName]>;

/** The palette that the reader's choices call for; none when the phone has no scheme to follow. */
export function paletteName(
  { colorMode, disabilityFilter = "none" }: Partial<Look>,
  scheme: "light" | "dark" | undefined,
): PaletteName | undefined {
  const side = colorMode === "system" ? scheme : colorMode;
  return side && filters[disabilityFilter][side === "dark" ? 1 : 0];
}
