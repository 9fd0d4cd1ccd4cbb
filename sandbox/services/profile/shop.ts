import type { Part } from "../../server/service";

/** What readers ordered at the merch store, and where it goes. */
export const createPurchases = () => ({});

/** Readers' addresses, and their orders at the merch store. */
export const shop: Part = { open: () => ({}) };
