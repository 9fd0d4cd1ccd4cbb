import { createGlobalState } from "../../../data/state/createGlobalState";
import type { Purchase } from "./Purchase";

/** A purchase whose subscription has been created. Kept in memory for the thank-you page. */
export interface FinishedPurchase {
  purchase: Purchase;
  /** Status of the request that sends the gift email or saves the student ID. "done" if the purchase needs neither. */
  followUpStatus: "running" | "failed" | "done";
  /** Error message if that request has failed. */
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
