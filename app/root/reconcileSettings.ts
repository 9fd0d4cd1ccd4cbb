import type { AppearanceSettings } from "../../data/records/appearance";
import type { AppearanceSettingName } from "../../theme/appearance/settings";

interface SettingsVersions {
  local: AppearanceSettings;
  /** Current settings on the server. It may support only some of the app's settings. */
  remote: Partial<AppearanceSettings>;
  /** Settings on the server at the last sync. */
  lastSyncedSettings: Partial<AppearanceSettings>;
}

/**
 * Merges local and server settings. `toApply` contains the settings that have changed on the server since the last
 * sync, `toSend` those that have only changed on this device.
 */
export function reconcileSettings({ local, remote, lastSyncedSettings }: SettingsVersions) {
  const namesOfDifferingSettings = (Object.keys(remote) as AppearanceSettingName[]).filter(
    (name) => local[name] !== remote[name],
  );
  const isRemoteChange = (name: AppearanceSettingName) =>
    remote[name] !== undefined && remote[name] !== lastSyncedSettings[name];
  const pickSettings = (
    names: readonly AppearanceSettingName[],
    source: Partial<AppearanceSettings>,
  ): Partial<AppearanceSettings> => Object.fromEntries(names.map((name) => [name, source[name]]));
  return {
    toApply: pickSettings(namesOfDifferingSettings.filter(isRemoteChange), remote),
    toSend: pickSettings(
      namesOfDifferingSettings.filter((name) => !isRemoteChange(name)),
      local,
    ),
  };
}
