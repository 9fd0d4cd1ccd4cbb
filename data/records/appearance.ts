export type PaletteName =
  | "LIGHT"
  | "DARK"
  | "PROTANOPIA"
  | "PROTANOPIADARK"
  | "DEUTERANOPIA"
  | "DEUTERANOPIADARK"
  | "TRITANOPIA"
  | "TRITANOPIADARK";

/** Settings that the app currently uses: the user's choices, or else the defaults. */
export interface ActiveAppearance {
  /** The current "product" is the edition of the news that the user reads: English or Hindi. */
  currentProduct?: "kesto_en" | "kesto_hi";
  /** Text size: 0.5 is small, 1 is medium, 1.5 is large. */
  globalFontSize?: 0.5 | 1 | 1.5;
  /** Label of the selected option for animations, in English or Hindi, e.g. "System" or "सिस्टम". */
  appMotion?: string;
  /** Selected font: "dyslexia" for the dyslexia-friendly font, "" for the default font. */
  fontStyle?: "dyslexia" | "";
  /** Label of the selected colour mode, in English or Hindi, e.g. "Dark" or "डार्क". */
  colorMode?: string;
  /** Accessible colours: the type of colour blindness to which they are adapted, e.g. "Tritanopia", or "None". */
  accessColorMode?: string;
  /** The device's own colour scheme. Only set if the user has selected the colour mode "System". */
  colorScheme?: "light" | "dark";
}

/** Accessibility ("access") settings of the app. `AppAccessContext` provides them to all components. */
export interface AppAccessSettings {
  appAppearance?: ActiveAppearance;
}

/** Appearance settings, with the values that the preferences server uses. */
export interface AppearanceSettings {
  /** The "product" is the edition of the news that the user reads: English or Hindi. */
  productMode: "kesto_en" | "kesto_hi";
  colorMode: "light" | "dark" | "system";
  /** Colour filter for colour-blind users: the type of colour blindness to which the colours are adapted. */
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
