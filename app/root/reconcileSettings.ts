import type { AppearanceSettings } from "../../data/records/appearance";
import type { AppearanceSettingName } from "../../theme/appearance/settings";

interface SettingsVersions {
  local: AppearanceSettings;
  /** Current server values. A service may support only some of the settings. */
  remote: Partial<AppearanceSettings>;
  /** Server values at the last sync. */
  lastSynced: Partial<AppearanceSettings>;
}

/**
 * Three-way merge: applies what changed on the server since the last sync, and sends what changed only on this device.
 */
export function reconcileSettings({ local, remote, lastSynced }: SettingsVersions) {
  const names = (Object.keys(remote) as AppearanceSettingName[]).filter((name) => local[name] !== remote[name]);
  const isRemoteChange = (name: AppearanceSettingName) =>
    remote[name] !== undefined && remote[name] !== lastSynced[name];
  const pick = (
    chosen: readonly AppearanceSettingName[],
    from: Partial<AppearanceSettings>,
  ): Partial<AppearanceSettings> => Object.fromEntries(chosen.map((name) => [name, from[name]]));
  return {
    toApply: pick(names.filter(isRemoteChange), remote),
    toSend: pick(
      names.filter((name) => !isRemoteChange(name)),
      local,
    ),
  };
}
