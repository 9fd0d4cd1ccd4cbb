import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/** Purpose of a text on a screen. At the text size "Small", all texts get smaller except those of form fields. */
export type TextRole = "headline" | "title" | "subtitle" | "text" | "note" | "fieldTitle" | "fieldText";
type TextLevels = Readonly<Record<TextRole, Level>>;

/** Typography levels at the text size "Regular". */
const regularLevels: TextLevels = {
  headline: "h3",
  title: "h5",
  subtitle: "h6",
  text: "h7",
  note: "h8",
  fieldTitle: "h6",
  fieldText: "h8",
};
const levelsByTextSize: Readonly<Record<string, TextLevels>> = {
  Small: { ...regularLevels, headline: "h4", title: "h6", subtitle: "h7", text: "h8", note: "h9" },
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
 * Returns the typography level, such as "h5", of each `TextRole` at the user's text size. The `Text` component already
 * uses the right level, so only other components need this hook.
 */
export const useTextLevels = () =>
  lookUp(levelsByTextSize, useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" })) ?? regularLevels;
