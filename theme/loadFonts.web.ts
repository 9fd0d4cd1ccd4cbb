import { appFonts } from "./appFonts";
import type { loadFonts as native } from "./loadFonts";
import { fonts } from "./typography";

/** Registers the fonts, which the browser loads on first use, and preloads the family that every screen uses. */
export const loadFonts = (async () => {
  for (const [name, file] of Object.entries(appFonts)) {
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: "swap" }));
  }
  await Promise.allSettled(Object.values(fonts).map((name) => document.fonts.load(`1em "${name}"`)));
}) satisfies typeof native;
