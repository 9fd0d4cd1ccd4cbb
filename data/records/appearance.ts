export type PaletteName =
  | "LIGHT"
  | "DARK"
  | "PROTANOPIA"
  | "PROTANOPIADARK"
  | "DEUTERANOPIA"
  | "DEUTERANOPIADARK"
  | "TRITANOPIA"
  | "TRITANOPIADARK";

/** What follows from the reader's choices, each in the word of the language it was chosen in. Any may be missing. */
export interface ActiveAppearance {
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
  appAppearance?: ActiveAppearance;
}

/** What a reader can set about the app's look, in the words of the preferences server. */
export interface AppearanceSettings {
  productMode: "kesto_en" | "kesto_hi";
  colorMode: "light" | "dark" | "system";
  disabilityFilter: "none" | "protanopia" | "deuteranopia" | "tritanopia";
  /** Enabled takes the animations away. */
  reducedMotion: "disabled" | "enabled" | "system";
  dyslexiaMode: "disabled" | "enabled";
  fontSize: "small" | "medium" | "large";
}

/** What the preferences server keeps for an e-mail address. A change sends its own field alone. */
export type PreferencesBody = { email?: string } & { [Name in keyof AppearanceSettings]?: string | null };
