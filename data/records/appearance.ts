export type PaletteName =
  | "LIGHT"
  | "DARK"
  | "PROTANOPIA"
  | "PROTANOPIADARK"
  | "DEUTERANOPIA"
  | "DEUTERANOPIADARK"
  | "TRITANOPIA"
  | "TRITANOPIADARK";

export interface ActiveAppearance {
  /** English or Hindi edition. */
  currentProduct?: "kesto_en" | "kesto_hi";
  /** Text size: 0.5 is small, 1 is medium, 1.5 is large. */
  globalFontSize?: 0.5 | 1 | 1.5;
  /** Selected option for animations, as its label in English or Hindi, e.g. "System" or "सिस्टम". */
  appMotion?: string;
  /** "dyslexia" selects the dyslexia-friendly font. */
  fontStyle?: "dyslexia" | "";
  /** Selected colour mode, as its label in English or Hindi, e.g. "Dark" or "डार्क". */
  colorMode?: string;
  /** Accessibility: the type of colour blindness to which the colours are adapted, e.g. "Tritanopia", or "None". */
  accessColorMode?: string;
  /** Colour scheme of the device. Only set if the user has selected "System". */
  colorScheme?: "light" | "dark";
}

/** The appearance that `AppAccessContext` provides to all components. */
export interface SharedAppearance {
  appAppearance?: ActiveAppearance;
}

/** Appearance settings, with the values that the preferences server uses. */
export interface AppearanceSettings {
  /** English or Hindi edition. */
  productMode: "kesto_en" | "kesto_hi";
  colorMode: "light" | "dark" | "system";
  /** Type of colour blindness to which the colours are adapted. */
  disabilityFilter: "none" | "protanopia" | "deuteranopia" | "tritanopia";
  /** "enabled" turns animations off. */
  reducedMotion: "disabled" | "enabled" | "system";
  dyslexiaMode: "disabled" | "enabled";
  fontSize: "small" | "medium" | "large";
}

/**
 * Request body for the preferences server, which identifies the user by email. Each request contains one changed
 * setting.
 */
export type PreferencesBody = { email?: string } & { [Name in keyof AppearanceSettings]?: string | null };
