import { applyReducerTask, type ReducerTask } from "./applyReducerTask";
import type { EndpointSlice } from "./slice";

const createItems = (...ids: (number | string)[]) => ids.map((id) => ({ id }));

const cases: [string, EndpointSlice, ReducerTask | undefined, unknown, EndpointSlice][] = [
  ["merges fields", { data: { a: 1, b: 1 } }, undefined, { b: 2 }, { data: { a: 1, b: 2 } }],
  ["replaces a list", { data: [1, 2] }, undefined, [3], { data: [3] }],
  ["keeps the data if the response has none", { data: { a: 1 } }, undefined, undefined, { data: { a: 1 } }],
  ["ignores the response if the reducer task is empty", { data: { a: 1 } }, {}, { a: 2 }, { data: { a: 1 } }],
  [
    "merges the `response` of the reducer task instead of the service's response",
    { data: { a: 1 } },
    { response: { data: { b: 2 } } },
    { a: 9 },
    { data: { a: 1, b: 2 } },
  ],
  [
    "ends the list after a short page, and removes the old next_page",
    { data: { items: createItems(1, 2), next_page: 2 } },
    { name: "Infinite-Handler", limit: 2, subKey: ["items"] },
    { items: createItems(3) },
    { data: { items: createItems(1, 2, 3) }, infiniteEnd: true },
  ],
  [
    "continues the list after a full page",
    { infiniteEnd: true },
    { name: "Infinite-Handler", limit: 2 },
    createItems(1, 2),
    { data: createItems(1, 2), infiniteEnd: false },
  ],
  [
    "keeps next_page and infiniteEnd when items are added on top",
    { data: { items: createItems(2), next_page: 2 }, infiniteEnd: false },
    { name: "Infinite-Handler", limit: 5, subKey: ["items"], isAppendTop: true },
    { items: createItems(1) },
    { data: { items: createItems(1, 2), next_page: 2 }, infiniteEnd: false },
  ],
  [
    "compares ids as text, and gives each item its own fields",
    { data: { items: createItems("1", 2, 3) } },
    { name: "Update-Handler", key: "id", id: [2, 1, 7], values: [{ a: 2 }, { a: 1 }, { a: 7 }], subKey: ["items"] },
    {},
    { data: { items: [{ id: "1", a: 1 }, { id: 2, a: 2 }, { id: 3 }] } },
  ],
  [
    "updates a single item with a matching id",
    { data: { id: 1 } },
    { name: "Update-Key-Handler", key: "id", id: [1], values: { followed: true } },
    {},
    { data: { id: 1, followed: true } },
  ],
  [
    "deletes the items with the given ids",
    { data: { items: createItems(1, 2), count: 2 } },
    { name: "Delete-Handler", key: "id", id: ["1"], subKey: ["items"] },
    {},
    { data: { items: createItems(2), count: 2 } },
  ],
  ["deletes all data if id is missing", { data: createItems(1) }, { name: "Delete-Handler" }, {}, { data: undefined }],
  [
    "uses the result of a callback",
    { data: [1] },
    {
      name: "Callback-Handler",
      callback: ({ oldData, newData }) => ({ data: [oldData, newData], isInfiniteEnd: true }),
    },
    [2],
    { data: [[1], [2]], isInfiniteEnd: true },
  ],
];

test.each(cases)("%s", (_name, slice, reducerTask, responseData, merged) => {
  expect(applyReducerTask(slice, reducerTask, responseData)).toEqual(merged);
});
