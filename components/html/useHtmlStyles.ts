import type { AppFont } from "../../theme/appFonts";
import { STORY_FONT, type FontSizeName } from "../../theme/typography";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import type { HtmlStyles } from "./HtmlText";

interface HtmlStyleOptions {
  /** Font size of normal text, such as "h8". */
  text: FontSizeName;
  // These font sizes default to `text`.
  link?: FontSizeName;
  listItem?: FontSizeName;
  heading?: FontSizeName;
  /** White text, for a background that is dark in every palette. */
  dark?: boolean;
}

const boldStoryFont: AppFont = "ProximaNova-Bold";

export function useHtmlStyles({
  text,
  link = text,
  listItem = text,
  heading = text,
  dark = false,
}: HtmlStyleOptions): HtmlStyles {
  const { colors } = useTheme();
  const { typography, currFonts } = useFontStyleHooks();
  const fontFamily = useStoryFont();
  const getFontSize = (fontSizeName: FontSizeName) => typography.regular[fontSizeName].fontSize;
  const color = dark ? "#fff" : colors.NEUTRAL.neutral12;
  const accentColor = dark ? "#fff" : colors.ACCENT.accent11;

  return {
    text: { fontFamily, fontSize: getFontSize(text), color },
    boldFontFamily: fontFamily === STORY_FONT ? boldStoryFont : currFonts.bold,
    heading: { ...typography.semiBold[heading], color },
    link: {
      color: accentColor,
      textDecorationLine: "underline",
      textDecorationColor: dark ? "gray" : colors.ACCENT.accent8,
      ...(link !== text && { fontSize: getFontSize(link) }),
    },
    listItem: { fontSize: getFontSize(listItem) },
    accentColor,
  };
}
