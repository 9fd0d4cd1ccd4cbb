import type { Price } from "./subscriptionOrders";

/** State of the checkout on the payment screen. `status` says what is happening, or why the user can't pay. */
export type CheckoutState =
  | { status: "closed"; price?: undefined }
  /** Checking whether earlier payments have arrived, then fetching the price. */
  | { status: "fetchingPrice"; price?: undefined }
  | { status: "priceFailed"; message: string; price?: undefined }
  /** The user already has a recurring subscription. */
  | { status: "alreadySubscribed"; price?: undefined }
  /**
   * The payment has arrived, but the subscription platform has rejected the order. Support has to resolve this before
   * another payment.
   */
  | { status: "refused"; paymentId: string; message: string; price?: undefined }
  /** The plan has no payment provider, or this build has no settings for the selected one. */
  | { status: "unavailable"; price?: undefined }
  | {
      status: "ready";
      price: Price;
      message?: string;
      /** The user may have just paid, but the payment hasn't arrived yet. The screen warns them not to pay twice. */
      isPossiblyPaid?: boolean;
    }
  /** The payment provider's page is open. */
  | { status: "paying"; price: Price }
  /** Waiting for the subscription platform, which checks the payment and then creates the subscription. */
  | { status: "ordering"; price: Price }
  /** The user may have paid, but the subscription platform hasn't confirmed whether the payment has arrived. */
  | { status: "unconfirmed"; price?: Price; paymentId: string; message: string };
