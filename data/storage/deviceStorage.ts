import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage, type TextStorage } from "../../platform/storage/secureStorage";
import { createSerialQueue } from "../utilities/createSerialQueue";
import { waitForAll } from "../utilities/waitForAll";
import { createSecretStorage } from "./secretStorage";
import { getKeysClearedOn, secretKeys, type ClearingEvent, type StoredKey } from "./storedKeys";

/** Runs one operation at a time, in the order of the calls, so that each read returns the latest value. */
const enqueue = createSerialQueue();

const plainStorage: TextStorage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};
const secretStorage = secureStorage ? createSecretStorage(secureStorage, plainStorage) : plainStorage;

const getStorage = (key: StoredKey) => (secretKeys.includes(key) ? secretStorage : plainStorage);

/** Returns an empty record for invalid JSON. */
function parseRecord(text: string | null): Readonly<Record<string, unknown>> {
  try {
    const record: unknown = JSON.parse(text ?? "{}");
    return record instanceof Object ? { ...record } : {};
  } catch {
    return {};
  }
}

/** Stores strings on the device, under the keys of `storedKeys`. */
export const deviceStorage = {
  getItem: (key: StoredKey) => enqueue(() => getStorage(key).get(key)),
  setItem: (key: StoredKey, value: string) => enqueue(() => getStorage(key).set(key, value)),
  removeItem: (key: StoredKey) => enqueue(() => getStorage(key).remove(key)),
  getRecord: async (key: StoredKey) => parseRecord(await deviceStorage.getItem(key)),
  /** Changes fields of a record that is stored as JSON. */
  mergeItem: (key: StoredKey, fields: object) =>
    enqueue(async () => {
      const storage = getStorage(key);
      await storage.set(key, JSON.stringify({ ...parseRecord(await storage.get(key)), ...fields }));
    }),
  /** Deletes all keys that are cleared on this event, even if deleting one of them fails. */
  clearOn: (event: ClearingEvent) => waitForAll(getKeysClearedOn(event).map(deviceStorage.removeItem)),
};
