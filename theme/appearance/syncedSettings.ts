import { deviceStorage } from "../../data/storage/deviceStorage";

/** Removed when another user logs in. */
const SYNCED_SETTINGS_KEY = "knownSettings";

type Settings = Readonly<Record<string, unknown>>;

/**
 * Settings as last synced. A server value that differs from it was changed on another device; a local value that
 * differs has yet to be uploaded.
 */
export const syncedSettings = {
  async get(email: string): Promise<Settings> {
    const stored: Settings = await deviceStorage.getRecord(SYNCED_SETTINGS_KEY);
    if (stored.email === email) return stored;
    await deviceStorage.removeItem(SYNCED_SETTINGS_KEY);
    return {};
  },
  save(settings: object) {
    const definedEntries = Object.entries(settings).filter(([, value]) => value !== undefined);
    return deviceStorage.mergeItem(SYNCED_SETTINGS_KEY, Object.fromEntries(definedEntries));
  },
};
