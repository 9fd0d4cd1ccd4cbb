import { act } from "@testing-library/react-native";

import { fakeServices } from "../../data/testing/fakeServices";
import { createResponder, renderScreens } from "../../data/testing/renderScreens";
import { useStoriesByAdvancedSearchHooks } from "./useStoriesByAdvancedSearchHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const answerLast = createResponder(services);

test("appends pages, and replaces them after a refresh", async () => {
  const list = renderScreens(useStoriesByAdvancedSearchHooks, { type: "tag", tagSlug: "water" });
  const page = (...ids: string[]) => ({ data: { items: ids.map((id) => ({ id })), total: 3 } });
  const ids = () => list.current.searchResult.data.items?.map(({ id }) => id).join("");
  await answerLast(page("a", "b"));
  act(() => list.current.getStoriesBySearch({ offset: 2 }));
  await answerLast(page("c"));
  expect(ids()).toBe("abc");

  act(() => list.current.getStoriesBySearch({ refresh: true }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect([ids(), list.current.isRefresh]).toEqual(["abc", true]);
  await answerLast(page("n", "a"));
  expect([ids(), list.current.isRefresh]).toEqual(["na", false]);
});
