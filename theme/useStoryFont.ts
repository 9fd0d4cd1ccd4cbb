import { dyslexiaFonts, STORY_FONT } from "./typography";
import { useFontStyleHooks } from "./useFontStyleHooks";

/**
 * Returns the font for stories and secondary controls. This is the dyslexia-friendly font if the user has turned it on.
 */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
