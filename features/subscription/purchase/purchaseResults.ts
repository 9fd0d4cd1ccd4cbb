import { createGlobalState } from "../../../data/state/createGlobalState";
import type { Purchase } from "./Purchase";

/**
 * A completed order. Removed after its thank-you page has closed and the gift email or student ID request has ended.
 */
export interface FinishedPurchase {
  purchase: Purchase;
  /** State of the request that sends the gift email or saves the student ID. */
  followUp: "running" | "failed" | "done";
  message?: string;
  /** The thank-you page has been opened, and must not open again. */
  isShown?: boolean;
  /** The thank-you page has been closed. */
  isClosed?: boolean;
}

/** A paid order that the subscription platform has rejected. */
export interface RefusedPurchase {
  purchase: Purchase;
  message: string;
}

/**
 * Completed and rejected orders to show to the user. Global, because an order can finish after the payment screen has
 * closed.
 */
export const purchaseResults = {
  finished: createGlobalState<readonly FinishedPurchase[]>([]),
  refused: createGlobalState<readonly RefusedPurchase[]>([]),
};
