import { memoise } from "../../data/utilities/memoise";

const dateFormats = {
  month: { month: "long", year: "numeric" },
  weekday: { weekday: "short" },
  short: { weekday: "short", day: "numeric", month: "short", year: "numeric" },
  full: { weekday: "long", day: "numeric", month: "long", year: "numeric" },
} satisfies Record<string, Intl.DateTimeFormatOptions>;

/** Formats dates in the app's language instead of the device's. */
export const getDateFormat = memoise(
  (language: string, formatName: keyof typeof dateFormats) =>
    new Intl.DateTimeFormat(language === "hi" ? "hi-IN-u-nu-latn" : "en-IN", dateFormats[formatName]),
);
