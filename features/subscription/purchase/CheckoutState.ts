import type { Price } from "./platformOrders";

/** Where the purchase stands that the reader is making. */
export type CheckoutState =
  | { step: "closed"; price?: undefined }
  /** The price is asked for, and before it whether an earlier payment has arrived. */
  | { step: "fetchingPrice"; price?: undefined }
  /** There is no price. */
  | { step: "priceFailed"; message: string; price?: undefined }
  /** The reader has such a subscription, which renews by itself. */
  | { step: "alreadySubscribed"; price?: undefined }
  /** Paid, and nothing given for it: somebody has to look into it before anything else is paid here. */
  | { step: "refused"; payment: string; message: string; price?: undefined }
  /** No gateway here. */
  | { step: "unavailable"; price?: undefined }
  | {
      step: "ready";
      price: Price;
      message?: string;
      /** The reader may have paid a moment ago, but nothing has arrived. */
      isPaymentExpected?: boolean;
    }
  /** The gateway's page is open. */
  | { step: "paying"; price: Price }
  | { step: "ordering"; price: Price }
  /** The reader has paid, or may have, now or earlier. Only the platform can tell. */
  | { step: "unconfirmed"; price?: Price; payment: string; message: string };
