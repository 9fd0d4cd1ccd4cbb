import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";
import { iconFamilies, parseIconName, type Family, type FamilyKey } from "./iconFamilies";

const loadedFamilies = new Map<FamilyKey, Family>();
const fonts = new Set<string>();
const { subscribe, notify } = createNotifier();

function getGlyphSet(family: FamilyKey, glyph: string) {
  const all = loadedFamilies.get(family);
  return all?.StyledIconSet?.("regular", glyph) ?? all;
}

function getLoadedGlyphSet(family: FamilyKey, glyph: string) {
  const set = getGlyphSet(family, glyph);
  return set && fonts.has(set.getFontFamily()) ? set : undefined;
}

async function loadGlyphSet(family: FamilyKey, glyph: string) {
  if (!loadedFamilies.has(family))
    loadedFamilies.set(family, (await iconFamilies[family]()).default as unknown as Family);
  const set = getGlyphSet(family, glyph);
  if (!set || fonts.has(set.getFontFamily())) return;
  await loadAsync(set.font);
  fonts.add(set.getFontFamily());
  notify();
}

/** Fetches what draws these icons before they are needed. */
export function loadIcons(references: readonly string[]) {
  for (const { family, glyph } of references.flatMap((reference) => parseIconName(reference) ?? []))
    loadGlyphSet(family, glyph).catch(() => undefined);
}

/** What draws the glyph, once its font is there. */
export function useGlyphSet(family: FamilyKey, glyph: string) {
  const set = useSyncExternalStore(subscribe, () => getLoadedGlyphSet(family, glyph));
  useEffect(() => {
    // Out of reach for now: the icon's place stays empty, and the next one drawn tries again.
    if (!set) loadGlyphSet(family, glyph).catch(() => undefined);
  }, [set, family, glyph]);
  return set;
}
