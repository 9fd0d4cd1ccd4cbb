import { thirdPartyClient } from "../../../data/http/apiClient";
import type { StoreLineItem } from "../../../data/records/shop";
import { initialDashboard } from "../../../data/store/dashboard";
import { changeDashboard, getDashboard } from "../../../data/store/dashboardState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { addToCart, clearCart, refreshCart, updateQuantity } from "./cart";

const storefront = fakeServices(thirdPartyClient);
const asked = () => storefront.received.map(({ body }) => (body as { operationName: string }).operationName);

const money = { amount: "10.0", currencyCode: "INR" };
const cart = (id: string, lines: Record<string, number>) => ({
  id,
  checkoutUrl: "",
  cost: { subtotalAmount: money, totalAmount: money },
  lines: {
    nodes: Object.entries(lines).map(([variantId, quantity]) => ({
      id: `${id} ${variantId}`,
      quantity,
      merchandise: {
        id: variantId,
        title: "",
        availableForSale: true,
        price: money,
        image: null,
        selectedOptions: [],
        product: { title: variantId },
      },
    })),
  },
});
const answerLast = async (data: object) => {
  const request = await storefront.last();
  await request.respond({ data: JSON.stringify({ data }) });
  await storefront.settled();
};
const answerChange = (held: object | null, message?: string) =>
  answerLast({ answer: { cart: held, userErrors: message ? [{ message }] : [], warnings: [] } });

const lines = () =>
  Object.fromEntries(getDashboard().checkout.lineItems.map(({ variant, quantity }) => [variant.id, quantity]));

beforeEach(async () => {
  changeDashboard((dashboard) => ({ ...dashboard, ...initialDashboard }));
  storefront.received.length = 0;
  void refreshCart();
  void refreshCart();
  await answerChange(cart("one", { mug: 1 }));
  expect(asked()).toEqual(["CreateCart"]); // screens that open together share it
});

test("a cart that was fetched before a change doesn't put an older one back", async () => {
  void refreshCart();
  const before = await storefront.last();
  void updateQuantity({ lineItemId: "one mug", quantity: 2 });
  await answerChange(cart("one", { mug: 2 }));
  await before.respond({ data: JSON.stringify({ data: { cart: cart("one", { mug: 1 }) } }) });
  expect(lines()).toEqual({ mug: 2 });
});

test("a cart that the storefront has ended is made anew with what was in it, and the change goes on", async () => {
  void addToCart({ variantId: "bag", quantity: 1 });
  await answerChange(null, "The specified cart does not exist.");
  await answerLast({ cart: null });
  await answerChange(cart("two", { mug: 1 }));
  await answerChange(cart("two", { mug: 1, bag: 1 }));
  expect(asked().slice(1)).toEqual(["AddLines", "Cart", "CreateCart", "AddLines"]);
  expect(storefront.received[3]?.body).toMatchObject({ variables: { lines: [{ merchandiseId: "mug", quantity: 1 }] } });
  expect(lines()).toEqual({ mug: 1, bag: 1 });
});

test("what was added after the order stays when the order is paid", async () => {
  const ordered: readonly StoreLineItem[] = getDashboard().checkout.lineItems;
  void addToCart({ variantId: "mug", quantity: 2 });
  await answerChange(cart("one", { mug: 3 }));
  clearCart(ordered);
  expect(lines()).toEqual({ mug: 2 });
  void refreshCart();
  await answerChange(cart("two", { mug: 2 }));
  expect(asked().at(-1)).toBe("CreateCart");
});

test("what the last reader had on its way doesn't reach the next one's cart", async () => {
  void addToCart({ variantId: "bag", quantity: 1 });
  const onItsWay = await storefront.last();
  changeDashboard((dashboard) => ({ ...dashboard, ...initialDashboard }));
  await onItsWay.respond({
    data: JSON.stringify({ data: { answer: { cart: cart("one", { mug: 1, bag: 1 }), userErrors: [], warnings: [] } } }),
  });
  expect(lines()).toEqual({});
});
