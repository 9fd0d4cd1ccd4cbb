import { ink } from "../../../sandbox/pictures/kit/inks";

/** The letter K, made of a stem and two pennants. Also serves as the first letter of the English logo. */
const createMark = (lowerColour: string) => [
  { d: "M0 0H27V100H0Z", colour: ink.vermilion },
  { d: "M33 48L58 0H98L47 48Z", colour: ink.marigold },
  { d: "M33 52H47L98 100H58Z", colour: lowerColour },
];

/** The same mark with wider gaps, for very small sizes. */
const smallMark = ["M-1 0H24V100H-1Z", "M36 45L60 0H99L51 45Z", "M36 55H51L99 100H60Z"];

const light = { shapes: createMark(ink.teal), colour: ink.night };
const dark = { shapes: createMark(ink.sea), colour: ink.paper };
const english = { word: "estoria", size: 138, baseline: 100, gap: 8 };
const hindi = { word: "केस्टोरिया", size: 118, baseline: 92, gap: 24 };

/** The mark with Kestoria's name, for light and dark backgrounds. */
export const logoDrawings = {
  english_transaparent_logo: { ...light, ...english },
  dark_english_transparent_logo: { ...dark, ...english },
  hindi_transparent_logo: { ...light, ...hindi },
  dark_hindi_transparent_logo: { ...dark, ...hindi },
};
export type LogoDrawing = (typeof logoDrawings)[keyof typeof logoDrawings];

/**
 * The mark in a square, for the app icon, notifications and the splash screen. `share` is its part of the square's
 * height.
 */
export const marks = {
  icon: { ...dark, share: 0.5, background: ink.night },
  adaptive_icon: { ...dark, share: 0.36 }, // Android crops the square to other shapes
  splash_mark: { ...dark, share: 0.6 },
  // Android only uses the shape of the notification icon, not its colours.
  notification_mark: { shapes: smallMark.map((d) => ({ d, colour: "#ffffff" })), share: 5 / 6, size: 96 },
} satisfies Record<string, MarkDrawing>;
export interface MarkDrawing {
  shapes: typeof dark.shapes;
  share: number;
  /** Side length in pixels. Defaults to 1024. */
  size?: number;
  background?: string;
}

const eye = "M4 22Q22 2 40 22Q22 42 4 22Z";
/** Icons of the buttons that show and hide a password. */
export const eyes = Object.fromEntries(
  [
    ["black", "_eye_black"],
    ["white", "_white"],
  ].flatMap(([colour, end]) => [
    [`show${end}`, { colour, lines: [eye, "M22 15.5a6.5 6.5 0 1 0 0 13a6.5 6.5 0 1 0 0 -13Z"] }],
    [`hide${end}`, { colour, lines: [eye, "M22 15.5a6.5 6.5 0 1 0 0 13a6.5 6.5 0 1 0 0 -13Z", "M8 38L36 6"] }],
  ]),
) as Readonly<Record<string, { colour: string; lines: string[] }>>;

/**
 * Logos of the sign-in providers, from the icon font Ionicons (MIT). `turns` says where one colour changes to the next.
 */
export const providers = {
  google_logo: {
    glyph: 62453,
    colours: ["#4285f4", "#34a853", "#fbbc05", "#ea4335", "#4285f4"],
    turns: [0.083, 0.435, 0.625, 0.864],
  },
  fb_logo: { glyph: 62445, colours: ["#1877f2"], turns: [] },
  apple_logo: { glyph: 62424, colours: ["#000000"], turns: [] },
  apple: { glyph: 62424, colours: ["#ffffff"], turns: [] },
} as const;
export type Provider = (typeof providers)[keyof typeof providers];
