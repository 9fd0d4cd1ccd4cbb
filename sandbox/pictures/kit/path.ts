export type Point = readonly [number, number];

const n = (value: number) => Math.round(value * 10) / 10;

export const poly = (...points: Point[]) => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join("L")}Z`;
export const stroke = (...points: Point[]) => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join("L")}`;
export const rect = (x: number, y: number, w: number, h: number) => `M${n(x)} ${n(y)}h${n(w)}v${n(h)}h${n(-w)}Z`;
export const ellipse = (x: number, y: number, rx: number, ry = rx) =>
  `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 0 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 0 ${n(-2 * rx)} 0Z`;

export function round(x: number, y: number, w: number, h: number, r: number) {
  const arc = (dx: number, dy: number) => `a${n(r)} ${n(r)} 0 0 1 ${n(dx)} ${n(dy)}`;
  return `M${n(x + r)} ${n(y)}h${n(w - 2 * r)}${arc(r, r)}v${n(h - 2 * r)}${arc(-r, r)}h${n(2 * r - w)}${arc(-r, -r)}v${n(2 * r - h)}${arc(r, -r)}Z`;
}

function through(points: readonly Point[], closed: boolean) {
  const at = (i: number) =>
    (closed
      ? points[(i + points.length) % points.length]
      : points[Math.min(Math.max(i, 0), points.length - 1)]) as Point;
  let d = "";
  for (let i = 0; i < points.length - (closed ? 0 : 1); i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    d += `C${n(b[0] + (c[0] - a[0]) / 6)} ${n(b[1] + (c[1] - a[1]) / 6)} ${n(c[0] - (e[0] - b[0]) / 6)} ${n(c[1] - (e[1] - b[1]) / 6)} ${n(c[0])} ${n(c[1])}`;
  }
  return d;
}

/** Closed shape with a smooth outline through the points. `curve` is the open version. */
export const blob = (...points: Point[]) => `M${points[0]}${through(points, true)}Z`;
export const curve = (...points: Point[]) => `M${points[0]}${through(points, false)}`;

/** Area between a smooth line through the points and the `bottom`. */
export function land(bottom: number, ...points: Point[]) {
  const first = points[0] as Point;
  const last = points[points.length - 1] as Point;
  return `${curve(...points)}L${n(last[0])} ${bottom}L${n(first[0])} ${bottom}Z`;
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

export const times = (count: number, run: (i: number) => void) => {
  for (let i = 0; i < count; i++) run(i);
};
export const mix = (a: number, b: number, t: number) => a + (b - a) * t;

/** Maps u and v (0 to 1) to a flat surface in perspective. Steps of v get shorter with the distance. */
export function plane(nearLeft: Point, nearRight: Point, farRight: Point, farLeft: Point, depth = 1) {
  const at = (u: number, v: number): Point => {
    const t = (v * depth) / (1 + v * (depth - 1));
    return [
      mix(mix(nearLeft[0], nearRight[0], u), mix(farLeft[0], farRight[0], u), t),
      mix(mix(nearLeft[1], nearRight[1], u), mix(farLeft[1], farRight[1], u), t),
    ];
  };
  const patch = (u: number, v: number, w: number, h: number) =>
    poly(at(u, v), at(u + w, v), at(u + w, v + h), at(u, v + h));
  return { at, patch };
}
