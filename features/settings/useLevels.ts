import { lookUp } from "../../data/utilities/lookUp";
import type { Level } from "../../theme/typography";
import { useFontsizeHooks } from "../../theme/useFontsizeHooks";

interface Levels {
  headline: Level;
  text: Level;
  note: Level;
}

const regular: Levels = { headline: "h3", text: "h7", note: "h8" };
const others: Readonly<Record<string, Levels>> = {
  Small: { headline: "h4", text: "h8", note: "h9" },
  Large: { headline: "h1", text: "h5", note: "h6" },
};

/** How large this page sets its texts, by the reader's choice. */
export function useLevels() {
  const { selectedFont } = useFontsizeHooks();
  return lookUp(others, selectedFont) ?? regular;
}
