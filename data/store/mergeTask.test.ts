import { mergeTask, type ReducerTask } from "./mergeTask";
import type { EndpointSlice } from "./slice";

const items = (...ids: (number | string)[]) => ids.map((id) => ({ id }));

const cases: [string, EndpointSlice, ReducerTask | undefined, unknown, EndpointSlice][] = [
  ["fields are merged", { data: { a: 1, b: 1 } }, undefined, { b: 2 }, { data: { a: 1, b: 2 } }],
  ["a list replaces", { data: [1, 2] }, undefined, [3], { data: [3] }],
  ["no payload leaves the data", { data: { a: 1 } }, undefined, undefined, { data: { a: 1 } }],
  ["an empty task does nothing", { data: { a: 1 } }, {}, { a: 2 }, { data: { a: 1 } }],
  [
    "a ready response goes first",
    { data: { a: 1 } },
    { response: { data: { b: 2 } } },
    { a: 9 },
    { data: { a: 1, b: 2 } },
  ],
  [
    "a short page ends the list, and an old next_page goes",
    { data: { items: items(1, 2), next_page: 2 } },
    { name: "Infinite-Handler", limit: 2, subKey: ["items"] },
    { items: items(3) },
    { data: { items: items(1, 2, 3) }, infiniteEnd: true },
  ],
  [
    "a whole page goes on",
    { infiniteEnd: true },
    { name: "Infinite-Handler", limit: 2 },
    items(1, 2),
    { data: items(1, 2), infiniteEnd: false },
  ],
  [
    "items put on top say nothing about the end",
    { data: { items: items(2), next_page: 2 }, infiniteEnd: false },
    { name: "Infinite-Handler", limit: 5, subKey: ["items"], isAppendTop: true },
    { items: items(1) },
    { data: { items: items(1, 2), next_page: 2 }, infiniteEnd: false },
  ],
  [
    "ids match as text, and each gets its own record",
    { data: { items: items("1", 2, 3) } },
    { name: "Update-Handler", key: "id", id: [2, 1, 7], values: [{ a: 2 }, { a: 1 }, { a: 7 }], subKey: ["items"] },
    {},
    { data: { items: [{ id: "1", a: 1 }, { id: 2, a: 2 }, { id: 3 }] } },
  ],
  [
    "a single record is updated when it matches",
    { data: { id: 1 } },
    { name: "Update-Key-Handler", key: "id", id: [1], values: { followed: true } },
    {},
    { data: { id: 1, followed: true } },
  ],
  [
    "named items leave the list",
    { data: { items: items(1, 2), count: 2 } },
    { name: "Delete-Handler", key: "id", id: ["1"], subKey: ["items"] },
    {},
    { data: { items: items(2), count: 2 } },
  ],
  ["without ids all of it goes", { data: items(1) }, { name: "Delete-Handler" }, {}, { data: undefined }],
  [
    "a callback decides",
    { data: [1] },
    {
      name: "Callback-Handler",
      callback: ({ oldData, newData }) => ({ data: [oldData, newData], isInfiniteEnd: true }),
    },
    [2],
    { data: [[1], [2]], isInfiniteEnd: true },
  ],
];

test.each(cases)("%s", (_name, slice, task, payload, merged) => {
  expect(mergeTask(slice, task, payload)).toEqual(merged);
});
