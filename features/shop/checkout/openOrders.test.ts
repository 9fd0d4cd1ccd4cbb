import type { OpenOrder } from "../../../data/records/shop";
import { changeDashboard, getDashboard } from "../../../data/store/dashboardState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { checkOpenOrders } from "./openOrders";

const services = fakeServices();
const variant = { id: "mug", title: "", available: true, price: { amount: "499.0" }, selectedOptions: [] };
const lines = (quantity: number) => [{ id: "1", title: "Mug", quantity, variant }];

/** Both orders are asked about, and answered at once: by a status of the service, or with what became of the order. */
async function checkOrders(...answers: readonly (number | string)[]) {
  const openOrders: readonly OpenOrder[] = answers.map((_, id) => ({
    id,
    cart: { lineItems: lines(id + 1) },
    fingerprint: "",
  }));
  changeDashboard((dashboard) => ({ ...dashboard, openOrders, checkout: { lineItems: lines(3) } }));
  const state = checkOpenOrders();
  await services.settled();
  for (const [id, answer] of answers.entries()) {
    const asked = services.received.find(({ url }) => url.endsWith(`/${id}/`));
    if (typeof answer === "number") await asked?.fail({ response: { status: answer } });
    else await asked?.respond({ data: { code: 900, data: { status: answer } } });
  }
  const { openOrders: open, checkout } = getDashboard();
  return [await state, open.map(({ id }) => id), checkout.lineItems[0]?.quantity];
}

test.each([
  ["thrown away by the store makes room for another one", [404, "open"], ["open", [1], 3]],
  ["that can't be asked about keeps its place", [503, "open"], ["unknown", [0, 1], 3]],
  [
    "of the cart as it was is paid: none is left, and the rest stays in the cart",
    ["completed", "open"],
    ["paid", [], 2],
  ],
])("an order %s", async (_, answers, outcome) => {
  expect(await checkOrders(...answers)).toEqual(outcome);
});
