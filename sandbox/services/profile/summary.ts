import type { Part } from "../../server/service";

/** How much a reader has read and heard. */
export const summary: Part = { open: () => ({}) };
