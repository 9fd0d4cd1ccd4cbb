import type { Part } from "../../server/service";

/** The letter that announces a gifted subscription, and why readers cancel theirs. */
export const subscriptions: Part = { open: () => ({}) };
