import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";
import { iconFamilies, parseIconName, type IconFamily, type IconFamilyName } from "./iconFamilies";

/** Modules of icon families. Each contains the names of its icons and one or more fonts. */
const importedFamilies = new Map<IconFamilyName, IconFamily>();
/** Names of the fonts that are ready to render icons. */
const loadedFontNames = new Set<string>();
const { subscribe, notify } = createNotifier();

function getIconSet(family: IconFamilyName, glyph: string) {
  const importedFamily = importedFamilies.get(family);
  return importedFamily?.StyledIconSet?.("regular", glyph) ?? importedFamily;
}

function getLoadedIconSet(family: IconFamilyName, glyph: string) {
  const iconSet = getIconSet(family, glyph);
  return iconSet && loadedFontNames.has(iconSet.getFontFamily()) ? iconSet : undefined;
}

async function loadIconSet(family: IconFamilyName, glyph: string) {
  if (!importedFamilies.has(family))
    importedFamilies.set(family, (await iconFamilies[family]()).default as unknown as IconFamily);
  const iconSet = getIconSet(family, glyph);
  if (!iconSet || loadedFontNames.has(iconSet.getFontFamily())) return;
  await loadAsync(iconSet.font);
  loadedFontNames.add(iconSet.getFontFamily());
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
