import { emptySearch, createSearchList, type SearchQuery } from "./createSearchList";
import { toFilterExpression, noFilters } from "./searchFilters";

const now = new Date("2028-02-29T12:00:00.500Z");
const toTime = (date: string) => Date.parse(date);

test.each([
  [{}, ""],
  [
    { author: 'Ann "Bo" \\ Lee', section: "Health", dateRange: "pastWeek" },
    `authors:"Ann \\"Bo\\" \\\\ Lee" AND sections:"Health" AND publishedDate > ${toTime("2028-02-22T12:00:00Z")}`,
  ],
  [{ dateRange: "pastYear" }, `publishedDate > ${toTime("2027-02-28T12:00:00Z")}`],
  [{ dateRange: "custom", startDate: new Date(2027, 0, 2, 12) }, ""],
  [
    { dateRange: "custom", startDate: new Date(2027, 0, 2, 12), endDate: new Date(2027, 0, 3, 12), language: "hi" },
    `(publishedDate > ${+new Date(2027, 0, 2)} AND publishedDate < ${+new Date(2027, 0, 3, 23, 59, 59)}) AND language:"hi"`,
  ],
] as const)("converts %j to a filter expression", (filters, expression) => {
  expect(toFilterExpression({ ...noFilters, ...filters }, now)).toBe(expression);
});

describe("createSearchList", () => {
  jest.useFakeTimers();
  const requests: {
    query: SearchQuery;
    page: number;
    answer: (ids: string) => Promise<void>;
    fail: () => Promise<void>;
  }[] = [];
  let shown: { rows: readonly { id: string }[]; loader: boolean; failedWith?: number } = emptySearch;
  const search = createSearchList<{ id: string }>(
    (query, page) =>
      new Promise((resolve, reject) => {
        const settled = () => jest.advanceTimersByTimeAsync(0);
        requests.push({
          query,
          page,
          answer: (ids) => (resolve([...ids].map((id) => ({ id }))), settled()),
          fail: () => (reject(new Error("Offline")), settled()),
        });
      }),
    (found) => (shown = found),
  );
  const type = (text: string) => (search.search(text), jest.advanceTimersByTimeAsync(200));
  const ids = () => shown.rows.map(({ id }) => id).join("");
  const last = () => requests.at(-1)!;

  beforeEach(() => {
    search.clear();
    requests.length = 0;
  });

  test("waits for a pause in typing, and ignores responses to earlier texts", async () => {
    search.search("r");
    await type("ri");
    const first = last();
    await type("river");
    await last().answer("ab");
    await first.answer("xy");
    expect(requests.map(({ query }) => query.text)).toEqual(["ri", "river"]);
    expect([ids(), shown.loader]).toEqual(["ab", false]);

    await type("dam");
    search.clear();
    await last().answer("c");
    expect(shown).toBe(emptySearch);
  });

  test("loads pages until one is empty, and retries a failed one", async () => {
    await type("river");
    await last().answer("ab");
    search.loadMore();
    search.loadMore();
    await last().fail();
    expect([ids(), shown.failedWith]).toEqual(["ab", 0]);
    search.loadMore();
    await last().answer("bc");
    search.loadMore();
    await last().answer("");
    search.loadMore();
    expect(ids()).toBe("abc");
    expect(requests.map(({ query, page }) => query.text + page)).toEqual(["river0", "river1", "river1", "river2"]);
  });

  test("clears the previous results when a search fails, and retries it", async () => {
    await type("river");
    await last().answer("ab");
    await type("dam");
    expect([ids(), shown.loader]).toEqual(["ab", true]);
    await last().fail();
    expect([ids(), shown.loader, shown.failedWith]).toEqual(["", false, 0]);
    search.retry();
    await last().answer("c");
    expect([ids(), shown.failedWith]).toEqual(["c", undefined]);
  });

  test("repeats a pending request when the connection returns", async () => {
    await type("river");
    await last().answer("ab");
    search.retry();
    search.loadMore();
    const cutOff = last();
    search.retry();
    await last().answer("c");
    await cutOff.fail();
    expect(requests.map(({ page }) => page)).toEqual([0, 1, 1]);
    expect([ids(), shown.failedWith]).toEqual(["abc", undefined]);
  });
});
