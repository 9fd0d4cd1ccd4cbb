import { act } from "@testing-library/react-native";

import { fakeServices } from "../../data/testing/fakeServices";
import { createResponder, renderHookInScreen } from "../../data/testing/renderHookInScreen";
import { useStoriesByAdvancedSearchHooks } from "./useStoriesByAdvancedSearchHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const respondToLast = createResponder(services);

test("appends pages, and replaces them after a refresh", async () => {
  const hook = renderHookInScreen(useStoriesByAdvancedSearchHooks, { type: "tag", tagSlug: "water" });
  const createPage = (...ids: string[]) => ({ data: { items: ids.map((id) => ({ id })), total: 3 } });
  const getShownIds = () => hook.current.searchResult.data.items?.map(({ id }) => id).join("");
  await respondToLast(createPage("a", "b"));
  act(() => hook.current.getStoriesBySearch({ offset: 2 }));
  await respondToLast(createPage("c"));
  expect(getShownIds()).toBe("abc");

  act(() => hook.current.getStoriesBySearch({ refresh: true }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect([getShownIds(), hook.current.isRefresh]).toEqual(["abc", true]);
  await respondToLast(createPage("n", "a"));
  expect([getShownIds(), hook.current.isRefresh]).toEqual(["na", false]);
});
