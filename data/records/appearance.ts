export type PaletteName =
  | "LIGHT"
  | "DARK"
  | "PROTANOPIA"
  | "PROTANOPIADARK"
  | "DEUTERANOPIA"
  | "DEUTERANOPIADARK"
  | "TRITANOPIA"
  | "TRITANOPIADARK";

/** What the reader chose, each in the word of the language it was chosen in. Any field may be missing. */
export interface AppAppearance {
  currentProduct?: "kesto_en" | "kesto_hi";
  globalFontSize?: 0.5 | 1 | 1.5;
  appMotion?: string;
  fontStyle?: "dyslexia" | "";
  colorMode?: string;
  accessColorMode?: string;
  /** The device's, when the reader follows it. */
  colorScheme?: "light" | "dark";
}

export interface AppAccessSettings {
  appAppearance?: AppAppearance;
}
