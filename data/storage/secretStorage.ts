import type { TextStorage } from "../../platform/storage/secureStorage";
import { secretKeys } from "./storedKeys";

/** Key in plain storage. Set while the values in secure storage are up to date. */
const SECURE_STORAGE_CURRENT_KEY = "secretsReady";

/**
 * Stores secrets in secure storage. On devices where that fails, keeps them in memory, so a login lasts until the app
 * closes. An outdated login in secure storage is then ignored at the next launch.
 */
export function createSecretStorage(secure: TextStorage, plain: TextStorage): TextStorage {
  /** Loaded on first use. Later reads only use this copy. */
  let secrets: Map<string, string | null> | undefined;
  let isSecureStorageCurrent = false;

  const saveSecurely = (key: string, text: string | null | undefined) =>
    text ? secure.set(key, text) : secure.remove(key);

  /** Deletes the copies in plain storage last, so that nothing is lost if the app closes in between. */
  async function saveAll(values: ReadonlyMap<string, string | null>) {
    for (const key of secretKeys) await saveSecurely(key, values.get(key));
    await plain.set(SECURE_STORAGE_CURRENT_KEY, "true");
    isSecureStorageCurrent = true;
    await Promise.allSettled(secretKeys.map(plain.remove));
  }

  async function markSecureStorageOutdated() {
    isSecureStorageCurrent = false;
    await plain.remove(SECURE_STORAGE_CURRENT_KEY);
  }

  /**
   * Reads plain storage if the secure values aren't up to date. Earlier versions of the app saved secrets there. And
   * iOS keeps secure storage when the app is deleted, so a new installation must ignore the old values.
   */
  async function loadSecrets() {
    if (secrets) return secrets;
    isSecureStorageCurrent = Boolean(await plain.get(SECURE_STORAGE_CURRENT_KEY));
    const loadedSecrets = new Map<string, string | null>();
    for (const key of secretKeys)
      loadedSecrets.set(key, await (isSecureStorageCurrent ? secure.get(key).catch(() => null) : plain.get(key)));
    if (!isSecureStorageCurrent) await saveAll(loadedSecrets).catch(() => undefined); // the next change retries
    return (secrets = loadedSecrets);
  }

  async function setSecret(key: string, text: string | null) {
    const currentSecrets = (await loadSecrets()).set(key, text);
    await plain.remove(key);
    await (isSecureStorageCurrent ? saveSecurely(key, text) : saveAll(currentSecrets)).catch(markSecureStorageOutdated);
  }

  return {
    get: async (key) => (await loadSecrets()).get(key) ?? null,
    set: setSecret,
    remove: (key) => setSecret(key, null),
  };
}
