import type { OpenOrder } from "../../../data/records/shop";
import { changeDashboard, getDashboard } from "../../../data/store/dashboardState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { checkOpenOrders } from "./openOrders";

const services = fakeServices();
const variant = { id: "mug", title: "", available: true, price: { amount: "499.0" }, selectedOptions: [] };
const lines = (quantity: number) => [{ id: "1", title: "Mug", quantity, variant }];

/** Checks several orders, and responds to each with an HTTP status or an order status. */
async function checkOrders(...answers: readonly (number | string)[]) {
  const openOrders: readonly OpenOrder[] = answers.map((_, id) => ({
    id,
    cart: { lineItems: lines(id + 1) },
    fingerprint: "",
  }));
  changeDashboard((dashboard) => ({ ...dashboard, openOrders, checkout: { lineItems: lines(3) } }));
  const state = checkOpenOrders();
  await services.flushPromises();
  for (const [id, answer] of answers.entries()) {
    const request = services.received.find(({ url }) => url.endsWith(`/${id}/`));
    if (typeof answer === "number") await request?.fail({ response: { status: answer } });
    else await request?.respond({ data: { code: 900, data: { status: answer } } });
  }
  const { openOrders: open, checkout } = getDashboard();
  return [await state, open.map(({ id }) => id), checkout.lineItems[0]?.quantity];
}

test.each([
  ["deleted by the store allows a new one", [404, "open"], ["open", [1], 3]],
  ["whose status is unknown stays open", [503, "open"], ["unknown", [0, 1], 3]],
  ["that is paid removes its items from the cart, and all other open orders", ["completed", "open"], ["paid", [], 2]],
])("an order %s", async (_, answers, outcome) => {
  expect(await checkOrders(...answers)).toEqual(outcome);
});
