import { MoEngage } from "../../data/engagement/MoEngage";
import type { ActiveAppearance, AppearanceSettings } from "../../data/records/appearance";
import { updateBackendProfile } from "../../data/session/updateBackendProfile";
import { appAccessSettings, chosenAppearance } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { getStoreState } from "../../data/store/storeState";
import { syncLtoBSettings } from "./preferencesServer";
import { settings, type AppearanceSettingName } from "./settings";

/** Merges fields into the active appearance, without saving them. */
export const updateActiveAppearance = (fields: ActiveAppearance) =>
  appAccessSettings.set((current) => ({ ...current, appAppearance: { ...current.appAppearance, ...fields } }));

/** Changes a setting until the app restarts, without saving it. */
export function setSettingInMemory<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  chosenAppearance.set((chosenSettings) => ({ ...chosenSettings, [name]: value }));
  updateActiveAppearance(settings[name].toAppearance(value));
}

/** Saves a setting on the device, without running its side effects (`apply`). */
export function saveSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  const { key, storedStrings } = settings[name];
  setSettingInMemory(name, value);
  return deviceStorage.setItem(key, storedStrings[value]);
}

/**
 * Saves a setting on the device and applies it. Also updates the user's profile, which contains the language and the
 * text size. Resolves when the device has saved the setting.
 */
export function changeSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  const { apply, toProfileFields, getEvent } = settings[name];
  const savePromise = saveSetting(name, value);
  apply?.(value);
  MoEngage.captureEvent(...getEvent(value));
  if (toProfileFields) updateBackendProfile(toProfileFields(value));
  return savePromise;
}

/** Changes a setting on this device and, through the preferences server, on the user's other devices. */
export function changeAndSyncSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  changeSetting(name, value).catch(() => undefined);
  const { email } = getStoreState().axProfile;
  if (email) void syncLtoBSettings({ body: { email, [name]: value } });
}
