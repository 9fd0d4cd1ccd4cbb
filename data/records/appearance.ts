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

/** What the preferences server keeps for an e-mail address, all in lower case. A change sends its own field alone. */
export interface PreferencesBody {
  email?: string;
  productMode?: string;
  colorMode?: string;
  disabilityFilter?: string;
  /** "enabled" takes the animations away. */
  reducedMotion?: string | null;
  dyslexiaMode?: string;
  fontSize?: string;
}
