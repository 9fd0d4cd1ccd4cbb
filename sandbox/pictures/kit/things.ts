/*
 * Draws scenery and props for larger pictures, each at a position and size given by the caller.
 * Windows, tree crowns and glints take a seed and create their own random generator, so a picture
 * looks the same on each run and one object does not disturb another. Shapes are layered from the
 * base colour to shade, light or details.
 */
import type { SvgDrawing } from "./SvgDrawing";
import { blob, createRandom, ellipse, polygon, rect, polyline, repeat, type Point } from "./path";

/** Draws rows of lit and unlit windows. */
export function drawWindows(
  svg: SvgDrawing,
  [x, y]: Point,
  [w, h]: Point,
  [columns, rows]: Point,
  colours: readonly string[],
  seed: number,
) {
  const random = createRandom(seed);
  const [dx, dy] = [w / columns, h / rows];
  // Counts through the grid row by row. A window fills 60% of the width and 55% of the height of
  // its cell: in a cell 20 wide it starts at 4 and is 12 wide. A colour listed twice is picked
  // twice as often.
  repeat(columns * rows, (i) =>
    svg.fill(
      rect(x + (i % columns) * dx + dx * 0.2, y + Math.floor(i / columns) * dy + dy * 0.2, dx * 0.6, dy * 0.55),
      random.pick(colours),
    ),
  );
}

/** Draws the crown of a tree, lit from the upper left. */
export function drawTreeCrown(
  svg: SvgDrawing,
  [x, y]: Point,
  radius: number,
  colour: string,
  light: string,
  dark: string,
  seed: number,
) {
  const random = createRandom(seed);
  // Eleven uneven points around the centre give a lumpy outline. The factors make it wider than
  // high: with a radius of 100 the reach is 94 to 129 sideways and 70 to 95 vertically.
  const points = Array.from({ length: 11 }, (_, i): Point => {
    const [a, d] = [(i / 11) * Math.PI * 2, radius * random.between(0.82, 1.12)];
    return [x + Math.cos(a) * d * 1.15, y + Math.sin(a) * d * 0.85];
  });
  const d = blob(...points);
  svg.fill(d, colour);
  svg.shade(d, dark, [x + radius * 0.6, y + radius * 0.9], [x - radius * 0.1, y - radius * 0.2]);
  svg.shade(d, light, [x - radius * 0.9, y - radius * 0.9], [x, y], 0.8);
}

/** Draws a round water pot that stands on the point. */
export function drawPot(svg: SvgDrawing, [x, y]: Point, size: number, colour: string, dark: string) {
  // The lowest points lie 2 above the ground because the smooth outline bulges below them. At size
  // 50 it ends 0.25 below `y`.
  const belly = blob(
    [x - size * 0.22, y - size * 0.78],
    [x - size * 0.5, y - size * 0.4],
    [x - size * 0.26, y - 2],
    [x + size * 0.26, y - 2],
    [x + size * 0.5, y - size * 0.4],
    [x + size * 0.22, y - size * 0.78],
  );
  svg.fill(belly, colour);
  svg.shade(belly, dark, [x + size * 0.5, y - size * 0.2], [x - size * 0.15, y - size * 0.5]);
  // The neck reaches slightly into the belly, so no gap opens between them.
  svg.fill(rect(x - size * 0.17, y - size * 0.92, size * 0.34, size * 0.16), colour);
  svg.fill(ellipse(x, y - size * 0.92, size * 0.27, size * 0.07), colour);
  svg.fill(ellipse(x, y - size * 0.92, size * 0.19, size * 0.04), dark);
}

/** Draws reflections on water as short horizontal lines. */
export function drawGlints(
  svg: SvgDrawing,
  [x, y]: Point,
  [w, h]: Point,
  count: number,
  colour: string,
  seed: number,
  longest = 90,
) {
  const random = createRandom(seed);
  repeat(count, () => {
    const depth = random.between(0, 1);
    // Glints lower down look nearer, so they are longer and thicker. With `longest` at 90 they
    // measure 7 to 18 at the top and 36 to 90 at the bottom. Centres stay inside the area, but the
    // ends can stick out.
    const [cx, cy, l] = [
      x + random.between(0, w),
      y + depth * h,
      longest * (0.2 + depth * 0.8) * random.between(0.4, 1),
    ];
    svg.line(polyline([cx - l / 2, cy], [cx + l / 2, cy]), colour, 1.5 + depth * 3);
  });
}

export function drawBird(svg: SvgDrawing, [x, y]: Point, size: number, colour: string) {
  svg.fill(
    polygon(
      [x - size, y - size * 0.35],
      [x - size * 0.2, y - size * 0.2],
      [x, y],
      [x + size * 0.3, y - size * 0.24],
      [x + size, y - size * 0.5],
      [x + size * 0.2, y + size * 0.16],
      [x - size * 0.2, y + size * 0.12],
    ),
    colour,
  );
}
