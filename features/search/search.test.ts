import { emptySearch, createSearchList, type SearchQuery } from "./createSearchList";
import { toFilterExpression, noFilters } from "./searchFilters";

const now = new Date("2028-02-29T12:00:00.500Z");
const seconds = (date: string) => Date.parse(date);

test.each([
  [{}, ""],
  [
    { author: 'Ann "Bo" \\ Lee', section: "Health", dateRange: "pastWeek" },
    `authors:"Ann \\"Bo\\" \\\\ Lee" AND sections:"Health" AND publishedDate > ${seconds("2028-02-22T12:00:00Z")}`,
  ],
  [{ dateRange: "pastYear" }, `publishedDate > ${seconds("2027-02-28T12:00:00Z")}`],
  [{ dateRange: "custom", startDate: new Date(2027, 0, 2, 12) }, ""],
  [
    { dateRange: "custom", startDate: new Date(2027, 0, 2, 12), endDate: new Date(2027, 0, 3, 12), language: "hi" },
    `(publishedDate > ${+new Date(2027, 0, 2)} AND publishedDate < ${+new Date(2027, 0, 3, 23, 59, 59)}) AND language:"hi"`,
  ],
] as const)("%j becomes a filter of the index", (filters, expression) => {
  expect(toFilterExpression({ ...noFilters, ...filters }, now)).toBe(expression);
});

describe("a list of found stories", () => {
  jest.useFakeTimers();
  const requests: {
    asked: SearchQuery;
    page: number;
    answer: (ids: string) => Promise<void>;
    fail: () => Promise<void>;
  }[] = [];
  let shown: { rows: readonly { id: string }[]; loader: boolean; failedWith?: number } = emptySearch;
  const search = createSearchList<{ id: string }>(
    (asked, page) =>
      new Promise((resolve, reject) => {
        const settled = () => jest.advanceTimersByTimeAsync(0);
        requests.push({
          asked,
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

  test("answers the newest text alone, and waits for a pause in typing", async () => {
    search.search("r");
    await type("ri");
    const first = last();
    await type("river");
    await last().answer("ab");
    await first.answer("xy");
    expect(requests.map(({ asked }) => asked.text)).toEqual(["ri", "river"]);
    expect([ids(), shown.loader]).toEqual(["ab", false]);

    await type("dam");
    search.clear();
    await last().answer("c");
    expect(shown).toBe(emptySearch);
  });

  test("goes on page by page under the same search, until a page is empty", async () => {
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
    expect(requests.map(({ asked, page }) => asked.text + page)).toEqual(["river0", "river1", "river1", "river2"]);
  });

  test("keeps nothing of an earlier search when one fails, and asks again", async () => {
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

  test("asks anew for what was on its way when the connection came back", async () => {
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
