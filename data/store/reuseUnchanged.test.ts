import { reuseUnchanged } from "./reuseUnchanged";

const first = { id: "a", words: ["one"] };
const second = { id: "b", words: ["two"] };
const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

test("an answer that says the same is the same, to its last row", () => {
  const held = { items: [first, second], total: 2, none: null };
  expect(reuseUnchanged(held, copy(held))).toBe(held);
});

test("a new row leaves the others as they were, and a changed one changes alone", () => {
  const held = { items: [first, second], title: "News" };
  const next = reuseUnchanged(held, copy({ items: [{ id: "c" }, first, { ...second, words: ["2"] }], title: "News" }));
  expect(next).toEqual({ items: [{ id: "c" }, first, { id: "b", words: ["2"] }], title: "News" });
  expect(next.items[1]).toBe(first);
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
])("what differs is new: %j, %j", (held, next) => expect(reuseUnchanged<unknown>(held, next)).toEqual(next));
