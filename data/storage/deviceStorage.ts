import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage } from "../../platform/storage/secureStorage";

/** Kept in the phone's secure storage where there is one. */
const secrets: readonly string[] = ["token", "cookie", "accessTypeToken"];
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
    for (const key of secrets) {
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

async function placeOf(key: string) {
  const secure = secrets.includes(key) ? await secretStorage() : null;
  return (
    secure ?? {
      get: (name: string) => AsyncStorage.getItem(name),
      set: (name: string, value: string) => AsyncStorage.setItem(name, value),
      remove: (name: string) => AsyncStorage.removeItem(name),
    }
  );
}

export const deviceStorage = {
  getItem: (key: string) => inOrder(async () => (await placeOf(key)).get(key)),
  setItem: (key: string, value: string) => inOrder(async () => (await placeOf(key)).set(key, value)),
  removeItem: (key: string) => inOrder(async () => (await placeOf(key)).remove(key)),
  /** Lays fields over a record kept as JSON. */
  mergeItem: (key: string, fields: object) =>
    inOrder(async () => {
      const place = await placeOf(key);
      const held = JSON.parse((await place.get(key)) ?? "{}");
      await place.set(key, JSON.stringify({ ...held, ...fields }));
    }),
};
