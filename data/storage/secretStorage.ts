import type { TextStorage } from "../../platform/storage/secureStorage";
import { secretKeys } from "./storedKeys";

/** In the open storage: what lies in the secure one counts. */
const IS_TRUSTED = "secretsReady";

/**
 * Keeps the reader's secrets in secure storage, for as long as that works. On some phones it can't be read or written:
 * there a login lasts until the app ends, and the next start finds no older one in its place.
 */
export function createSecretStorage(secure: TextStorage, plain: TextStorage): TextStorage {
  /** What the running app goes by. */
  let secrets: Map<string, string | null> | undefined;
  let isTrusted = false;

  const save = (key: string, text: string | null | undefined) => (text ? secure.set(key, text) : secure.remove(key));

  /** The copies in the open go last: a start that breaks off before loses nothing. */
  async function saveAll(all: ReadonlyMap<string, string | null>) {
    for (const key of secretKeys) await save(key, all.get(key));
    await plain.set(IS_TRUSTED, "true");
    isTrusted = true;
    await Promise.allSettled(secretKeys.map(plain.remove));
  }

  async function distrust() {
    isTrusted = false;
    await plain.remove(IS_TRUSTED);
  }

  /**
   * Earlier versions of the app kept secrets in the open. And on iPhones secure storage outlives the app: a new
   * installation starts without what an earlier one left there.
   */
  async function read() {
    if (secrets) return secrets;
    isTrusted = Boolean(await plain.get(IS_TRUSTED));
    const found = new Map<string, string | null>();
    for (const key of secretKeys)
      found.set(key, await (isTrusted ? secure.get(key).catch(() => null) : plain.get(key)));
    if (!isTrusted) await saveAll(found).catch(() => undefined); // the next change tries again
    return (secrets = found);
  }

  async function change(key: string, text: string | null) {
    const all = (await read()).set(key, text);
    await plain.remove(key);
    await (isTrusted ? save(key, text) : saveAll(all)).catch(distrust);
  }

  return {
    get: async (key) => (await read()).get(key) ?? null,
    set: change,
    remove: (key) => change(key, null),
  };
}
