/** Rows are rendered up to this distance above and below the screen, in screen heights. */
const MARGIN_IN_SCREENS = 2;

interface VisibleRows {
  /** Rows on or near the screen: index of the first, and the index after the last. */
  range: readonly [from: number, to: number];
  /** Index of the row in the middle of the screen. */
  midScreenRowIndex: number | null;
}

/** Finds the rows on and near the screen. `top` is the distance of the first row from the top of the screen. */
export function getVisibleRows(rowHeights: readonly number[], top: number, screenHeight: number): VisibleRows {
  const range: [number, number] = [rowHeights.length, 0];
  let midScreenRowIndex: number | null = null;
  let rowTop = top;
  rowHeights.forEach((height, rowIndex) => {
    const rowBottom = rowTop + height;
    if (rowTop <= screenHeight * (1 + MARGIN_IN_SCREENS) && rowBottom >= -screenHeight * MARGIN_IN_SCREENS) {
      range[0] = Math.min(range[0], rowIndex);
      range[1] = rowIndex + 1;
    }
    if (rowTop <= screenHeight / 2 && rowBottom > screenHeight / 2) midScreenRowIndex = rowIndex;
    rowTop = rowBottom;
  });
  return { range, midScreenRowIndex };
}
