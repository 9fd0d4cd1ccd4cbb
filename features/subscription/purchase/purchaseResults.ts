import { createGlobalState } from "../../../data/state/createGlobalState";
import type { Purchase } from "./Purchase";

/** A purchase that the platform has taken, until its reader has seen the thanks for it. */
export interface FinishedPurchase {
  purchase: Purchase;
  /** The gift's letter, or the student's id. */
  followUp: "running" | "failed" | "done";
  message?: string;
  /** The thanks have been opened. Whatever the reader opens over them, they don't come back. */
  isShown?: boolean;
  /** The reader has closed the thanks. */
  isClosed?: boolean;
}

/** The platform gives nothing for a payment that has arrived. */
export interface RefusedPurchase {
  purchase: Purchase;
  message: string;
}

/** What a reader has to hear of their purchases, wherever in the app they are. */
export const purchaseResults = {
  finished: createGlobalState<readonly FinishedPurchase[]>([]),
  refused: createGlobalState<readonly RefusedPurchase[]>([]),
};
