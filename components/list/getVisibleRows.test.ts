import { getVisibleRows } from "./getVisibleRows";

const screen = 800;
const rows = Array.from({ length: 10 }, () => screen);

test.each([
  ["begin far below", 2401, [], null],
  ["begin at the top of the screen", 0, [0, 1, 2, 3], 0],
  ["began long ago", -4000, [2, 3, 4, 5, 6, 7, 8], 5],
  ["ended long ago", -9700, [], null],
])("rows that %s", (_, top, near, middle) => {
  const sight = getVisibleRows(rows, top, screen);
  const [from, to] = sight.near;
  expect(rows.map((_height, row) => row).filter((row) => row >= from && row < to)).toEqual(near);
  expect(sight.middle).toBe(middle);
});
