import { appFonts } from "./appFonts";
import type { loadFonts as native } from "./loadFonts";
import { fonts } from "./typography";

/** The browser fetches a font when a text first needs it. The slab family, which every screen draws, is fetched now. */
export const loadFonts = (async () => {
  for (const [name, file] of Object.entries(appFonts)) {
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: "swap" }));
  }
  await Promise.allSettled(Object.values(fonts).map((name) => document.fonts.load(`1em "${name}"`)));
}) satisfies typeof native;
