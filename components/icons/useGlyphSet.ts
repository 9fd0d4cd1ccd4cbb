import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";
import { iconFamilies, parseIconName, type Family, type FamilyKey } from "./iconFamilies";

const loadedFamilies = new Map<FamilyKey, Family>();
const loadedFonts = new Set<string>();
const { subscribe, notify } = createNotifier();

function getGlyphSet(family: FamilyKey, glyph: string) {
  const loadedFamily = loadedFamilies.get(family);
  return loadedFamily?.StyledIconSet?.("regular", glyph) ?? loadedFamily;
}

function getLoadedGlyphSet(family: FamilyKey, glyph: string) {
  const glyphSet = getGlyphSet(family, glyph);
  return glyphSet && loadedFonts.has(glyphSet.getFontFamily()) ? glyphSet : undefined;
}

async function loadGlyphSet(family: FamilyKey, glyph: string) {
  if (!loadedFamilies.has(family))
    loadedFamilies.set(family, (await iconFamilies[family]()).default as unknown as Family);
  const glyphSet = getGlyphSet(family, glyph);
  if (!glyphSet || loadedFonts.has(glyphSet.getFontFamily())) return;
  await loadAsync(glyphSet.font);
  loadedFonts.add(glyphSet.getFontFamily());
  notify();
}

/** Loads the fonts of icons before they are rendered. */
export function loadIcons(iconNames: readonly string[]) {
  for (const { family, glyph } of iconNames.flatMap((iconName) => parseIconName(iconName) ?? []))
    loadGlyphSet(family, glyph).catch(() => undefined);
}

/** Returns the component that renders the glyph, once its font has loaded. */
export function useGlyphSet(family: FamilyKey, glyph: string) {
  const glyphSet = useSyncExternalStore(subscribe, () => getLoadedGlyphSet(family, glyph));
  useEffect(() => {
    // If this fails, the icon stays empty. The next icon that renders tries again.
    if (!glyphSet) loadGlyphSet(family, glyph).catch(() => undefined);
  }, [glyphSet, family, glyph]);
  return glyphSet;
}
