import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

/** What a text is on its page. Those of fields grow for a reader who wants that, and never shrink. */
export type TextSize = "headline" | "title" | "subtitle" | "text" | "note" | "fieldTitle" | "fieldText";
type TextLevels = Readonly<Record<TextSize, Level>>;

const regular: TextLevels = {
  headline: "h3",
  title: "h5",
  subtitle: "h6",
  text: "h7",
  note: "h8",
  fieldTitle: "h6",
  fieldText: "h8",
};
const levels: Readonly<Record<string, TextLevels>> = {
  Small: { ...regular, headline: "h4", title: "h6", subtitle: "h7", text: "h8", note: "h9" },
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

/** The level of each by the size that the reader chose. `Text` takes it by its name; this is for all else. */
export const useTextLevels = () => lookUp(levels, useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" })) ?? regular;
