/*
 * Keeps the shop's orders, draft orders and delivery addresses in memory, and answers the app's
 * requests for them. `Purchases` owns the lists and `createRoutes` reaches it through `state`, so
 * a change made by one request is seen by the next. Goods to be paid for go through `addDraft`,
 * which looks up the prices, and the app gets an invoice URL built from the draft's token.
 * Merchandise that comes with a subscription skips that step and becomes an order through
 * `addOrder`. The address routes edit the live list that `getAddresses` returns.
 */
import { randomUUID } from "node:crypto";

import type { PlainObject } from "../../../data/store/plainObject";
import { content } from "../../content";
import { createSampleAddresses, type Address } from "../../content/shop/addresses";
import { findVariant } from "../../content/shop/products";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, paginate, ApiError } from "./profileRoutes";

interface OrderItem {
  title: string;
  quantity: number;
  /** In rupees, per item. */
  price: number;
}

/** An order whose status is "open" until the user pays on its invoice page. */
interface DraftOrder {
  id: number;
  /** Random part of the invoice's URL. */
  token: string;
  items: readonly OrderItem[];
  status: "open" | "completed";
}

interface Order {
  id: number;
  name: string;
  email: string;
  created_at: string;
  line_items: readonly unknown[];
  total_price: string;
  cancelled_at: string | null;
  fulfillment_status: "fulfilled" | "partial" | null;
  /** Random part of the URL of the order's page. */
  token: string;
}

const DAY_MS = 86_400_000;
/**
 * Three prints at 399 rupees each give 1197. An empty list gives 0.
 */
const getTotal = (items: readonly OrderItem[]) => items.reduce((sum, { price, quantity }) => sum + price * quantity, 0);

/** Purchases of subscriptions, orders in the shop, and delivery addresses. */
export class Purchases {
  /** Purchases of subscriptions, as reported by the app. */
  readonly subscriptionPurchases: PlainObject[] = [];
  /**
   * `addDraft` derives the next id from the length of this list, and `addOrder` does the same with
   * `orders`. Removing an entry from either would make ids repeat.
   */
  readonly drafts: DraftOrder[] = [];
  /** Sorted by date, newest order first. */
  readonly orders: Order[] = [];
  private readonly addresses = new Map<number, Address[]>();

  constructor() {
    const subscriber = content.testUsers.find(({ accountType }) => accountType === "subscriber");
    // Without a subscriber among the test users, nobody can own the samples, so the shop starts
    // empty.
    if (!subscriber) return;
    this.addresses.set(subscriber.memberId, createSampleAddresses());
    const addPastOrder = (
      daysAgo: number,
      titles: readonly string[],
      pricePerItem: number,
      overrides: Partial<Order> = {},
    ) =>
      this.addOrder(
        subscriber.email,
        titles.map((title) => ({ title, quantity: 1, price: pricePerItem })),
        {
          created_at: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
          ...overrides,
        },
      );
    // The samples are added oldest first, because `addOrder` puts each order at the front of the
    // list. They get the names #1001 to #1005.
    addPastOrder(801, ["Kesto Mug"], 349, { fulfillment_status: "fulfilled" });
    addPastOrder(410, ["Ask Again T-Shirt"], 699, { cancelled_at: new Date(Date.now() - 405 * DAY_MS).toISOString() });
    addPastOrder(395, ["Kesto Clean Hands Soap Set", "Kesto Tote Bag"], 0, { fulfillment_status: "fulfilled" }); // included in a subscription
    addPastOrder(12, ["Night Train Print", "Lighthouse Print", "Stepwell Print"], 399, {
      fulfillment_status: "partial",
    });
    addPastOrder(0, ["Velmoran Flask"], 899);
  }

  /**
   * Builds an order from defaults, then lets `overrides` replace them. The email is stored in
   * lower case because the route that lists orders compares it with the user's email in lower
   * case.
   */
  addOrder(email: string, items: readonly OrderItem[], overrides: Partial<Order> = {}) {
    // The first order gets the id 880001 and the name #1001, since 880001 - 879000 = 1001.
    const id = 880_001 + this.orders.length;
    const order: Order = {
      id,
      name: `#${id - 879_000}`,
      email: email.toLowerCase(),
      created_at: new Date().toISOString(),
      line_items: items,
      total_price: getTotal(items).toFixed(2),
      cancelled_at: null,
      fulfillment_status: null,
      token: randomUUID(),
      ...overrides,
    };
    this.orders.unshift(order);
    return order;
  }

  /** Creates a draft order with the shop's prices. Ignores the prices in the request. */
  addDraft(lines: readonly unknown[]) {
    const items = lines.map((line) => {
      const { variant_id: id, quantity } = toPlainObject(line);
      const match = findVariant(Number(id));
      // A quantity must be a whole number of at least 1, and text such as "2" is refused, although
      // the variant's id may arrive as text. One bad line throws before the draft exists, so no
      // partial draft is left behind.
      if (!match || !Number.isInteger(quantity) || Number(quantity) < 1)
        throw new ApiError("The store has no such goods");
      const { product, variant } = match;
      return { title: product.title, quantity: Number(quantity), price: variant.price };
    });
    const draft: DraftOrder = { id: 5_600_001 + this.drafts.length, token: randomUUID(), items, status: "open" };
    this.drafts.push(draft);
    return draft;
  }

  /** Returns the user's addresses. Callers can modify the list to add or remove addresses. */
  getAddresses(userId: number) {
    const list = this.addresses.get(userId) ?? [];
    // Stores a newly made list too; otherwise an address that a caller adds to it would be lost.
    this.addresses.set(userId, list);
    return list;
  }
}

const requiredAddressFields = [
  "first_name",
  "last_name",
  "mobile_number",
  "flat_no",
  "full_address",
  "city",
  "state",
  "pincode",
] as const;

function createRoutes(state: SandboxState) {
  const { purchases } = state;
  const findAddress = (userId: number, id = "") => {
    const address = purchases.getAddresses(userId).find((item) => item.id === Number(id));
    if (!address) throw new ApiError("There is no such address", 404);
    return address;
  };
  /** If the address is the default one, makes sure that the user has no other default address. */
  const unsetOtherDefaults = (userId: number, address: Address) => {
    // Compares objects, not ids, so `address` must be the very object in the user's list. An
    // address that isn't the default changes nothing, which can leave the user without a default.
    if (address.is_default)
      for (const otherAddress of purchases.getAddresses(userId))
        if (otherAddress !== address) otherAddress.is_default = false;
  };

  const addressRoutes = authenticatedRoutes(state, false, {
    "GET /api/address": ({ query }, { id }) => ({ data: paginate(purchases.getAddresses(id), query) }),

    "POST /api/address": ({ body }, { id }) => {
      const payload = toPlainObject(body);
      const missingFields = requiredAddressFields.filter((name) => !toText(payload[name]));
      if (missingFields.length) throw new ApiError(`Missing: ${missingFields.join(", ")}`);
      // The spread comes first so that the new id and a strict boolean replace whatever the
      // request sent for them. An `is_default` of "true" or 1 counts as false.
      const address = { ...payload, id: Date.now(), is_default: payload.is_default === true } as unknown as Address;
      purchases.getAddresses(id).unshift(address);
      unsetOtherDefaults(id, address);
      return { data: address, message: "Saved" };
    },

    "PUT /api/address/:address/": ({ params, body }, { id }) => {
      const address = findAddress(id, params.address);
      // Changes the stored object in place. The id comes last so that the request can't change it.
      Object.assign(address, toPlainObject(body), { id: address.id });
      unsetOtherDefaults(id, address);
      return { data: address, message: "Saved" };
    },

    "DELETE /api/address/:address/": ({ params }, { id }) => {
      const list = purchases.getAddresses(id);
      // `findAddress` throws before `splice` runs if there is no such address, so `indexOf` can't
      // return -1, which would remove the last address.
      const [removedAddress] = list.splice(list.indexOf(findAddress(id, params.address)), 1);
      return { data: removedAddress, message: "Removed" };
    },
  });

  const orderRoutes = authenticatedRoutes(state, true, {
    "GET /api/shopify/orders": (_, { email }) => ({
      data: purchases.orders
        .filter((order) => order.email === email.toLowerCase())
        .map(({ token, ...order }) => ({
          ...order,
          order_status_url: `${state.settings.SHOPIFY_DOMAIN}/orders/${token}`,
        })),
    }),

    /** Orders merchandise that is included in a subscription. */
    "POST /api/shopify/orders/": ({ body }, { email }) => {
      const { line_items: items } = toPlainObject(toPlainObject(body).order);
      if (!Array.isArray(items) || !items.length) throw new ApiError("An order needs something in it");
      // Passes no priced items, so the total is "0.00", and stores the requested items as they
      // came through the override.
      return { data: purchases.addOrder(email, [], { line_items: items }), message: "Ordered" };
    },

    "POST /api/shopify/orders/draft/": ({ body }) => {
      const { line_items: items } = toPlainObject(toPlainObject(body).order);
      if (!Array.isArray(items) || !items.length) throw new ApiError("An order needs something in it");
      const { id, token } = purchases.addDraft(items);
      return { data: { draft_order: { id, invoice_url: `${state.settings.SHOPIFY_DOMAIN}/invoices/${token}` } } };
    },

    "GET /api/shopify/draft_order/:id/": ({ params }) => {
      const draft = purchases.drafts.find(({ id }) => id === Number(params.id));
      if (!draft) throw new ApiError("There is no such order", 404);
      return { data: { status: draft.status } };
    },
  });

  return { ...addressRoutes, ...orderRoutes };
}

/** Delivery addresses, and orders in the shop. */
export const shopModule: ServiceModule = { createRoutes };
