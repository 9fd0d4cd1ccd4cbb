import { fields, type Part } from "../../server/service";
import type { Fields } from "../../../data/store/fields";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

/** What readers ordered at the merch store, and where it goes. */
export const createPurchases = () => ({
  orders: [] as Fields[],
  /** What buyers told about themselves after a payment. */
  details: [] as Fields[],
});

function open(world: World) {
  return forReaders(world, true, {
    "POST /api/shopify/orders/": ({ body }, { email }) => {
      const { line_items: items } = fields(fields(body).order);
      if (!Array.isArray(items) || !items.length) throw new Refusal("An order needs something in it");
      const order = { id: 880_001 + world.purchases.orders.length, email, line_items: items };
      world.purchases.orders.push(order);
      return { data: order, message: "Ordered" };
    },
  });
}

/** Readers' addresses, and their orders at the merch store. */
export const shop: Part = { open };
