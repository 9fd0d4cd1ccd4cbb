import { reuseUnchanged } from "./reuseUnchanged";

const firstRow = { id: "a", words: ["one"] };
const secondRow = { id: "b", words: ["two"] };
const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

test("returns the previous object when nothing has changed", () => {
  const previous = { items: [firstRow, secondRow], total: 2, none: null };
  expect(reuseUnchanged(previous, copy(previous))).toBe(previous);
});

test("reuses unchanged rows when another row is added or changed", () => {
  const previous = { items: [firstRow, secondRow], title: "News" };
  const next = reuseUnchanged(
    previous,
    copy({ items: [{ id: "c" }, firstRow, { ...secondRow, words: ["2"] }], title: "News" }),
  );
  expect(next).toEqual({ items: [{ id: "c" }, firstRow, { id: "b", words: ["2"] }], title: "News" });
  expect(next.items[1]).toBe(firstRow);
});

test.each([
  [{ a: 1 }, { b: 1 }],
  [{ a: undefined }, {}],
  [
    [1, 2],
    [2, 1],
  ],
  [[], {}],
  [null, []],
])("replaces %j with %j", (previous, next) => expect(reuseUnchanged<unknown>(previous, next)).toEqual(next));
