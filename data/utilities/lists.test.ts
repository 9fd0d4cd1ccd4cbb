import { columnize, columnizeData, convertArrayToTree, groupData, sortData } from "./lists";

test("distributes items to columns, and splits them into rows", () => {
  expect(columnize([1, 2, 3, 4, 5], 2)).toEqual([
    [1, 3, 5],
    [2, 4],
  ]);
  expect(columnizeData([1, 2, 3, 4, 5, 6, 7], 3)).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
  expect(columnizeData([{ story: { id: 1 } }, { story: {} }, {}], 2, "story")).toEqual([[{ story: { id: 1 } }]]);
});

test("treats a missing list as empty", () => {
  expect([columnizeData(null, 3), sortData(null, "id"), convertArrayToTree(null)]).toEqual([[], [], []]);
  expect(groupData(undefined, "id" as never)).toEqual({});
});

test("builds a tree from a list in any order, without changing the list", () => {
  const list = [
    { id: 2, "parent-id": 1 },
    { id: 1, "parent-id": null },
    { id: 3, "parent-id": 1 },
    { id: 4, "parent-id": 99 },
  ];
  const originalList = structuredClone(list);
  const tree = convertArrayToTree(list);
  expect(tree.map(({ id, children }) => [id, children.map((child) => child.id)])).toEqual([
    [1, [2, 3]],
    [4, []],
  ]);
  expect(list).toEqual(originalList);
});

test("groups by any value, and sorts without reordering equal items", () => {
  const list = [
    { name: "a", kind: "constructor", rank: 1 },
    { name: "b", kind: "mug", rank: 2 },
    { name: "c", kind: "constructor", rank: 1 },
  ];
  expect(groupData(list, "kind")).toEqual({ constructor: [list[0], list[2]], mug: [list[1]] });
  expect(sortData(list, "rank").map(({ name }) => name)).toEqual(["b", "a", "c"]);
  expect(sortData(list, "rank", "asc").map(({ name }) => name)).toEqual(["a", "c", "b"]);
});
