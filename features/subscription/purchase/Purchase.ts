import type { PlanKind, UserSubscription } from "../../../data/records/subscription";
import type { PaymentProvider } from "../../../platform/vendors/payments";

/** Details from the gift form. */
export interface GiftDetails {
  senderName: string;
  /** Name of the person who receives the gift. */
  recipentName: string;
  /** Email address of the person who receives the gift. */
  email: string;
  messageText: string;
}

/** The user's selection: what to buy, and the payment provider. */
export interface PurchaseSelection {
  kind: PlanKind;
  planId: number;
  provider: PaymentProvider;
  campaignId?: number;
  gift?: GiftDetails;
  /** The user's own student ID, for a student subscription. */
  studentId?: string;
}

/** A payment and its progress. Saved on the device until it is completed. */
export interface Purchase extends PurchaseSelection {
  /** Payment ID. The payment gateway and the subscription platform use the same one. */
  id: string;
  /** User ID of the reader who pays. */
  reader: string;
  startedAt: number;
  /** Time at which the payment gateway was last opened. Since then, the user may have paid. */
  openedAt?: number;
  /** The gateway has reported that the user cancelled the payment. */
  isCancelled?: boolean;
  /** Reference that the payment gateway returns after a payment. Proves that the user has paid. */
  reference?: string;
  /** The subscription, once the subscription platform has created it. */
  subscription?: UserSubscription;
  /** The follow-up request has succeeded: the gift email has been sent, or the student ID has been saved. */
  isFollowedUp?: boolean;
  /** The user has seen the thank-you page, and has completed, skipped or left its form if there was one. */
  isThanked?: boolean;
}

const toComparableText = ({ kind, planId, provider, campaignId, gift, studentId }: PurchaseSelection) =>
  JSON.stringify([kind, planId, provider, campaignId, gift && Object.entries(gift).sort(), studentId]);

export const isSamePurchase = (one: PurchaseSelection, other: PurchaseSelection) =>
  toComparableText(one) === toComparableText(other);

/** Payments can arrive up to a day late. */
const MAX_PAYMENT_DELAY_MS = 86_400_000;

export const canPaymentArrive = ({ startedAt, openedAt = startedAt }: Purchase) =>
  Date.now() - openedAt < MAX_PAYMENT_DELAY_MS;

/** Time after opening the gateway during which the app polls for the payment, and warns the user not to pay twice. */
export const PAYMENT_WAIT_MS = 600_000;

/** Returns true if the user may have paid in the last few minutes, even if the payment hasn't arrived yet. */
export const isPossiblyPaid = ({ openedAt = 0, isCancelled = false }: Purchase) =>
  !isCancelled && Date.now() - openedAt < PAYMENT_WAIT_MS;
