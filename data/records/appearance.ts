export type PaletteName =
  | "LIGHT"
  | "DARK"
  | "PROTANOPIA"
  | "PROTANOPIADARK"
  | "DEUTERANOPIA"
  | "DEUTERANOPIADARK"
  | "TRITANOPIA"
  | "TRITANOPIADARK";

/** Active appearance. Texts are in the language in which the user chose them, e.g. "System" or "सिस्टम". */
export interface ActiveAppearance {
  currentProduct?: "kesto_en" | "kesto_hi";
  globalFontSize?: 0.5 | 1 | 1.5;
  appMotion?: string;
  fontStyle?: "dyslexia" | "";
  colorMode?: string;
  accessColorMode?: string;
  /** Color scheme of the device, if the user follows it. */
  colorScheme?: "light" | "dark";
}

export interface AppAccessSettings {
  appAppearance?: ActiveAppearance;
}

/** Appearance settings, with the values that the preferences server uses. */
export interface AppearanceSettings {
  productMode: "kesto_en" | "kesto_hi";
  colorMode: "light" | "dark" | "system";
  disabilityFilter: "none" | "protanopia" | "deuteranopia" | "tritanopia";
  /** "enabled" turns animations off. */
  reducedMotion: "disabled" | "enabled" | "system";
  dyslexiaMode: "disabled" | "enabled";
  fontSize: "small" | "medium" | "large";
}

/** Settings on the preferences server, by the user's email. Changes are sent one field at a time. */
export type PreferencesBody = { email?: string } & { [Name in keyof AppearanceSettings]?: string | null };
