import type { HtmlLook } from "../../components/html/HtmlText";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import type { AppFont } from "../../theme/appFonts";
import { STORY_FONT, type Level } from "../../theme/typography";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";

interface Sizes {
  text: Level;
  link: Level;
  item: Level;
}

const same = (level: Level): Sizes => ({ text: level, link: level, item: level });
const appSizes: Readonly<Record<string, Sizes>> = { Small: { ...same("h8"), text: "h6" }, Large: same("h4") };
/** The reader's own size for stories goes before that of the whole app. */
const storySizes: Readonly<Record<string, Sizes>> = { Smalls: same("h8"), Larges: same("h4") };
const summarySizes: Readonly<Record<string, Sizes>> = { Small: same("h8"), Large: same("h4") };

const boldStoryFont: AppFont = "ProximaNova-Bold";

/** How long texts are set. A summary follows the size of the app alone. */
export function useReadingLook({ isSummary = false } = {}): HtmlLook {
  const { colors } = useTheme();
  const { typography, currFonts } = useFontStyleHooks();
  const fontFamily = useStoryFont();
  const { selectedFont, fontDetail } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont", "fontDetail"] });

  const chosen = isSummary
    ? lookUp(summarySizes, selectedFont)
    : (lookUp(storySizes, fontDetail) ?? lookUp(appSizes, selectedFont));
  const levels = chosen ?? same("h6");
  const size = (level: Level) => typography.regular[level].fontSize;
  const color = colors.NEUTRAL.neutral12;

  return {
    text: { fontFamily, fontSize: size(levels.text), color },
    bold: fontFamily === STORY_FONT ? boldStoryFont : currFonts.bold,
    heading: { ...typography.semiBold[levels.text === "h4" ? "h2" : "h4"], color },
    link: {
      color: colors.ACCENT.accent11,
      textDecorationLine: "underline",
      textDecorationColor: colors.ACCENT.accent8,
      ...(levels.link !== levels.text && { fontSize: size(levels.link) }),
    },
    item: { fontSize: size(levels.item) },
    accent: colors.ACCENT.accent11,
  };
}
