import { deviceStorage } from "../../../data/storage/deviceStorage";
import { isPlainObject } from "../../../data/store/plainObject";
import { createSerialQueue } from "../../../data/utilities/createSerialQueue";
import type { Purchase } from "./Purchase";

const KEY = "purchases";

const isPurchase = (entry: unknown): entry is Purchase =>
  isPlainObject(entry) && typeof entry.id === "string" && typeof entry.planId === "number";

async function read(): Promise<readonly Purchase[]> {
  try {
    const purchases: unknown = JSON.parse((await deviceStorage.getItem(KEY)) ?? "[]");
    return Array.isArray(purchases) ? purchases.filter(isPurchase) : [];
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

/** So that no change undoes another. */
const enqueue = createSerialQueue();

const change = (changed: (purchases: readonly Purchase[]) => readonly Purchase[]) =>
  enqueue(async () => {
    const purchases = changed(await read());
    await (purchases.length ? deviceStorage.setItem(KEY, JSON.stringify(purchases)) : deviceStorage.removeItem(KEY));
  });

const without = (purchases: readonly Purchase[], id: string) => purchases.filter((other) => other.id !== id);

/** Purchases that have begun, on the device: no end of the app or of a session loses one. */
export const savedPurchases = {
  loadFor: async (userId: string) => (await enqueue(read)).filter((purchase) => purchase.reader === userId),
  save: (purchase: Purchase) => change((purchases) => [...without(purchases, purchase.id), purchase]),
  /** Of one that is over nothing is kept any more. */
  update: (id: string, changes: Partial<Purchase>) =>
    change((purchases) => purchases.map((purchase) => (purchase.id === id ? { ...purchase, ...changes } : purchase))),
  remove: (id: string) => change((purchases) => without(purchases, id)),
};
