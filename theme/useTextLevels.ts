import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { lookUp } from "../data/utilities/lookUp";
import type { Level } from "./typography";

type Levels = Readonly<Record<"Small" | "Regular" | "Large", Readonly<Record<string, Level>>>>;

const ofPages = {
  Small: { headline: "h4", title: "h6", subtitle: "h7", text: "h8", note: "h9" },
  Regular: { headline: "h3", title: "h5", subtitle: "h6", text: "h7", note: "h8" },
  Large: { headline: "h1", title: "h3", subtitle: "h4", text: "h5", note: "h6" },
} as const satisfies Levels;

const ofForms = {
  Small: { title: "h6", text: "h8" },
  Regular: { title: "h6", text: "h8" },
  Large: { title: "h4", text: "h6" },
} as const satisfies Levels;

function useLevels<Table extends Levels>(levels: Table): Table[keyof Levels] {
  const selectedFont = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont" });
  return lookUp<Table[keyof Levels]>(levels, selectedFont) ?? levels.Regular;
}

/** How large an ordinary page sets its texts, by the reader's choice. */
export const useTextLevels = () => useLevels(ofPages);

/** The same for forms and questions: they grow for a reader who wants that, and never shrink. */
export const useFirmLevels = () => useLevels(ofForms);
