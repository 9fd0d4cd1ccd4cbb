import type { HtmlStyles } from "../../components/html/HtmlText";
import { useHtmlStyles } from "../../components/html/useHtmlStyles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import type { FontLevel } from "../../theme/typography";

/** Font levels, such as "h6", of the text, links and list items. */
interface ElementFontLevels {
  text: FontLevel;
  link: FontLevel;
  item: FontLevel;
}

const toElementFontLevels = (fontLevel: FontLevel): ElementFontLevels => ({
  text: fontLevel,
  link: fontLevel,
  item: fontLevel,
});
const fontLevelsByAppTextSize: Readonly<Record<string, ElementFontLevels>> = {
  Small: { ...toElementFontLevels("h8"), text: "h6" },
  Large: toElementFontLevels("h4"),
};
/** The text size for stories takes precedence over the app's text size. */
const fontLevelsByStoryTextSize: Readonly<Record<string, ElementFontLevels>> = {
  Smalls: toElementFontLevels("h8"),
  Larges: toElementFontLevels("h4"),
};
const summaryFontLevelsByTextSize: Readonly<Record<string, ElementFontLevels>> = {
  Small: toElementFontLevels("h8"),
  Large: toElementFontLevels("h4"),
};

/**
 * Returns the text styles of a story's HTML. Summaries ignore the text size for stories, and use the app's text size.
 */
export function useStoryHtmlStyles({ isSummary = false } = {}): HtmlStyles {
  const { selectedFont, fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont", "fontDetail"] });
  const selectedFontLevels = isSummary
    ? lookUp(summaryFontLevelsByTextSize, selectedFont)
    : (lookUp(fontLevelsByStoryTextSize, fontDetail) ?? lookUp(fontLevelsByAppTextSize, selectedFont));
  const fontLevels = selectedFontLevels ?? toElementFontLevels("h6");
  return useHtmlStyles({ ...fontLevels, heading: fontLevels.text === "h4" ? "h2" : "h4" });
}
