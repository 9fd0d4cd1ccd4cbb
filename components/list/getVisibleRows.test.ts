import { getVisibleRows } from "./getVisibleRows";

const screenHeight = 800;
const rowHeights = Array.from({ length: 10 }, () => screenHeight);

test.each([
  ["starts far below the screen", 2401, [], null],
  ["starts at the top of the screen", 0, [0, 1, 2, 3], 0],
  ["starts far above the screen", -4000, [2, 3, 4, 5, 6, 7, 8], 5],
  ["ends far above the screen", -9700, [], null],
])("finds the rows near the screen in a list that %s", (_, top, nearbyRows, midScreenRowIndex) => {
  const visibleRows = getVisibleRows(rowHeights, top, screenHeight);
  const [from, to] = visibleRows.range;
  expect(rowHeights.map((_height, index) => index).filter((index) => index >= from && index < to)).toEqual(nearbyRows);
  expect(visibleRows.midScreenRowIndex).toBe(midScreenRowIndex);
});
