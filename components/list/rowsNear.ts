/** How many screens above and below the one in sight are drawn as well. */
const MARGIN = 2;

/** Which rows are near what the reader sees, from the first to before the last. `top` is where they begin on the screen. */
export function rowsNear(heights: readonly number[], top: number, screen: number): readonly [number, number] {
  let bottom = top;
  let first = heights.length;
  let last = 0;
  heights.forEach((height, row) => {
    const isBelow = bottom > screen * (1 + MARGIN);
    bottom += height;
    if (isBelow || bottom < -screen * MARGIN) return;
    first = Math.min(first, row);
    last = row + 1;
  });
  return [first, last];
}
