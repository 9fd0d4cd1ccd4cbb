import { MoEngage } from "../../data/engagement/MoEngage";
import type { ActiveAppearance, AppearanceSettings } from "../../data/records/appearance";
import { updateAxProfile } from "../../data/session/updateAxProfile";
import { appAccessSettings, chosenAppearance } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { getDashboard } from "../../data/store/dashboardState";
import { syncLtoBSettings } from "./preferencesServer";
import { settings, type AppearanceSettingName } from "./settings";

/** Changes the shared record alone: the other fields stay as they are by then. */
export const updateActiveAppearance = (fields: ActiveAppearance) =>
  appAccessSettings.set((current) => ({ ...current, appAppearance: { ...current.appAppearance, ...fields } }));

/** The choice as the running app knows it. */
export function setSettingInMemory<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  chosenAppearance.set((chosen) => ({ ...chosen, [name]: value }));
  updateActiveAppearance(settings[name].toAppearance(value));
}

/** Keeps a choice, and leaves to the next start what else follows from it. Resolves once the device has it. */
export function saveSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  const { key, values } = settings[name];
  setSettingInMemory(name, value);
  return deviceStorage.setItem(key, values[value]);
}

/** The reader wants it so from now on, as a service says. Resolves once the device has it. */
export function changeSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  const { apply, profile, event } = settings[name];
  const saved = saveSetting(name, value);
  apply?.(value);
  MoEngage.captureEvent(...event(value));
  if (profile) updateAxProfile(profile(value));
  return saved;
}

/** The reader wants it so from now on, here and on their other devices. */
export function changeAndSyncSetting<Name extends AppearanceSettingName>(name: Name, value: AppearanceSettings[Name]) {
  changeSetting(name, value).catch(() => undefined);
  const { email } = getDashboard().axProfile;
  if (email) void syncLtoBSettings({ body: { email, [name]: value } });
}
