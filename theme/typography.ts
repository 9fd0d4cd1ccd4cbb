import type { AppFont } from "./appFonts";
import type { PercentToPoints } from "./sizes";

/** Font sizes in per cent of the window's shorter side. h7 and h8 are for body text. */
const fontSizePercentages = {
  h1: 7.1,
  h: 6.5,
  h2: 6.1,
  h3: 5.7,
  h4: 5.2,
  h5: 4.7,
  h6: 4.3,
  h7: 3.8,
  h8: 3.3,
  h9: 2.8,
  h10: 2.34,
};

/** Name of a font size, such as "h5". Not only for headings. */
export type FontSizeName = keyof typeof fontSizePercentages;
export type Weight = "regular" | "medium" | "semiBold" | "bold";
export type FontFamily = Readonly<Record<Weight, AppFont>>;

export const fonts: FontFamily = {
  regular: "QuatroSlab-Regular",
  medium: "QuatroSlab-Medium",
  semiBold: "QuatroSlab-SemiBold",
  bold: "QuatroSlab-Bold",
};

/** OpenDyslexic has no medium weight, so `medium` is its italic font. */
export const dyslexiaFonts: FontFamily = {
  regular: "OpenDyslexic-Regular",
  medium: "OpenDyslexic-Italic",
  semiBold: "OpenDyslexic-Regular",
  bold: "OpenDyslexic-Bold",
};

export const STORY_FONT: AppFont = "ProximaNova-Regular";

const italicFonts: Readonly<Partial<Record<string, AppFont>>> = {
  [STORY_FONT]: "ProximaNova-Italic",
  [dyslexiaFonts.regular]: dyslexiaFonts.medium,
  [dyslexiaFonts.medium]: dyslexiaFonts.medium,
};

/**
 * Returns the italic font of a family. On Android, `fontStyle: "italic"` would replace a custom font by the system
 * font.
 */
export const getItalicFont = (font: string): AppFont => italicFonts[font] ?? "QuatroSlab-Italic";

type FontSizes = Readonly<Record<FontSizeName, { fontSize: number }>>;
export interface TypographyStyle {
  fontFamily: string;
  fontSize: number;
  color: string;
}
type Typography = Readonly<Record<Weight, Readonly<Record<FontSizeName, TypographyStyle>>>>;

const mapValues = <Key extends string, From, To>(record: Readonly<Record<Key, From>>, convert: (value: From) => To) =>
  Object.fromEntries(Object.entries<From>(record).map(([key, value]) => [key, convert(value)])) as Record<Key, To>;

export const createFontSizes = (toPoints: PercentToPoints): FontSizes =>
  mapValues(fontSizePercentages, (percent) => ({ fontSize: toPoints(percent) }));

export const createTypography = (fontsByWeight: FontFamily, sizes: FontSizes, color: string): Typography =>
  mapValues(fontsByWeight, (font) => mapValues(sizes, (sizeStyle) => ({ fontFamily: font, ...sizeStyle, color })));
