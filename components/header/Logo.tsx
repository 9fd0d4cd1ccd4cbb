import { Image } from "expo-image";

import type { Language } from "../../i18n/languages";
import { useTheme } from "../../theme/useTheme";
import { LOGO_ASPECT_RATIO, logos } from "./logos";

const logosByLanguage = {
  en: { light: logos.english_transaparent_logo, dark: logos.dark_english_transparent_logo },
  hi: { light: logos.hindi_transparent_header, dark: logos.dark_hindi_header },
};

interface LogoProps {
  language: Language;
  height: number;
  /** True on a dark background. By default, depends on the current palette. */
  isOnDark?: boolean;
}

/** Logo of an edition, in a version that is legible on the background. */
export function Logo({ language, height, isOnDark }: LogoProps) {
  const { isDark } = useTheme();
  return (
    <Image
      accessibilityLabel="Kestoria"
      source={logosByLanguage[language][(isOnDark ?? isDark) ? "dark" : "light"]}
      contentFit="contain"
      contentPosition="left"
      style={{ height, width: height * LOGO_ASPECT_RATIO }}
    />
  );
}
