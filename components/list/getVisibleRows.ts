/** How many screens above and below the one in sight are drawn as well. */
const MARGIN_SCREENS = 2;

interface VisibleRows {
  /** The rows near what the reader sees, from the first to before the last. */
  near: readonly [from: number, to: number];
  /** The row in the middle of the screen: there people read. */
  middle: number | null;
}

/** `top` is where the rows begin on the screen. */
export function getVisibleRows(heights: readonly number[], top: number, screen: number): VisibleRows {
  const near: [number, number] = [heights.length, 0];
  let middle: number | null = null;
  let y = top;
  heights.forEach((height, row) => {
    const end = y + height;
    if (y <= screen * (1 + MARGIN_SCREENS) && end >= -screen * MARGIN_SCREENS) {
      near[0] = Math.min(near[0], row);
      near[1] = row + 1;
    }
    if (y <= screen / 2 && end > screen / 2) middle = row;
    y = end;
  });
  return { near, middle };
}
