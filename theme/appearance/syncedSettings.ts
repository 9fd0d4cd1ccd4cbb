import { deviceStorage } from "../../data/storage/deviceStorage";

/** Forgotten with the reader. */
const SYNCED_SETTINGS_KEY = "knownSettings";

type Settings = Readonly<Record<string, unknown>>;

/**
 * What the services are known to hold of the reader's settings. One that has changed there since was changed on
 * another device; one that differs here alone is still to be sent.
 */
export const syncedSettings = {
  async get(email: string): Promise<Settings> {
    const stored: Settings = await deviceStorage.getRecord(SYNCED_SETTINGS_KEY);
    if (stored.email === email) return stored;
    await deviceStorage.removeItem(SYNCED_SETTINGS_KEY);
    return {};
  },
  save(settings: object) {
    const defined = Object.entries(settings).filter(([, value]) => value !== undefined);
    return deviceStorage.mergeItem(SYNCED_SETTINGS_KEY, Object.fromEntries(defined));
  },
};
