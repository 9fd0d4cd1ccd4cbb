import type { Price } from "./platformOrders";

/** State of the checkout on the payment screen. */
export type CheckoutState =
  | { step: "closed"; price?: undefined }
  /** Checking earlier payments, then fetching the price. */
  | { step: "fetchingPrice"; price?: undefined }
  | { step: "priceFailed"; message: string; price?: undefined }
  /** The user already has a recurring subscription. */
  | { step: "alreadySubscribed"; price?: undefined }
  /**
   * The payment has arrived, but the subscription platform has rejected the order. Support has to resolve this before
   * another payment.
   */
  | { step: "refused"; paymentId: string; message: string; price?: undefined }
  /** This build has no gateway for the provider. */
  | { step: "unavailable"; price?: undefined }
  | {
      step: "ready";
      price: Price;
      message?: string;
      /** The user may have just paid, but the payment hasn't arrived. */
      isPaymentExpected?: boolean;
    }
  /** The gateway's page is open. */
  | { step: "paying"; price: Price }
  /** Requesting the subscription. The subscription platform then checks whether the payment has arrived. */
  | { step: "ordering"; price: Price }
  /** The user may have paid, but the subscription platform hasn't confirmed whether the payment has arrived. */
  | { step: "unconfirmed"; price?: Price; paymentId: string; message: string };
