import { createGlobalState } from "../../../data/state/createGlobalState";
import type { Purchase } from "./Purchase";

/**
 * A purchase whose subscription has been created. Kept in memory until the thank-you page has closed and the request
 * for the gift email or student ID has ended.
 */
export interface SuccessfulPurchase {
  purchase: Purchase;
  /** Status of the request that sends the gift email or saves the student ID. "done" if the purchase needs neither. */
  followUpStatus: "running" | "failed" | "done";
  /** Error message if the gift email couldn't be sent, or the student ID couldn't be saved. */
  message?: string;
  /** The thank-you page has been opened, and must not open again. */
  wasThankYouPageOpened?: boolean;
  /** The thank-you page has closed, or doesn't open because `purchase.isThanked` was saved before a restart or logout. */
  isThankYouPageClosed?: boolean;
}

/** A paid order that the subscription platform has rejected. */
export interface RefusedPurchase {
  purchase: Purchase;
  message: string;
}

/**
 * Successful and rejected purchases to show to the user. Global, because the result can arrive after the payment screen
 * has closed.
 */
export const purchaseResults = {
  successful: createGlobalState<readonly SuccessfulPurchase[]>([]),
  refused: createGlobalState<readonly RefusedPurchase[]>([]),
};
