import type { Price } from "./platformOrders";

/** Where the purchase stands that the reader is making. */
export type CheckoutState =
  | { at: "closed"; price?: undefined }
  /** The price is asked for, and before it whether an earlier payment has arrived. */
  | { at: "asking"; price?: undefined }
  /** There is no price. */
  | { at: "stuck"; message: string; price?: undefined }
  /** The reader has such a subscription, which renews by itself. */
  | { at: "held"; price?: undefined }
  /** Paid, and nothing given for it: somebody has to look into it before anything else is paid here. */
  | { at: "refused"; payment: string; message: string; price?: undefined }
  /** No gateway here. */
  | { at: "unavailable"; price?: undefined }
  | {
      at: "ready";
      price: Price;
      message?: string;
      /** The reader may have paid a moment ago, but nothing has arrived. */
      isAwaited?: boolean;
    }
  /** The gateway's page is open. */
  | { at: "paying"; price: Price }
  | { at: "ordering"; price: Price }
  /** The reader has paid, or may have, now or earlier. Only the platform can tell. */
  | { at: "unanswered"; price?: Price; payment: string; message: string };
