import type { ImageSource } from "expo-image";

const hindiLogo = require("../../src/assets/images/hindi_transparent_logo.webp") as ImageSource;
const hindiLogoForDarkBackground = require("../../src/assets/images/dark_hindi_transparent_logo.webp") as ImageSource;

/** Logos of both editions. The dark ones are for dark backgrounds. */
export const logos = {
  english_transaparent_logo: require("../../src/assets/images/english_transaparent_logo.webp") as ImageSource,
  dark_english_transparent_logo: require("../../src/assets/images/dark_english_transparent_logo.webp") as ImageSource,
  hindi_transparent_logo: hindiLogo,
  dark_hindi_transparent_logo: hindiLogoForDarkBackground,
  hindi_transparent_header: hindiLogo,
  dark_hindi_header: hindiLogoForDarkBackground,
};

/** Width divided by height, the same for all logos. */
export const LOGO_ASPECT_RATIO = 3.7;
