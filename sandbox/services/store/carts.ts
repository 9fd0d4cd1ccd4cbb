/*
 * Keeps shopping carts in memory and resolves the storefront's cart queries and mutations. The
 * mutations go through `changeCart`, which finds the cart, lets an updater edit its lines, drops
 * the lines left without a quantity and returns the cart with errors and warnings. `setQuantity`
 * applies the stock limit for both adding and updating. Prices aren't stored in a cart: `findCart`
 * looks them up whenever it builds a response.
 */
import { randomUUID } from "node:crypto";

import { findVariant } from "../../content/shop/products";
import { createCatalogueResolvers, toGlobalId, toMoney, parseGlobalId } from "./catalogue";

interface CartLine {
  id: string;
  variantId: number;
  /**
   * Zero or less marks a line for removal, which `changeCart` carries out after the update.
   */
  quantity: number;
}

interface CartArguments {
  cartId: string;
}
/** Input type of the real storefront API, in which `address` wraps the delivery address. */
interface AddressInput {
  address: { deliveryAddress?: Readonly<Record<string, string | null>> };
}

/** Indian postal code ("pincode") to which the shop doesn't deliver, so that tests can get this error. */
const UNDELIVERABLE_PINCODE = "799999";

const createCartError = (code: string, message: string) => ({ code, message, field: null });
const cartNotFoundError = createCartError("INVALID", "The specified cart does not exist.");

/** GraphQL resolvers for shopping carts. Errors and warnings are those of the real storefront API. */
export function createCartResolvers(getShopUrl: () => string) {
  // Carts last as long as these resolvers do; a second call of `createCartResolvers` starts with
  // none.
  const linesByCart = new Map<string, CartLine[]>();
  const { variant } = createCatalogueResolvers(getShopUrl);

  function findCart(id: string) {
    const lines = linesByCart.get(id);
    if (!lines) return null;
    // Two items at 399 rupees and one at 899 give 1697. A variant that the shop doesn't have adds
    // nothing.
    const totalRupees = lines.reduce(
      (sum, { variantId, quantity }) => sum + quantity * (findVariant(variantId)?.variant.price ?? 0),
      0,
    );
    return {
      id,
      checkoutUrl: `${getShopUrl()}/cart/${id.split("/").at(-1)}`,
      cost: { subtotalAmount: toMoney(totalRupees), totalAmount: toMoney(totalRupees) },
      // The lines and their merchandise are functions, so GraphQL resolves them when a query asks
      // for them.
      lines: () => ({
        nodes: lines.map((line) => ({ __typename: "CartLine", ...line, merchandise: () => variant(line.variantId) })),
      }),
    };
  }

  /** Changes the lines of a cart, and returns the errors and warnings for the response. */
  type CartLinesUpdater = (lines: CartLine[]) => { errors?: object[]; warnings?: object[] } | void;
  function changeCart(id: string, updateLines: CartLinesUpdater) {
    const lines = linesByCart.get(id);
    if (!lines) return { cart: null, userErrors: [cartNotFoundError], warnings: [] };
    const { errors = [], warnings = [] } = updateLines(lines) ?? {};
    // Replaces the list with a filtered copy, so a reference to the old list goes stale. This has
    // to happen before `findCart`, or removed lines would still appear in the response.
    linesByCart.set(
      id,
      lines.filter(({ quantity }) => quantity > 0),
    );
    return { cart: findCart(id), userErrors: errors, warnings };
  }

  /** Sets the quantity of a cart line. If the shop has fewer items in stock, sets that number and returns a warning. */
  function setQuantity(line: CartLine, quantity: number) {
    // A variant without a stock figure counts as unlimited.
    const { stock = Infinity } = findVariant(line.variantId)?.variant ?? {};
    // With 3 in stock, a request for 5 sets 3 and gives a warning. With none in stock the quantity
    // becomes 0, so `changeCart` drops the line and the warning is what remains.
    line.quantity = Math.min(quantity, stock);
    if (quantity <= stock) return { warnings: [] };
    const code = stock ? "MERCHANDISE_NOT_ENOUGH_STOCK" : "MERCHANDISE_OUT_OF_STOCK";
    const message = stock
      ? `Only ${stock} items were added to your cart due to availability.`
      : "This item is sold out.";
    return { warnings: [{ code, message, target: line.id }] };
  }

  // Takes the items first and returns an updater for `changeCart`, so that creating a cart and
  // adding to one share this code. Known items are added even if others in the same request are
  // unknown.
  const addLines = (items: readonly { merchandiseId: string; quantity?: number }[]) => (cartLines: CartLine[]) => {
    /** The warnings for each item, or null if the shop has no such item. */
    const warningsByItem = items.map(({ merchandiseId, quantity = 1 }) => {
      const variantId = parseGlobalId(merchandiseId);
      if (!findVariant(variantId)) return null;
      let line = cartLines.find((cartLine) => cartLine.variantId === variantId);
      // A new line starts at 0 so that the addition below works for old and new lines alike.
      // Asking for the same variant twice gives one line with the combined quantity.
      if (!line) cartLines.push((line = { id: toGlobalId("CartLine", randomUUID()), variantId, quantity: 0 }));
      return setQuantity(line, line.quantity + quantity).warnings;
    });
    // Gives a single error, however many items are unknown.
    const hasUnknownItem = warningsByItem.includes(null);
    return {
      errors: hasUnknownItem ? [createCartError("INVALID", "The merchandise with that id does not exist.")] : [],
      warnings: warningsByItem.flatMap((warning) => warning ?? []),
    };
  };

  return {
    cart: ({ id }: { id: string }) => findCart(id),
    cartCreate({ input }: { input?: { lines?: Parameters<typeof addLines>[0] } }) {
      const id = `${toGlobalId("Cart", randomUUID())}`;
      // The empty cart must be stored first, because `changeCart` refuses an id that it doesn't
      // know.
      linesByCart.set(id, []);
      return changeCart(id, addLines(input?.lines ?? []));
    },
    cartLinesAdd: ({ cartId, lines }: CartArguments & { lines: Parameters<typeof addLines>[0] }) =>
      changeCart(cartId, addLines(lines)),
    cartLinesUpdate: ({
      cartId,
      lines: requestedLines,
    }: CartArguments & { lines: { id: string; quantity: number }[] }) =>
      changeCart(cartId, (cartLines) => {
        // The quantity replaces the old one, unlike in `cartLinesAdd`, where it is added. A
        // quantity of 0 removes the line.
        const results = requestedLines.map(({ id, quantity }) => {
          const line = cartLines.find((cartLine) => cartLine.id === id);
          return line ? setQuantity(line, quantity) : null;
        });
        const hasUnknownItem = results.includes(null);
        return {
          errors: hasUnknownItem
            ? [createCartError("INVALID_MERCHANDISE_LINE", "The merchandise line does not exist.")]
            : [],
          warnings: results.flatMap((result) => result?.warnings ?? []),
        };
      }),
    cartLinesRemove: ({ cartId, lineIds }: CartArguments & { lineIds: string[] }) =>
      changeCart(cartId, (cartLines) => {
        // Ids that match no line are ignored without an error.
        for (const line of cartLines) if (lineIds.includes(line.id)) line.quantity = 0;
      }),
    cartDeliveryAddressesReplace: ({ cartId, addresses }: CartArguments & { addresses: AddressInput[] }) =>
      changeCart(cartId, () => {
        // Checks the first address and stores none, so the cart stays as it was. Without an
        // address both checks pass.
        const { zip, phone } = addresses[0]?.address.deliveryAddress ?? {};
        if (zip === UNDELIVERABLE_PINCODE)
          return { errors: [createCartError("ZIP_CODE_NOT_SUPPORTED", `We can’t deliver to the pincode ${zip}.`)] };
        // Requires a plus sign and 11 to 14 digits, so a ten-digit number without a country code
        // fails. A missing phone number is accepted.
        if (phone && !/^\+\d{11,14}$/.test(phone))
          return { errors: [createCartError("ADDRESS_FIELD_DOES_NOT_MATCH_EXPECTED_PATTERN", "Phone is invalid")] };
      }),
  };
}
