import { dyslexiaFonts, STORY_FONT } from "./typography";
import { useFontStyleHooks } from "./useFontStyleHooks";

/** The sans for long reading and quiet controls, or the dyslexia-friendly family. */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
