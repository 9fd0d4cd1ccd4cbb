import { deviceStorage } from "../../data/storage/deviceStorage";

/** Cleared when another user logs in. */
const SYNCED_SETTINGS_KEY = "knownSettings";

type Settings = Readonly<Record<string, unknown>>;

/**
 * The settings at the last sync. If the server's value is different now, another device has changed it. If the local
 * value is different, it hasn't been uploaded yet.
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
