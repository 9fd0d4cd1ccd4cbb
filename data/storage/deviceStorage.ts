import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage, type TextStorage } from "../../platform/storage/secureStorage";
import { oneByOne } from "../utilities/oneByOne";
import { tryAll } from "../utilities/tryAll";
import { secretStorage } from "./secretStorage";
import { keysUntil, secretKeys, type Moment, type StoredKey } from "./storedKeys";

/** Start-up relies on answers in the order asked. */
const inOrder = oneByOne();

const openStorage: TextStorage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};
const secrets = secureStorage ? secretStorage(secureStorage, openStorage) : openStorage;

const placeOf = (key: StoredKey) => (secretKeys.includes(key) ? secrets : openStorage);

/** A text that is no record counts as an empty one. */
function recordIn(text: string | null): Readonly<Record<string, unknown>> {
  try {
    const record: unknown = JSON.parse(text ?? "{}");
    return record instanceof Object ? { ...record } : {};
  } catch {
    return {};
  }
}

/** Keeps texts under the keys of one table. */
export const deviceStorage = {
  getItem: (key: StoredKey) => inOrder(() => placeOf(key).get(key)),
  setItem: (key: StoredKey, value: string) => inOrder(() => placeOf(key).set(key, value)),
  removeItem: (key: StoredKey) => inOrder(() => placeOf(key).remove(key)),
  getRecord: async (key: StoredKey) => recordIn(await deviceStorage.getItem(key)),
  /** Lays fields over a record kept as JSON. */
  mergeItem: (key: StoredKey, fields: object) =>
    inOrder(async () => {
      const place = placeOf(key);
      await place.set(key, JSON.stringify({ ...recordIn(await place.get(key)), ...fields }));
    }),
  /** Removes what lasts until that moment. Every key is tried, so that one which stays leaves no other behind. */
  forget: (moment: Moment) => tryAll(keysUntil(moment).map(deviceStorage.removeItem)),
};
