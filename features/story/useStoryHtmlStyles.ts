import type { HtmlStyles } from "../../components/html/HtmlText";
import { useHtmlStyles } from "../../components/html/useHtmlStyles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import type { Level } from "../../theme/typography";

interface Sizes {
  text: Level;
  link: Level;
  item: Level;
}

const toSizes = (level: Level): Sizes => ({ text: level, link: level, item: level });
const appSizes: Readonly<Record<string, Sizes>> = { Small: { ...toSizes("h8"), text: "h6" }, Large: toSizes("h4") };
/** The text size for stories takes precedence over the app's text size. */
const storySizes: Readonly<Record<string, Sizes>> = { Smalls: toSizes("h8"), Larges: toSizes("h4") };
const summarySizes: Readonly<Record<string, Sizes>> = { Small: toSizes("h8"), Large: toSizes("h4") };

/** Returns the text styles of a story's HTML. Summaries only follow the app's text size. */
export function useStoryHtmlStyles({ isSummary = false } = {}): HtmlStyles {
  const { selectedFont, fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont", "fontDetail"] });
  const selectedSizes = isSummary
    ? lookUp(summarySizes, selectedFont)
    : (lookUp(storySizes, fontDetail) ?? lookUp(appSizes, selectedFont));
  const levels = selectedSizes ?? toSizes("h6");
  return useHtmlStyles({ ...levels, heading: levels.text === "h4" ? "h2" : "h4" });
}
