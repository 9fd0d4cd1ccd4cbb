import type { TextStorage } from "../../platform/storage/secureStorage";
import { secretKeys } from "./storedKeys";

/** Key in plain storage. Set while the values in secure storage are up to date. */
const SECURE_STORAGE_UP_TO_DATE_KEY = "secretsReady";

/**
 * Saves secrets, such as the login, in secure storage. If that fails, keeps them in memory until the app closes. The
 * next launch then ignores secure storage, because it may contain an outdated login.
 */
export function createSecretStorage(secureStorage: TextStorage, plainStorage: TextStorage): TextStorage {
  /** All secrets, loaded on first use. Later reads only use this copy. */
  let secrets: Map<string, string | null> | undefined;
  let isSecureStorageUpToDate = false;

  const saveSecurely = (key: string, text: string | null | undefined) =>
    text ? secureStorage.set(key, text) : secureStorage.remove(key);

  /**
   * Saves all secrets in secure storage. Only then deletes the copies in plain storage, so that nothing is lost if the
   * app closes in between.
   */
  async function saveAll(values: ReadonlyMap<string, string | null>) {
    for (const key of secretKeys) await saveSecurely(key, values.get(key));
    await plainStorage.set(SECURE_STORAGE_UP_TO_DATE_KEY, "true");
    isSecureStorageUpToDate = true;
    await Promise.allSettled(secretKeys.map(plainStorage.remove));
  }

  async function markSecureStorageOutdated() {
    isSecureStorageUpToDate = false;
    await plainStorage.remove(SECURE_STORAGE_UP_TO_DATE_KEY);
  }

  /**
   * Loads the secrets from plain storage if secure storage isn't up to date. For example, this is the case after an
   * update from a version of the app that only used plain storage, and after a reinstallation on iOS, where secure
   * storage still contains the secrets of the deleted app.
   */
  async function loadSecrets() {
    if (secrets) return secrets;
    isSecureStorageUpToDate = Boolean(await plainStorage.get(SECURE_STORAGE_UP_TO_DATE_KEY));
    const loadedSecrets = new Map<string, string | null>();
    for (const key of secretKeys)
      loadedSecrets.set(
        key,
        await (isSecureStorageUpToDate ? secureStorage.get(key).catch(() => null) : plainStorage.get(key)),
      );
    if (!isSecureStorageUpToDate) await saveAll(loadedSecrets).catch(() => undefined); // the next `setSecret` tries again
    return (secrets = loadedSecrets);
  }

  async function setSecret(key: string, text: string | null) {
    const updatedSecrets = (await loadSecrets()).set(key, text);
    try {
      await plainStorage.remove(key);
    } finally {
      // On a full device, secure storage may still work.
      await (isSecureStorageUpToDate ? saveSecurely(key, text) : saveAll(updatedSecrets)).catch(
        markSecureStorageOutdated,
      );
    }
  }

  return {
    get: async (key) => (await loadSecrets()).get(key) ?? null,
    set: setSecret,
    remove: (key) => setSecret(key, null),
  };
}
