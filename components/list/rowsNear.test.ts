import { rowsNear } from "./rowsNear";

/** Rows as tall as the screen. */
const rows = Array.from({ length: 10 }, () => 800);

test.each([
  ["begin below the second next screen", 2401, []],
  ["begin at the top of the screen", 0, [0, 1, 2, 3]],
  ["began long ago", -4000, [2, 3, 4, 5, 6, 7, 8]],
  ["ended long ago", -9700, []],
])("rows that %s", (_, top, near) => {
  const [first, last] = rowsNear(rows, top, 800);
  expect(rows.map((_height, row) => row).filter((row) => row >= first && row < last)).toEqual(near);
});
