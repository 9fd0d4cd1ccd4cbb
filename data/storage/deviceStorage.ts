import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage, type TextStorage } from "../../platform/storage/secureStorage";
import { createSerialQueue } from "../utilities/createSerialQueue";
import { waitForAll } from "../utilities/waitForAll";
import { createSecretStorage } from "./secretStorage";
import { getKeysClearedOn, secretKeys, type ClearingEvent, type StoredKey } from "./storedKeys";

/** Start-up relies on answers in the order asked. */
const enqueue = createSerialQueue();

const plainStorage: TextStorage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};
const secrets = secureStorage ? createSecretStorage(secureStorage, plainStorage) : plainStorage;

const getStorage = (key: StoredKey) => (secretKeys.includes(key) ? secrets : plainStorage);

/** A text that is no record counts as an empty one. */
function parseRecord(text: string | null): Readonly<Record<string, unknown>> {
  try {
    const record: unknown = JSON.parse(text ?? "{}");
    return record instanceof Object ? { ...record } : {};
  } catch {
    return {};
  }
}

/** Keeps texts under the keys of one table. */
export const deviceStorage = {
  getItem: (key: StoredKey) => enqueue(() => getStorage(key).get(key)),
  setItem: (key: StoredKey, value: string) => enqueue(() => getStorage(key).set(key, value)),
  removeItem: (key: StoredKey) => enqueue(() => getStorage(key).remove(key)),
  getRecord: async (key: StoredKey) => parseRecord(await deviceStorage.getItem(key)),
  /** Lays fields over a record kept as JSON. */
  mergeItem: (key: StoredKey, fields: object) =>
    enqueue(async () => {
      const storage = getStorage(key);
      await storage.set(key, JSON.stringify({ ...parseRecord(await storage.get(key)), ...fields }));
    }),
  /** Removes what lasts until that moment. Every key is tried, so that one which stays leaves no other behind. */
  clearOn: (event: ClearingEvent) => waitForAll(getKeysClearedOn(event).map(deviceStorage.removeItem)),
};
