import { MoEngage } from "../../data/engagement/MoEngage";
import type { ShownLook, Look } from "../../data/records/appearance";
import { saveReaderProfile } from "../../data/session/saveReaderProfile";
import { appAccessSettings, chosenLook } from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { getDashboard } from "../../data/store/tree";
import { syncLtoBSettings } from "./preferencesServer";
import { settings, type LookSetting } from "./settings";

/** Changes the shared record alone: the other fields stay as they are by then. */
export const showLook = (fields: ShownLook) =>
  appAccessSettings.set((held) => ({ ...held, appAppearance: { ...held.appAppearance, ...fields } }));

/** The choice as the running app knows it. */
export function holdChoice<Name extends LookSetting>(name: Name, value: Look[Name]) {
  chosenLook.set((chosen) => ({ ...chosen, [name]: value }));
  showLook(settings[name].shown(value));
}

/** Keeps a choice, and leaves to the next start what else follows from it. Resolves once the device has it. */
export function keepChoice<Name extends LookSetting>(name: Name, value: Look[Name]) {
  const { key, values } = settings[name];
  holdChoice(name, value);
  return deviceStorage.setItem(key, values[value]);
}

/** The reader wants it so from now on, as a service says. Resolves once the device has it. */
export function change<Name extends LookSetting>(name: Name, value: Look[Name]) {
  const { apply, profile, event } = settings[name];
  const kept = keepChoice(name, value);
  apply?.(value);
  MoEngage.captureEvent(...event(value));
  if (profile) saveReaderProfile(profile(value));
  return kept;
}

/** The reader wants it so from now on, here and on their other devices. */
export function choose<Name extends LookSetting>(name: Name, value: Look[Name]) {
  change(name, value).catch(() => undefined);
  const { email } = getDashboard().axProfile;
  if (email) void syncLtoBSettings({ body: { email, [name]: value } });
}
