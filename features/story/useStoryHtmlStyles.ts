import type { HtmlStyles } from "../../components/html/HtmlText";
import { useHtmlStyles } from "../../components/html/useHtmlStyles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import type { FontSizeName } from "../../theme/typography";

/** Font sizes, such as "h6", of the text, links and list items. */
interface ElementFontSizes {
  text: FontSizeName;
  link: FontSizeName;
  listItem: FontSizeName;
}

const toElementFontSizes = (fontSizeName: FontSizeName): ElementFontSizes => ({
  text: fontSizeName,
  link: fontSizeName,
  listItem: fontSizeName,
});
/** Font sizes for the user's setting of the app's text size. */
const fontSizesByAppTextSize: Readonly<Record<string, ElementFontSizes>> = {
  Small: { ...toElementFontSizes("h8"), text: "h6" },
  Large: toElementFontSizes("h4"),
};
/** A small or large text size for stories takes precedence over the app's text size. The regular one doesn't. */
const fontSizesByStoryTextSize: Readonly<Record<string, ElementFontSizes>> = {
  Smalls: toElementFontSizes("h8"),
  Larges: toElementFontSizes("h4"),
};
/** Font sizes of summaries, for the user's setting of the app's text size. */
const summaryFontSizesByAppTextSize: Readonly<Record<string, ElementFontSizes>> = {
  Small: toElementFontSizes("h8"),
  Large: toElementFontSizes("h4"),
};

/**
 * Returns the text styles of a story's HTML. Summaries ignore the text size for stories, and use the app's text size.
 */
export function useStoryHtmlStyles({ isSummary = false } = {}): HtmlStyles {
  const { selectedFont, fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont", "fontDetail"] });
  const selectedFontSizes = isSummary
    ? lookUp(summaryFontSizesByAppTextSize, selectedFont)
    : (lookUp(fontSizesByStoryTextSize, fontDetail) ?? lookUp(fontSizesByAppTextSize, selectedFont));
  const fontSizes = selectedFontSizes ?? toElementFontSizes("h6");
  return useHtmlStyles({ ...fontSizes, heading: fontSizes.text === "h4" ? "h2" : "h4" });
}
