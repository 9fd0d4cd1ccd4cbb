import { dyslexiaFonts, STORY_FONT } from "./typography";
import { useFontStyleHooks } from "./useFontStyleHooks";

/** Returns the font for stories and secondary controls, or the dyslexia-friendly one if it is on. */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
