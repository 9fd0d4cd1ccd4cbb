import { changeDashboard, getDashboard } from "../../../data/store/tree";
import { fakeServices } from "../../../data/testing/fakeServices";
import { askStoreOrder } from "./order";

const services = fakeServices();

test.each([
  ["that the store has thrown away makes room for a new one", 404, "open", false],
  ["that can't be asked about keeps its place", 503, "unknown", true],
])("an order %s", async (_, status, state, isKept) => {
  const { checkout } = getDashboard();
  changeDashboard((dashboard) => ({ ...dashboard, openOrder: { id: 7, cart: checkout, invoice: "", asked: "" } }));
  const asked = askStoreOrder();
  await (await services.last()).fail({ response: { status } });
  expect(await asked).toBe(state);
  expect(Boolean(getDashboard().openOrder)).toBe(isKept);
});
