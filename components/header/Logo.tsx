import { Image } from "expo-image";

import type { Language } from "../../i18n/languages";
import { useTheme } from "../../theme/useTheme";
import { LOGO_RATIO, logos } from "./logos";

const byLanguage = {
  en: { light: logos.english_transaparent_logo, dark: logos.dark_english_transparent_logo },
  hi: { light: logos.hindi_transparent_header, dark: logos.dark_hindi_header },
};

/** The name of an edition, fit for the ground in force. */
export function Logo({ language, height }: { language: Language; height: number }) {
  const { isDark } = useTheme();
  return (
    <Image
      accessibilityLabel="Kestoria"
      source={byLanguage[language][isDark ? "dark" : "light"]}
      contentFit="contain"
      contentPosition="left"
      style={{ height, width: height * LOGO_RATIO }}
    />
  );
}
