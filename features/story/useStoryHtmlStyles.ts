import type { HtmlStyles } from "../../components/html/HtmlText";
import { useHtmlStyles } from "../../components/html/useHtmlStyles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import type { Level } from "../../theme/typography";

/** Font levels, such as "h6", of the text, links and list items. */
interface FontLevels {
  text: Level;
  link: Level;
  item: Level;
}

const toLevels = (level: Level): FontLevels => ({ text: level, link: level, item: level });
const levelsByAppTextSize: Readonly<Record<string, FontLevels>> = {
  Small: { ...toLevels("h8"), text: "h6" },
  Large: toLevels("h4"),
};
/** The text size for stories takes precedence over the app's text size. */
const levelsByStoryTextSize: Readonly<Record<string, FontLevels>> = { Smalls: toLevels("h8"), Larges: toLevels("h4") };
const summaryLevelsByTextSize: Readonly<Record<string, FontLevels>> = { Small: toLevels("h8"), Large: toLevels("h4") };

/**
 * Returns the text styles of a story's HTML. Summaries ignore the text size for stories, and use the app's text size.
 */
export function useStoryHtmlStyles({ isSummary = false } = {}): HtmlStyles {
  const { selectedFont, fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont", "fontDetail"] });
  const selectedLevels = isSummary
    ? lookUp(summaryLevelsByTextSize, selectedFont)
    : (lookUp(levelsByStoryTextSize, fontDetail) ?? lookUp(levelsByAppTextSize, selectedFont));
  const levels = selectedLevels ?? toLevels("h6");
  return useHtmlStyles({ ...levels, heading: levels.text === "h4" ? "h2" : "h4" });
}
