/** Number of screens above and below the visible one whose rows are rendered, too. */
const MARGIN_SCREENS = 2;

interface VisibleRows {
  /** Rows on or near the screen: index of the first, and the index after the last. */
  range: readonly [from: number, to: number];
  /** Index of the row in the middle of the screen. */
  middleRow: number | null;
}

/** Finds the rows on and near the screen. `top` is the distance of the first row from the top of the screen. */
export function getVisibleRows(heights: readonly number[], top: number, screen: number): VisibleRows {
  const range: [number, number] = [heights.length, 0];
  let middleRow: number | null = null;
  let y = top;
  heights.forEach((height, row) => {
    const end = y + height;
    if (y <= screen * (1 + MARGIN_SCREENS) && end >= -screen * MARGIN_SCREENS) {
      range[0] = Math.min(range[0], row);
      range[1] = row + 1;
    }
    if (y <= screen / 2 && end > screen / 2) middleRow = row;
    y = end;
  });
  return { range, middleRow };
}
