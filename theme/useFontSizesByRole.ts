import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { FontSizeName } from "./typography";

/** Purpose of a text on a screen, which determines its font size. */
export type TextRole = "headline" | "title" | "subtitle" | "text" | "note" | "fieldTitle" | "fieldText";
type FontSizesByRole = Readonly<Record<TextRole, FontSizeName>>;

/** Font sizes at the text size "Regular", which the user can change in the settings. */
const regularFontSizes: FontSizesByRole = {
  headline: "h3",
  title: "h5",
  subtitle: "h6",
  text: "h7",
  note: "h8",
  fieldTitle: "h6",
  fieldText: "h8",
};
/** Font sizes at the other text sizes. At "Small", all texts get smaller except those of form fields. */
const fontSizesByTextSize: Readonly<Record<string, FontSizesByRole>> = {
  Small: { ...regularFontSizes, headline: "h4", title: "h6", subtitle: "h7", text: "h8", note: "h9" },
  Large: {
    headline: "h1",
    title: "h3",
    subtitle: "h4",
    text: "h5",
    note: "h6",
    fieldTitle: "h4",
    fieldText: "h6",
  },
};

/**
 * Returns the font size, such as "h5", for each `TextRole` at the text size that the user has chosen in the settings.
 * `Text` already uses these font sizes, so only other components need this hook.
 */
export const useFontSizesByRole = () =>
  lookUp(fontSizesByTextSize, useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" })) ?? regularFontSizes;
