import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";
import { iconFamilies, parseIconName, type IconFamily, type IconFamilyName } from "./iconFamilies";

const loadedFamilies = new Map<IconFamilyName, IconFamily>();
const loadedFonts = new Set<string>();
const { subscribe, notify } = createNotifier();

function getIconSet(family: IconFamilyName, glyph: string) {
  const loadedFamily = loadedFamilies.get(family);
  return loadedFamily?.StyledIconSet?.("regular", glyph) ?? loadedFamily;
}

function getLoadedIconSet(family: IconFamilyName, glyph: string) {
  const iconSet = getIconSet(family, glyph);
  return iconSet && loadedFonts.has(iconSet.getFontFamily()) ? iconSet : undefined;
}

async function loadIconSet(family: IconFamilyName, glyph: string) {
  if (!loadedFamilies.has(family))
    loadedFamilies.set(family, (await iconFamilies[family]()).default as unknown as IconFamily);
  const iconSet = getIconSet(family, glyph);
  if (!iconSet || loadedFonts.has(iconSet.getFontFamily())) return;
  await loadAsync(iconSet.font);
  loadedFonts.add(iconSet.getFontFamily());
  notify();
}

/** Loads the fonts of icons before they are rendered. */
export function loadIcons(iconNames: readonly string[]) {
  for (const { family, glyph } of iconNames.flatMap((iconName) => parseIconName(iconName) ?? []))
    loadIconSet(family, glyph).catch(() => undefined);
}

/** Returns the icon set that contains the glyph, or undefined until its font has loaded. */
export function useIconSet(family: IconFamilyName, glyph: string) {
  const iconSet = useSyncExternalStore(subscribe, () => getLoadedIconSet(family, glyph));
  useEffect(() => {
    // If this fails, the icon stays empty. The next icon that renders tries again.
    if (!iconSet) loadIconSet(family, glyph).catch(() => undefined);
  }, [iconSet, family, glyph]);
  return iconSet;
}
