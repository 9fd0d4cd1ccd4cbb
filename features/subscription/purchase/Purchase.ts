import type { PlanKind, UserSubscription } from "../../../data/records/subscription";
import type { PaymentProvider } from "../../../platform/vendors/payments";

/** A form filled in for somebody else. */
export interface GiftDetails {
  senderName: string;
  recipentName: string;
  email: string;
  messageText: string;
}

/** What a reader asks for. A student's id and a gift's recipient belong to it. */
export interface PurchaseRequest {
  kind: PlanKind;
  planId: number;
  provider: PaymentProvider;
  campaignId?: number;
  gift?: GiftDetails;
  studentId?: string;
}

/** A payment that was asked for, and how far it has come. The device keeps it until its reader has everything. */
export interface Purchase extends PurchaseRequest {
  /** Of the payment: gateway and platform know it by this. */
  id: string;
  /** Who pays. */
  reader: string;
  startedAt: number;
  /** When the gateway last opened for it: money may have moved since. */
  openedAt?: number;
  /** The reader has left the gateway without paying, as it says. */
  isCancelled?: boolean;
  /** The gateway's receipt. With it the payment has been made, whoever doesn't know of it yet. */
  reference?: string;
  /** What the platform has given for it. */
  subscription?: UserSubscription;
  /** The gift's letter has gone out, the student's id is known. */
  isFollowedUp?: boolean;
  /** The reader has seen the thanks, and filled in or skipped what came with them. */
  isThanked?: boolean;
}

const toComparableText = ({ kind, planId, provider, campaignId, gift, studentId }: PurchaseRequest) =>
  JSON.stringify([kind, planId, provider, campaignId, gift && Object.entries(gift).sort(), studentId]);

export const isSamePurchase = (one: PurchaseRequest, other: PurchaseRequest) =>
  toComparableText(one) === toComparableText(other);

/** Payments can arrive late. After so long none does. */
const DAY = 86_400_000;

export const canPaymentArrive = ({ startedAt, openedAt = startedAt }: Purchase) => Date.now() - openedAt < DAY;

/** Money is on its way for so many milliseconds at most while its reader waits for it. */
export const PAYMENT_WAIT_MS = 600_000;

export const isPaymentExpected = ({ openedAt = 0, isCancelled = false }: Purchase) =>
  !isCancelled && Date.now() - openedAt < PAYMENT_WAIT_MS;
