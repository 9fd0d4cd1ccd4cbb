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

/** Runs changes one after the other, so that none is lost. */
const enqueue = createSerialQueue();

const change = (update: (purchases: readonly Purchase[]) => readonly Purchase[]) =>
  enqueue(async () => {
    const purchases = update(await read());
    await (purchases.length ? deviceStorage.setItem(KEY, JSON.stringify(purchases)) : deviceStorage.removeItem(KEY));
  });

const without = (purchases: readonly Purchase[], id: string) => purchases.filter((other) => other.id !== id);

/** Unfinished purchases, saved on the device, so that they survive a restart or a logout. */
export const savedPurchases = {
  loadFor: async (userId: string) => (await enqueue(read)).filter((purchase) => purchase.reader === userId),
  save: (purchase: Purchase) => change((purchases) => [...without(purchases, purchase.id), purchase]),
  /** Does nothing if the purchase has been removed. */
  update: (id: string, changes: Partial<Purchase>) =>
    change((purchases) => purchases.map((purchase) => (purchase.id === id ? { ...purchase, ...changes } : purchase))),
  remove: (id: string) => change((purchases) => without(purchases, id)),
};
