import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/**
 * Roles of texts on a screen. Texts of form fields get larger with the user's text size, but never smaller than normal.
 */
export type TextRole = "headline" | "title" | "subtitle" | "text" | "note" | "fieldTitle" | "fieldText";
type TextLevels = Readonly<Record<TextRole, Level>>;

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
 * Returns the typography level of each role at the user's text size. `Text` does this itself, so only other components
 * need this hook.
 */
export const useTextLevels = () =>
  lookUp(levelsByTextSize, useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" })) ?? regularLevels;
