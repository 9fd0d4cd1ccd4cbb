import type { AppearanceSettings, PaletteName } from "../../data/records/appearance";

const palettesByFilter = {
  none: ["LIGHT", "DARK"],
  protanopia: ["PROTANOPIA", "PROTANOPIADARK"],
  deuteranopia: ["DEUTERANOPIA", "DEUTERANOPIADARK"],
  tritanopia: ["TRITANOPIA", "TRITANOPIADARK"],
} as const satisfies Record<AppearanceSettings["disabilityFilter"], readonly [light: PaletteName, dark: PaletteName]>;

/** Returns undefined if the user has chosen "System" and the device reports no colour scheme. */
export function getPaletteName(
  { colorMode, disabilityFilter = "none" }: Partial<AppearanceSettings>,
  deviceScheme: "light" | "dark" | undefined,
): PaletteName | undefined {
  const activeMode = colorMode === "system" ? deviceScheme : colorMode;
  return activeMode && palettesByFilter[disabilityFilter][activeMode === "dark" ? 1 : 0];
}
