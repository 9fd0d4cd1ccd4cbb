import { loadAsync } from "expo-font";
import { useEffect, useSyncExternalStore } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";
import { iconFamilies, parseIconName, type IconFamily, type IconFamilyName } from "./iconFamilies";

/** Modules of icon families. Each contains the names of its icons and one or more fonts. */
const importedFamilies = new Map<IconFamilyName, IconFamily>();
/** Names of the fonts that are ready to render icons. */
const loadedFontNames = new Set<string>();
const { subscribe, notify } = createNotifier();

function getIconSet(family: IconFamilyName, glyphName: string) {
  const importedFamily = importedFamilies.get(family);
  return importedFamily?.StyledIconSet?.("regular", glyphName) ?? importedFamily;
}

function getLoadedIconSet(family: IconFamilyName, glyphName: string) {
  const iconSet = getIconSet(family, glyphName);
  return iconSet && loadedFontNames.has(iconSet.getFontFamily()) ? iconSet : undefined;
}

/** Loads the font that contains the icon. Some families have several fonts. */
async function loadIconSet(family: IconFamilyName, glyphName: string) {
  if (!importedFamilies.has(family))
    importedFamilies.set(family, (await iconFamilies[family]()).default as unknown as IconFamily);
  const iconSet = getIconSet(family, glyphName);
  if (!iconSet || loadedFontNames.has(iconSet.getFontFamily())) return;
  await loadAsync(iconSet.font);
  loadedFontNames.add(iconSet.getFontFamily());
  notify();
}

/** Loads the fonts of icons before they are rendered. */
export function loadIcons(iconNames: readonly string[]) {
  for (const { family, glyphName } of iconNames.flatMap((iconName) => parseIconName(iconName) ?? []))
    loadIconSet(family, glyphName).catch(() => undefined);
}

/** Returns the icon set that contains the icon, or undefined until its font has loaded. */
export function useIconSet(family: IconFamilyName, glyphName: string) {
  const iconSet = useSyncExternalStore(subscribe, () => getLoadedIconSet(family, glyphName));
  useEffect(() => {
    // If this fails, the icon stays empty. The next icon that renders tries again.
    if (!iconSet) loadIconSet(family, glyphName).catch(() => undefined);
  }, [iconSet, family, glyphName]);
  return iconSet;
}
