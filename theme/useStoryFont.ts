import { dyslexiaFonts, STORY_FONT } from "./typography";
import { useFontStyleHooks } from "./useFontStyleHooks";

/**
 * Returns the font for stories, which captions, comments and menus also use. If the user has turned on the
 * dyslexia-friendly font, returns that font.
 */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
