import { dyslexiaFonts, STORY_FONT } from "./typography";
import { useFontStyleHooks } from "./useFontStyleHooks";

/**
 * Returns the font for stories. Captions, comments and menus use the same font. If the user has turned on the
 * dyslexia-friendly font, returns that one.
 */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
