import { boughtSubscriptions } from "./boughtSubscriptions";

test("keeps all new purchases until the subscription platform lists them", () => {
  const getListedIds = (...platformIds: readonly number[]) =>
    boughtSubscriptions.addTo(platformIds.map((id) => ({ id }))).map(({ id }) => id);

  boughtSubscriptions.add({ id: 1 });
  boughtSubscriptions.add({ id: 2 });
  expect(getListedIds()).toEqual([1, 2]);
  expect(getListedIds(1)).toEqual([1, 2]);
  expect(getListedIds(1, 2)).toEqual([1, 2]);
  expect(getListedIds()).toEqual([]);
});
