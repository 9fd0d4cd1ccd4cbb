// Functions that return SVG path data (the attribute `d`).

export type Point = readonly [number, number];

const round = (value: number) => Math.round(value * 10) / 10;

export const polygon = (...points: Point[]) => `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join("L")}Z`;
export const polyline = (...points: Point[]) => `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join("L")}`;
export const rect = (x: number, y: number, w: number, h: number) =>
  `M${round(x)} ${round(y)}h${round(w)}v${round(h)}h${round(-w)}Z`;
export const ellipse = (x: number, y: number, rx: number, ry = rx) =>
  `M${round(x - rx)} ${round(y)}a${round(rx)} ${round(ry)} 0 1 0 ${round(2 * rx)} 0a${round(rx)} ${round(ry)} 0 1 0 ${round(-2 * rx)} 0Z`;

export function roundedRect(x: number, y: number, w: number, h: number, r: number) {
  const arc = (dx: number, dy: number) => `a${round(r)} ${round(r)} 0 0 1 ${round(dx)} ${round(dy)}`;
  return `M${round(x + r)} ${round(y)}h${round(w - 2 * r)}${arc(r, r)}v${round(h - 2 * r)}${arc(-r, r)}h${round(2 * r - w)}${arc(-r, -r)}v${round(2 * r - h)}${arc(r, -r)}Z`;
}

function createCurveSegments(points: readonly Point[], closed: boolean) {
  const at = (i: number) =>
    (closed
      ? points[(i + points.length) % points.length]
      : points[Math.min(Math.max(i, 0), points.length - 1)]) as Point;
  let d = "";
  for (let i = 0; i < points.length - (closed ? 0 : 1); i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    d += `C${round(b[0] + (c[0] - a[0]) / 6)} ${round(b[1] + (c[1] - a[1]) / 6)} ${round(c[0] - (e[0] - b[0]) / 6)} ${round(c[1] - (e[1] - b[1]) / 6)} ${round(c[0])} ${round(c[1])}`;
  }
  return d;
}

/** Returns a closed shape with a smooth outline through the points. `curve` returns an open line. */
export const blob = (...points: Point[]) => `M${points[0]}${createCurveSegments(points, true)}Z`;
export const curve = (...points: Point[]) => `M${points[0]}${createCurveSegments(points, false)}`;

/** Returns the area between a smooth line through the points and the `bottom`. */
export function areaBelowCurve(bottom: number, ...points: Point[]) {
  const first = points[0] as Point;
  const last = points[points.length - 1] as Point;
  return `${curve(...points)}L${round(last[0])} ${bottom}L${round(first[0])} ${bottom}Z`;
}

/** Creates a random generator that returns the same sequence for the same seed. */
export function createRandom(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    between: (low: number, high: number) => low + (high - low) * next(),
    pick: <T>(items: readonly T[]) => items[Math.floor(next() * items.length)] as T,
  };
}

export const repeat = (count: number, draw: (i: number) => void) => {
  for (let i = 0; i < count; i++) draw(i);
};
export const interpolate = (a: number, b: number, t: number) => a + (b - a) * t;

/**
 * Returns functions that place points and patches on a flat surface in perspective. `u` (across) and `v` (into the
 * distance) go from 0 to 1.
 */
export function createPerspective(nearLeft: Point, nearRight: Point, farRight: Point, farLeft: Point, depth = 1) {
  const at = (u: number, v: number): Point => {
    const t = (v * depth) / (1 + v * (depth - 1));
    return [
      interpolate(interpolate(nearLeft[0], nearRight[0], u), interpolate(farLeft[0], farRight[0], u), t),
      interpolate(interpolate(nearLeft[1], nearRight[1], u), interpolate(farLeft[1], farRight[1], u), t),
    ];
  };
  const patch = (u: number, v: number, w: number, h: number) =>
    polygon(at(u, v), at(u + w, v), at(u + w, v + h), at(u, v + h));
  return { at, patch };
}
