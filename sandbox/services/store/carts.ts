import { randomUUID } from "node:crypto";

import { findVariant } from "../../content/shop/goods";
import { catalogue, globalId, money, parseGlobalId } from "./catalogue";

interface Line {
  id: string;
  variantId: number;
  quantity: number;
}

interface CartArguments {
  cartId: string;
}
interface AddressInput {
  address: { deliveryAddress?: Readonly<Record<string, string | null>> };
}

/** Nothing is delivered there. */
export const REFUSED_PINCODE = "799999";

const createCartError = (code: string, message: string) => ({ code, message, field: null });
const noSuchCart = createCartError("INVALID", "The specified cart does not exist.");

/** Readers' carts, as the platform keeps and guards them. */
export function carts(origin: () => string) {
  const linesByCart = new Map<string, Line[]>();
  const { variant } = catalogue(origin);

  function findCart(id: string) {
    const lines = linesByCart.get(id);
    if (!lines) return null;
    const total = lines.reduce(
      (sum, { variantId, quantity }) => sum + quantity * (findVariant(variantId)?.variant.price ?? 0),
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
  function changeCart(id: string, change: Change) {
    const lines = linesByCart.get(id);
    if (!lines) return { cart: null, userErrors: [noSuchCart], warnings: [] };
    const { errors = [], warnings = [] } = change(lines) ?? {};
    linesByCart.set(
      id,
      lines.filter(({ quantity }) => quantity > 0),
    );
    return { cart: findCart(id), userErrors: errors, warnings };
  }

  /** As many as there are. */
  function setQuantity(line: Line, quantity: number) {
    const { left = Infinity } = findVariant(line.variantId)?.variant ?? {};
    line.quantity = Math.min(quantity, left);
    if (quantity <= left) return { warnings: [] };
    const code = left ? "MERCHANDISE_NOT_ENOUGH_STOCK" : "MERCHANDISE_OUT_OF_STOCK";
    const message = left ? `Only ${left} items were added to your cart due to availability.` : "This item is sold out.";
    return { warnings: [{ code, message, target: line.id }] };
  }

  const add = (added: readonly { merchandiseId: string; quantity?: number }[]) => (lines: Line[]) => {
    const warnings = added.map(({ merchandiseId, quantity = 1 }) => {
      const variantId = parseGlobalId(merchandiseId);
      if (!findVariant(variantId)) return null;
      let line = lines.find((each) => each.variantId === variantId);
      if (!line) lines.push((line = { id: globalId("CartLine", randomUUID()), variantId, quantity: 0 }));
      return setQuantity(line, line.quantity + quantity).warnings;
    });
    const missing = warnings.includes(null);
    return {
      errors: missing ? [createCartError("INVALID", "The merchandise with that id does not exist.")] : [],
      warnings: warnings.flatMap((each) => each ?? []),
    };
  };

  return {
    cart: ({ id }: { id: string }) => findCart(id),
    cartCreate({ input }: { input?: { lines?: Parameters<typeof add>[0] } }) {
      const id = `${globalId("Cart", randomUUID())}`;
      linesByCart.set(id, []);
      return changeCart(id, add(input?.lines ?? []));
    },
    cartLinesAdd: ({ cartId, lines }: CartArguments & { lines: Parameters<typeof add>[0] }) =>
      changeCart(cartId, add(lines)),
    cartLinesUpdate: ({ cartId, lines: wanted }: CartArguments & { lines: { id: string; quantity: number }[] }) =>
      changeCart(cartId, (lines) => {
        const results = wanted.map(({ id, quantity }) => {
          const line = lines.find((each) => each.id === id);
          return line ? setQuantity(line, quantity) : null;
        });
        const missing = results.includes(null);
        return {
          errors: missing ? [createCartError("INVALID_MERCHANDISE_LINE", "The merchandise line does not exist.")] : [],
          warnings: results.flatMap((each) => each?.warnings ?? []),
        };
      }),
    cartLinesRemove: ({ cartId, lineIds }: CartArguments & { lineIds: string[] }) =>
      changeCart(cartId, (lines) => {
        for (const line of lines) if (lineIds.includes(line.id)) line.quantity = 0;
      }),
    cartDeliveryAddressesReplace: ({ cartId, addresses }: CartArguments & { addresses: AddressInput[] }) =>
      changeCart(cartId, () => {
        const { zip, phone } = addresses[0]?.address.deliveryAddress ?? {};
        if (zip === REFUSED_PINCODE)
          return { errors: [createCartError("ZIP_CODE_NOT_SUPPORTED", `We can’t deliver to the pincode ${zip}.`)] };
        if (phone && !/^\+\d{11,14}$/.test(phone))
          return { errors: [createCartError("ADDRESS_FIELD_DOES_NOT_MATCH_EXPECTED_PATTERN", "Phone is invalid")] };
      }),
  };
}
