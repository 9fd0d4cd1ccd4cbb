import { dyslexiaFonts, STORY_FONT } from "../theme/typography";
import { useFontStyleHooks } from "../theme/useFontStyleHooks";

/** The sans for long reading and quiet controls, or the dyslexia-friendly family. */
export function useStoryFont() {
  const { currFonts } = useFontStyleHooks();
  return currFonts === dyslexiaFonts ? currFonts.regular : STORY_FONT;
}
