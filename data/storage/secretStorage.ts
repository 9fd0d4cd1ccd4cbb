import type { TextStorage } from "../../platform/storage/secureStorage";
import { secretKeys } from "./storedKeys";

/** In the open storage: what lies in the secure one counts. */
const SECURE_STORAGE_CURRENT_KEY = "secretsReady";

/**
 * Keeps the reader's secrets in secure storage, for as long as that works. On some phones it can't be read or written:
 * there a login lasts until the app ends, and the next start finds no older one in its place.
 */
export function createSecretStorage(secure: TextStorage, plain: TextStorage): TextStorage {
  /** What the running app goes by. */
  let secrets: Map<string, string | null> | undefined;
  let isSecureStorageCurrent = false;

  const saveSecurely = (key: string, text: string | null | undefined) =>
    text ? secure.set(key, text) : secure.remove(key);

  /** The copies in the open go last: a start that breaks off before loses nothing. */
  async function saveAll(all: ReadonlyMap<string, string | null>) {
    for (const key of secretKeys) await saveSecurely(key, all.get(key));
    await plain.set(SECURE_STORAGE_CURRENT_KEY, "true");
    isSecureStorageCurrent = true;
    await Promise.allSettled(secretKeys.map(plain.remove));
  }

  async function markSecureStorageOutdated() {
    isSecureStorageCurrent = false;
    await plain.remove(SECURE_STORAGE_CURRENT_KEY);
  }

  /**
   * Earlier versions of the app kept secrets in the open. And on iPhones secure storage outlives the app: a new
   * installation starts without what an earlier one left there.
   */
  async function loadSecrets() {
    if (secrets) return secrets;
    isSecureStorageCurrent = Boolean(await plain.get(SECURE_STORAGE_CURRENT_KEY));
    const loaded = new Map<string, string | null>();
    for (const key of secretKeys)
      loaded.set(key, await (isSecureStorageCurrent ? secure.get(key).catch(() => null) : plain.get(key)));
    if (!isSecureStorageCurrent) await saveAll(loaded).catch(() => undefined); // the next change tries again
    return (secrets = loaded);
  }

  async function setSecret(key: string, text: string | null) {
    const all = (await loadSecrets()).set(key, text);
    await plain.remove(key);
    await (isSecureStorageCurrent ? saveSecurely(key, text) : saveAll(all)).catch(markSecureStorageOutdated);
  }

  return {
    get: async (key) => (await loadSecrets()).get(key) ?? null,
    set: setSecret,
    remove: (key) => setSecret(key, null),
  };
}
