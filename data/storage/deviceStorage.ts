import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage } from "../../platform/storage/secureStorage";
import { tryAll } from "../utilities/tryAll";
import { keysUntil, secretKeys, type Moment, type StoredKey } from "./storedKeys";

const SECRETS_READY = "secretsReady";

let last: Promise<unknown> = Promise.resolve();

/** Start-up relies on answers in the order asked. */
function inOrder<T>(work: () => Promise<T>): Promise<T> {
  const answer = last.then(work);
  last = answer.catch(() => undefined);
  return answer;
}

let secretsReady = false;

/** On iPhones secure storage outlives the app: a new installation starts without what an earlier one left there. */
async function secretStorage() {
  if (!secureStorage || secretsReady) return secureStorage;
  if (!(await AsyncStorage.getItem(SECRETS_READY))) {
    for (const key of secretKeys) {
      await secureStorage.remove(key);
      const plain = await AsyncStorage.getItem(key);
      if (plain) await secureStorage.set(key, plain);
      await AsyncStorage.removeItem(key);
    }
    await AsyncStorage.setItem(SECRETS_READY, "true");
  }
  secretsReady = true;
  return secureStorage;
}

async function placeOf(key: StoredKey) {
  const secure = secretKeys.includes(key) ? await secretStorage() : null;
  return (
    secure ?? {
      get: (name: string) => AsyncStorage.getItem(name),
      set: (name: string, value: string) => AsyncStorage.setItem(name, value),
      remove: (name: string) => AsyncStorage.removeItem(name),
    }
  );
}

/** Keeps texts under the keys of one table. */
export const deviceStorage = {
  getItem: (key: StoredKey) => inOrder(async () => (await placeOf(key)).get(key)),
  setItem: (key: StoredKey, value: string) => inOrder(async () => (await placeOf(key)).set(key, value)),
  removeItem: (key: StoredKey) => inOrder(async () => (await placeOf(key)).remove(key)),
  /** Lays fields over a record kept as JSON. */
  mergeItem: (key: StoredKey, fields: object) =>
    inOrder(async () => {
      const place = await placeOf(key);
      const held = JSON.parse((await place.get(key)) ?? "{}");
      await place.set(key, JSON.stringify({ ...held, ...fields }));
    }),
  /** Removes what lasts until that moment. Every key is tried, so that one which stays leaves no other behind. */
  forget: (moment: Moment) => tryAll(keysUntil(moment).map(deviceStorage.removeItem)),
};
