import { deviceStorage } from "../../../data/storage/deviceStorage";
import { isFields } from "../../../data/store/fields";
import { oneByOne } from "../../../data/utilities/oneByOne";
import type { Purchase } from "./Purchase";

const KEY = "purchases";

const isPurchase = (entry: unknown): entry is Purchase =>
  isFields(entry) && typeof entry.id === "string" && typeof entry.planId === "number";

async function read(): Promise<readonly Purchase[]> {
  try {
    const kept: unknown = JSON.parse((await deviceStorage.getItem(KEY)) ?? "[]");
    return Array.isArray(kept) ? kept.filter(isPurchase) : [];
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

/** So that no change undoes another. */
const inTurn = oneByOne();

const change = (changed: (kept: readonly Purchase[]) => readonly Purchase[]) =>
  inTurn(async () => {
    const kept = changed(await read());
    await (kept.length ? deviceStorage.setItem(KEY, JSON.stringify(kept)) : deviceStorage.removeItem(KEY));
  });

const without = (kept: readonly Purchase[], id: string) => kept.filter((other) => other.id !== id);

/** Purchases that have begun, on the device: no end of the app or of a session loses one. */
export const keptPurchases = {
  of: async (reader: string) => (await inTurn(read)).filter((purchase) => purchase.reader === reader),
  keep: (purchase: Purchase) => change((kept) => [...without(kept, purchase.id), purchase]),
  /** Of one that is over nothing is kept any more. */
  update: (id: string, changes: Partial<Purchase>) =>
    change((kept) => kept.map((purchase) => (purchase.id === id ? { ...purchase, ...changes } : purchase))),
  forget: (id: string) => change((kept) => without(kept, id)),
};
