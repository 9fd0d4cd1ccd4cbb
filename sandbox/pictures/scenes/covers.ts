import { ink } from "../kit/inks";
import { chance, curve, ellipse, poly, rect, round, stroke, times, type Point } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export function podcastRiver(s: Sheet) {
  s.ground(ink.marigold);
  const colours = [
    ink.clay,
    ink.marigold,
    ink.sand,
    ink.sea,
    ink.marigold,
    ink.clay,
    ink.teal,
    ink.sand,
    ink.marigold,
    ink.brick,
    ink.sea,
  ];
  const wave = (y: number, size: number) =>
    curve(
      ...Array.from({ length: 33 }, (_, i): Point => {
        const x = -60 + i * 29;
        const voice = Math.exp(-(((x - 420) / 210) ** 2));
        return [x, y + Math.sin(x / 36) * voice * size];
      }),
    );
  for (let i = 10; i >= 1; i--) {
    s.line(wave(400, 150 - i * 5), colours[i] as string, i * 84);
    s.line(wave(400, 150 - i * 5), ink.plum, i * 84 - 78, { opacity: 0.12 });
  }
  s.line(wave(400, 150), ink.paper, 78);
  s.line(wave(400, 150), ink.indigo, 56);
  s.line(wave(392, 150), ink.sea, 7);
  s.shade(rect(0, 0, 800, 800), ink.brick, [800, 820], [420, 480], 0.8);
  s.fill("M84 392L172 392Q158 420 128 420Q98 420 84 392Z", ink.vermilion);
  s.fill(poly([126, 386], [126, 316], [166, 386]), ink.paper);
}

export function podcastLamp(s: Sheet) {
  s.ground(ink.night);
  const rings = [ink.plum, ink.brick, ink.vermilion, ink.clay, ink.marigold, ink.sand];
  rings.forEach((colour, i) => {
    const radius = 560 - i * 88;
    s.fill(ellipse(400, 400, radius), colour);
    s.shade(ellipse(400, 400, radius), ink.night, [400, 400 + radius], [400, 400 - radius * 0.2], 0.85 - i * 0.1);
  });
  s.fill(
    "M400 190C470 300 492 360 476 430C464 490 436 510 400 510C364 510 336 490 324 430C308 360 340 320 400 190Z",
    ink.vermilion,
  );
  s.fill(
    "M404 300C440 370 450 400 442 446C436 486 420 500 400 500C380 500 364 486 358 446C352 400 384 370 404 300Z",
    ink.paper,
  );
  s.fill("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.teal);
  s.shade("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.night, [640, 720], [340, 540]);
  s.fill(ellipse(400, 516, 246, 30), ink.night);
  s.fill(rect(390, 480, 20, 42), ink.plum);
}

export function podcastFinger(s: Sheet) {
  s.ground(ink.vermilion);
  s.shade(rect(0, 0, 800, 800), ink.brick, [800, 800], [260, 260]);
  const print = "M400 70C560 70 640 210 640 400C640 600 550 730 400 730C250 730 160 600 160 400C160 210 240 70 400 70Z";
  s.fill(print, ink.paper);
  s.shade(print, ink.rose, [640, 720], [360, 320]);
  s.clip(print, () =>
    times(11, (i) => {
      const [w, h] = [12 + i * 27, 20 + i * 36];
      const gap = { 0: undefined, 1: `${170 + i * 60} 26`, 2: `${110 + i * 90} 24` }[i % 3];
      s.place({ x: 398, y: 396, turn: 14 - i * 1.4 }, () => s.line(ellipse(0, 0, w, h), ink.indigo, 14, { dash: gap }));
    }),
  );
}

const profile =
  "M-60 330C-60 150 60 80 170 86C240 92 276 140 282 196Q286 222 274 242Q296 292 342 322Q350 342 322 346L296 350Q324 362 318 378L294 386Q318 396 310 412Q290 422 288 430Q308 456 290 486Q262 514 206 502Q180 540 196 610C230 690 320 700 350 830L-160 830L-120 560Z";

export function podcastFaces(s: Sheet) {
  s.ground(ink.marigold);
  s.shade(rect(0, 0, 800, 800), ink.paper, [400, 620], [400, 60]);
  for (const [x, flip, colour, dark] of [
    [16, false, ink.vermilion, ink.brick],
    [784, true, ink.teal, ink.night],
  ] as const) {
    s.place({ x, flip }, () => {
      s.fill(profile, colour);
      s.shade(profile, dark, [-60, 700], [260, 260]);
      s.line("M206 246Q232 266 258 254", ink.paper, 8);
      s.line("M66 300C40 250 110 220 118 270C122 310 90 320 88 350", ink.paper, 8);
    });
  }
}

export function podcastThread(s: Sheet) {
  s.ground(ink.mist);
  s.shade(rect(0, 0, 800, 800), ink.sea, [0, 860], [560, 200]);
  const knot = Array.from({ length: 64 }, (_, i): Point => {
    const a = i * 0.74;
    const d = 70 + 165 * Math.abs(Math.sin(i * 0.31 + 0.4));
    return [330 + Math.cos(a) * d + 26 * Math.sin(i * 0.9), 370 + Math.sin(a) * d * 0.92];
  });
  const thread = curve(...knot, [360, 600], [520, 560], [600, 402], [700, 400], [860, 400]);
  s.place({ x: 10, y: 16 }, () => s.line(thread, ink.teal, 19, { opacity: 0.55 }));
  s.line(thread, ink.vermilion, 19);
  s.line(curve(...knot.slice(14, 34)), ink.brick, 19);
}

export function podcastMoon(s: Sheet) {
  const r = chance(8);
  s.ground(ink.indigo);
  s.shade(rect(0, 0, 800, 800), ink.night, [400, -60], [400, 640]);
  times(26, () => s.fill(ellipse(r.between(20, 780), r.between(20, 300), r.between(2, 5)), ink.sand));
  s.line(stroke([560, 260], [690, 60]), ink.marigold, 9);
  s.fill(ellipse(690, 60, 14), ink.marigold);
  const box = round(90, 250, 620, 400, 54);
  s.fill(box, ink.vermilion);
  s.shade(box, ink.plum, [720, 680], [300, 330]);
  for (const x of [170, 590]) s.fill(rect(x, 648, 50, 26), ink.night);
  s.fill(rect(-20, 672, 840, 150), ink.teal);
  s.shade(rect(-20, 672, 840, 150), ink.night, [800, 800], [240, 680]);
  times(9, (i) => s.line(stroke([140, 322 + i * 32], [316, 322 + i * 32]), ink.plum, 12));
  s.glow(ellipse(520, 446, 190), ink.marigold, [520, 446], 190, 1);
  s.fill(ellipse(520, 446, 142), ink.paper);
  s.shade(ellipse(520, 446, 142), ink.denim, [650, 560], [500, 430], 0.8);
  for (const [x, y, size] of [
    [470, 400, 26],
    [560, 480, 34],
    [500, 520, 15],
    [570, 380, 13],
  ] as const)
    s.fill(ellipse(x, y, size), ink.mist);
  s.line(stroke([520, 446], [598, 356]), ink.vermilion, 9);
  s.fill(ellipse(520, 446, 14), ink.vermilion);
}
