import { act, renderHook } from "@testing-library/react-native";

import { fakeServices } from "../testing/fakeServices";
import { createResponder } from "../testing/renderScreens";
import { resetDashboard } from "./dashboardState";
import { useEndpoint } from "./useEndpoint";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const answerLast = createResponder(services);
beforeEach(() => {
  resetDashboard([]);
  services.received.length = 0;
});

const page = (ids: string, next_page: number | null) => ({
  data: { code: 900, data: { items: [...ids].map((id) => ({ id })), next_page } },
});

test("what an answer lacks is as before there was one", async () => {
  const empty = { items: [], count: 0 };
  const { result } = renderHook(() =>
    useEndpoint("GET_BOOKMARK_LIST_API", { defaultData: empty, buildCall: () => ({}) }),
  );
  await answerLast({ data: { code: 900, data: { items: null, count: 2 } } });
  expect(result.current.result.data).toEqual({ items: [], count: 2 });
});

test("a list by page numbers, outside any screen: no row twice, and the first page anew keeps those below", async () => {
  const open = (refetchKey: string) =>
    renderHook(
      (asked: { refetchKey: string }) =>
        useEndpoint("GET_PODCAST_HISTORY_LIST_API", {
          defaultData: {},
          pagination: { size: 2 },
          ...asked,
          buildCall: ({ page }) => ({ request: { query: { page } } }),
        }),
      { initialProps: { refetchKey } },
    );
  const { result, rerender, unmount } = open("en");
  const rows = () =>
    ((result.current.result.data as { items?: { id: string }[] }).items ?? []).map(({ id }) => id).join("");
  const more = () => act(() => result.current.loadMore());

  await answerLast(page("ab", 2));
  more();
  await answerLast(page("bc", 3)); // one moved down meanwhile
  expect(services.received.at(-1)?.url).toContain("page=2");
  expect(rows()).toBe("abc");

  more();
  await answerLast({ status: 500 });
  expect([rows(), result.current.result.failedWith]).toEqual(["abc", 500]);
  more();
  await answerLast(page("d", null));
  expect([rows(), result.current.result.failedWith]).toEqual(["abcd", undefined]);
  const asked = services.received.length;
  more();
  expect(services.received).toHaveLength(asked);

  rerender({ refetchKey: "hi" });
  await answerLast(page("xy", 2));
  expect(rows()).toBe("xy");

  more();
  await answerLast(page("z", null));
  unmount();
  const again = open("en");
  await answerLast(page("ab", 2));
  expect(again.result.current.result.data).toEqual({ items: [{ id: "a" }, { id: "b" }], next_page: 2 });
});
