import { deviceStorage } from "../../data/storage/deviceStorage";

/** Forgotten with the reader. */
const KNOWN_SETTINGS = "knownSettings";

type Settings = Readonly<Record<string, unknown>>;

/**
 * What the services are known to hold of the reader's settings. One that has changed there since was changed on
 * another device; one that differs here alone is still to be sent.
 */
export const knownSettings = {
  async get(email: string): Promise<Settings> {
    const known: Settings = await deviceStorage.getRecord(KNOWN_SETTINGS);
    if (known.email === email) return known;
    await deviceStorage.removeItem(KNOWN_SETTINGS);
    return {};
  },
  keep(settings: object) {
    const given = Object.entries(settings).filter(([, value]) => value !== undefined);
    return deviceStorage.mergeItem(KNOWN_SETTINGS, Object.fromEntries(given));
  },
};
