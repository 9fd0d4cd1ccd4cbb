import { useEffect } from "react";

import { chosenAppearance } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { languageReady } from "../../i18n/i18n";
import { connectivity } from "../../platform/network/connectivity";
import { changeSetting, setSettingInMemory, updateActiveAppearance } from "./changeSetting";
import { deviceAppearance } from "./deviceAppearance";
import { applyPalette, settings, parseSetting, type AppearanceSettingName } from "./settings";

async function restoreSetting<Name extends AppearanceSettingName>(name: Name) {
  const storedValue = await deviceStorage.getItem(settings[name].key);
  const value = storedValue === null ? undefined : parseSetting(name, storedValue);
  if (value && !chosenAppearance.get()[name]) setSettingInMemory(name, value);
}

function applyDeviceAppearance() {
  const { colorMode, reducedMotion } = chosenAppearance.get();
  if (reducedMotion === "system") updateActiveAppearance(settings.reducedMotion.toAppearance(reducedMotion));
  if (colorMode === "system") updateActiveAppearance({ colorMode: deviceAppearance.scheme });
  if (colorMode) applyPalette();
}

async function restoreSettings() {
  const names = Object.keys(settings) as AppearanceSettingName[];
  await Promise.allSettled(names.map(restoreSetting));
  applyDeviceAppearance();

  // If the user switched between the English and the Hindi edition (`productMode`) while offline, apply the change at
  // the next launch with a connection.
  await languageReady;
  const { productMode } = chosenAppearance.get();
  if (productMode && productMode !== settings.productMode.default && connectivity.isOnline())
    await changeSetting("productMode", productMode);
}

/**
 * Restores the saved appearance settings when the app starts. Settings with the value "System" follow the device's
 * settings. "Access" in the name is short for accessibility.
 */
export function useInitAppAccessSettings() {
  useEffect(() => {
    restoreSettings().catch(() => undefined);
    return deviceAppearance.subscribe(applyDeviceAppearance);
  }, []);
}
