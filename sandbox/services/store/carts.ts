import { randomUUID } from "node:crypto";

import { variantWith } from "../../content/shop/goods";
import { catalogue, globalId, money, numberIn } from "./catalogue";

interface Line {
  id: string;
  variantId: number;
  quantity: number;
}

interface Asked {
  cartId: string;
}
interface AddressInput {
  address: { deliveryAddress?: Readonly<Record<string, string | null>> };
}

/** Nothing is delivered there. */
export const REFUSED_PINCODE = "799999";

const refusal = (code: string, message: string) => ({ code, message, field: null });
const noSuchCart = refusal("INVALID", "The specified cart does not exist.");

/** Readers' carts, as the platform keeps and guards them. */
export function carts(origin: () => string) {
  const held = new Map<string, Line[]>();
  const { variant } = catalogue(origin);

  function cartOf(id: string) {
    const lines = held.get(id);
    if (!lines) return null;
    const total = lines.reduce(
      (sum, { variantId, quantity }) => sum + quantity * (variantWith(variantId)?.variant.price ?? 0),
      0,
    );
    return {
      id,
      checkoutUrl: `${origin()}/cart/${id.split("/").at(-1)}`,
      cost: { subtotalAmount: money(total), totalAmount: money(total) },
      lines: () => ({
        nodes: lines.map((line) => ({ __typename: "CartLine", ...line, merchandise: () => variant(line.variantId) })),
      }),
    };
  }

  type Change = (lines: Line[]) => { errors?: object[]; warnings?: object[] } | void;
  function changed(id: string, change: Change) {
    const lines = held.get(id);
    if (!lines) return { cart: null, userErrors: [noSuchCart], warnings: [] };
    const { errors = [], warnings = [] } = change(lines) ?? {};
    held.set(
      id,
      lines.filter(({ quantity }) => quantity > 0),
    );
    return { cart: cartOf(id), userErrors: errors, warnings };
  }

  /** As many as there are. */
  function put(line: Line, quantity: number) {
    const { left = Infinity } = variantWith(line.variantId)?.variant ?? {};
    line.quantity = Math.min(quantity, left);
    if (quantity <= left) return { warnings: [] };
    const code = left ? "MERCHANDISE_NOT_ENOUGH_STOCK" : "MERCHANDISE_OUT_OF_STOCK";
    const message = left ? `Only ${left} items were added to your cart due to availability.` : "This item is sold out.";
    return { warnings: [{ code, message, target: line.id }] };
  }

  const add = (added: readonly { merchandiseId: string; quantity?: number }[]) => (lines: Line[]) => {
    const warnings = added.map(({ merchandiseId, quantity = 1 }) => {
      const variantId = numberIn(merchandiseId);
      if (!variantWith(variantId)) return null;
      let line = lines.find((each) => each.variantId === variantId);
      if (!line) lines.push((line = { id: globalId("CartLine", randomUUID()), variantId, quantity: 0 }));
      return put(line, line.quantity + quantity).warnings;
    });
    const missing = warnings.includes(null);
    return {
      errors: missing ? [refusal("INVALID", "The merchandise with that id does not exist.")] : [],
      warnings: warnings.flatMap((each) => each ?? []),
    };
  };

  return {
    cart: ({ id }: { id: string }) => cartOf(id),
    cartCreate({ input }: { input?: { lines?: Parameters<typeof add>[0] } }) {
      const id = `${globalId("Cart", randomUUID())}`;
      held.set(id, []);
      return changed(id, add(input?.lines ?? []));
    },
    cartLinesAdd: ({ cartId, lines }: Asked & { lines: Parameters<typeof add>[0] }) => changed(cartId, add(lines)),
    cartLinesUpdate: ({ cartId, lines: wanted }: Asked & { lines: { id: string; quantity: number }[] }) =>
      changed(cartId, (lines) => {
        const results = wanted.map(({ id, quantity }) => {
          const line = lines.find((each) => each.id === id);
          return line ? put(line, quantity) : null;
        });
        const missing = results.includes(null);
        return {
          errors: missing ? [refusal("INVALID_MERCHANDISE_LINE", "The merchandise line does not exist.")] : [],
          warnings: results.flatMap((each) => each?.warnings ?? []),
        };
      }),
    cartLinesRemove: ({ cartId, lineIds }: Asked & { lineIds: string[] }) =>
      changed(cartId, (lines) => {
        for (const line of lines) if (lineIds.includes(line.id)) line.quantity = 0;
      }),
    cartDeliveryAddressesReplace: ({ cartId, addresses }: Asked & { addresses: AddressInput[] }) =>
      changed(cartId, () => {
        const { zip, phone } = addresses[0]?.address.deliveryAddress ?? {};
        if (zip === REFUSED_PINCODE)
          return { errors: [refusal("ZIP_CODE_NOT_SUPPORTED", `We can’t deliver to the pincode ${zip}.`)] };
        if (phone && !/^\+\d{11,14}$/.test(phone))
          return { errors: [refusal("ADDRESS_FIELD_DOES_NOT_MATCH_EXPECTED_PATTERN", "Phone is invalid")] };
      }),
  };
}
