import type { Service } from "../server/service";

/** The merch store: its goods, carts and invoices. */
export const store: Service = {
  name: "store",
  settings: (origin) => ({
    SHOPIFY_DOMAIN: origin,
    SHOPIFY_ACCESS_TOKEN: "sample-storefront-token",
  }),
  open: () => ({}),
};
