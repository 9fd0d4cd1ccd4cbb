import type { AppearanceSettings } from "../../data/records/appearance";
import type { AppearanceSettingName } from "../../theme/appearance/settings";

interface SettingsVersions {
  local: AppearanceSettings;
  /** What a service holds. It may know some of the settings only, and lack others. */
  remote: Partial<AppearanceSettings>;
  /** What it held when this phone last heard or told. */
  lastSynced: Partial<AppearanceSettings>;
}

/** Where both sides differ, a change made elsewhere is taken over, and one that was made here alone is sent. */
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
