import { act } from "@testing-library/react-native";

import { fakeServices } from "../../data/testing/fakeServices";
import { createResponder, renderScreens } from "../../data/testing/renderScreens";
import { useStoriesByAdvancedSearchHooks } from "./useStoriesByAdvancedSearchHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const respondToLast = createResponder(services);

test("appends pages, and replaces them after a refresh", async () => {
  const list = renderScreens(useStoriesByAdvancedSearchHooks, { type: "tag", tagSlug: "water" });
  const createPage = (...ids: string[]) => ({ data: { items: ids.map((id) => ({ id })), total: 3 } });
  const ids = () => list.current.searchResult.data.items?.map(({ id }) => id).join("");
  await respondToLast(createPage("a", "b"));
  act(() => list.current.getStoriesBySearch({ offset: 2 }));
  await respondToLast(createPage("c"));
  expect(ids()).toBe("abc");

  act(() => list.current.getStoriesBySearch({ refresh: true }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect([ids(), list.current.isRefresh]).toEqual(["abc", true]);
  await respondToLast(createPage("n", "a"));
  expect([ids(), list.current.isRefresh]).toEqual(["na", false]);
});
