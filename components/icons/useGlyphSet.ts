import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { signal } from "../../data/utilities/signal";
import { families, readReference, type Family, type FamilyKey } from "./families";

const loaded = new Map<FamilyKey, Family>();
const fonts = new Set<string>();
const { subscribe, tell } = signal();

function setOf(family: FamilyKey, glyph: string) {
  const all = loaded.get(family);
  return all?.StyledIconSet?.("regular", glyph) ?? all;
}

function readySet(family: FamilyKey, glyph: string) {
  const set = setOf(family, glyph);
  return set && fonts.has(set.getFontFamily()) ? set : undefined;
}

async function load(family: FamilyKey, glyph: string) {
  if (!loaded.has(family)) loaded.set(family, (await families[family]()).default as unknown as Family);
  const set = setOf(family, glyph);
  if (!set || fonts.has(set.getFontFamily())) return;
  await loadAsync(set.font);
  fonts.add(set.getFontFamily());
  tell();
}

/** Fetches what draws these icons before they are needed. */
export function loadIcons(references: readonly string[]) {
  for (const { family, glyph } of references.flatMap((reference) => readReference(reference) ?? []))
    load(family, glyph).catch(() => undefined);
}

/** What draws the glyph, once its font is there. */
export function useGlyphSet(family: FamilyKey, glyph: string) {
  const set = useSyncExternalStore(subscribe, () => readySet(family, glyph));
  useEffect(() => {
    // Out of reach for now: the icon's place stays empty, and the next one drawn tries again.
    if (!set) load(family, glyph).catch(() => undefined);
  }, [set, family, glyph]);
  return set;
}
