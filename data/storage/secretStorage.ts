import type { TextStorage } from "../../platform/storage/secureStorage";
import { secretKeys } from "./storedKeys";

/** In the open storage: what lies in the secure one counts. */
const IS_TRUSTED = "secretsReady";

/**
 * Keeps the reader's secrets in secure storage, for as long as that works. On some phones it can't be read or written:
 * there a login lasts until the app ends, and the next start finds no older one in its place.
 */
export function secretStorage(secure: TextStorage, open: TextStorage): TextStorage {
  /** What the running app goes by. */
  let secrets: Map<string, string | null> | undefined;
  let isTrusted = false;

  const keep = (key: string, text: string | null | undefined) => (text ? secure.set(key, text) : secure.remove(key));

  /** The copies in the open go last: a start that breaks off before loses nothing. */
  async function keepAll(all: ReadonlyMap<string, string | null>) {
    for (const key of secretKeys) await keep(key, all.get(key));
    await open.set(IS_TRUSTED, "true");
    isTrusted = true;
    await Promise.allSettled(secretKeys.map(open.remove));
  }

  async function distrust() {
    isTrusted = false;
    await open.remove(IS_TRUSTED);
  }

  /**
   * Earlier versions of the app kept secrets in the open. And on iPhones secure storage outlives the app: a new
   * installation starts without what an earlier one left there.
   */
  async function read() {
    if (secrets) return secrets;
    isTrusted = Boolean(await open.get(IS_TRUSTED));
    const found = new Map<string, string | null>();
    for (const key of secretKeys) found.set(key, await (isTrusted ? secure.get(key).catch(() => null) : open.get(key)));
    if (!isTrusted) await keepAll(found).catch(() => undefined); // the next change tries again
    return (secrets = found);
  }

  async function change(key: string, text: string | null) {
    const all = (await read()).set(key, text);
    await open.remove(key);
    await (isTrusted ? keep(key, text) : keepAll(all)).catch(distrust);
  }

  return {
    get: async (key) => (await read()).get(key) ?? null,
    set: change,
    remove: (key) => change(key, null),
  };
}
