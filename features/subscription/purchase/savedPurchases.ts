import { deviceStorage } from "../../../data/storage/deviceStorage";
import { isPlainObject } from "../../../data/store/plainObject";
import { createSerialQueue } from "../../../data/utilities/createSerialQueue";
import type { Purchase } from "./Purchase";

const STORAGE_KEY = "purchases";

const isPurchase = (entry: unknown): entry is Purchase =>
  isPlainObject(entry) && typeof entry.id === "string" && typeof entry.planId === "number";

async function loadPurchases(): Promise<readonly Purchase[]> {
  try {
    const purchases: unknown = JSON.parse((await deviceStorage.getItem(STORAGE_KEY)) ?? "[]");
    return Array.isArray(purchases) ? purchases.filter(isPurchase) : [];
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

/** Reads and writes the saved purchases one call at a time, so that no call overwrites the changes of another. */
const enqueue = createSerialQueue();

const updatePurchases = (update: (purchases: readonly Purchase[]) => readonly Purchase[]) =>
  enqueue(async () => {
    const purchases = update(await loadPurchases());
    await (purchases.length
      ? deviceStorage.setItem(STORAGE_KEY, JSON.stringify(purchases))
      : deviceStorage.removeItem(STORAGE_KEY));
  });

const filterOutPurchase = (purchases: readonly Purchase[], id: string) => purchases.filter((other) => other.id !== id);

/** Unfinished purchases, saved on the device, so that they survive a restart or a logout. */
export const savedPurchases = {
  loadFor: async (userId: string) => (await enqueue(loadPurchases)).filter((purchase) => purchase.reader === userId),
  save: (purchase: Purchase) =>
    updatePurchases((purchases) => [...filterOutPurchase(purchases, purchase.id), purchase]),
  /** Does nothing if the purchase has been removed. */
  update: (id: string, changes: Partial<Purchase>) =>
    updatePurchases((purchases) =>
      purchases.map((purchase) => (purchase.id === id ? { ...purchase, ...changes } : purchase)),
    ),
  remove: (id: string) => updatePurchases((purchases) => filterOutPurchase(purchases, id)),
};
