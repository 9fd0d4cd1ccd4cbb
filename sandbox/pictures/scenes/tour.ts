import type { SvgDrawing } from "../kit/SvgDrawing";
import { ink } from "../kit/inks";
import { blob, curve, ellipse, land, poly, rect, round, stroke, times, type Point } from "../kit/path";

const whole = rect(0, 0, 800, 800);

/** Draws an upright phone. `x` and `y` are the centre of its screen. */
function phone(s: SvgDrawing, [x, y]: Point, [w, h]: Point, screen: string, draw: () => void) {
  const body = round(x - w / 2, y - h / 2, w, h, 34);
  s.fill(round(x - w / 2 + 16, y - h / 2 + 18, w, h, 34), ink.night, { opacity: 0.35, multiply: true });
  s.fill(body, ink.night);
  const glass = round(x - w / 2 + 16, y - h / 2 + 16, w - 32, h - 32, 20);
  s.fill(glass, screen);
  s.clip(glass, draw);
}

/** Draws lines of text. The length of each is a fraction of the column's width. */
const text = (s: SvgDrawing, [x, y]: Point, width: number, gap: number, shares: readonly number[], colour: string) =>
  shares.forEach((share, i) => s.line(stroke([x, y + i * gap], [x + width * share, y + i * gap]), colour, gap * 0.36));

const arc = (x: number, y: number, radius: number, wide = 0.62): string =>
  curve(
    ...Array.from({ length: 9 }, (_, i): Point => {
      const angle = -wide + (i / 8) * 2 * wide;
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
    }),
  );

export function tourSpoken(s: SvgDrawing) {
  s.background(ink.marigold);
  s.shade(whole, ink.clay, [800, 800], [240, 200]);
  times(4, (i) =>
    s.line(arc(300, 400, 210 + i * 82), [ink.paper, ink.sand, ink.vermilion, ink.brick][i] as string, 26),
  );
  phone(s, [290, 410], [290, 540], ink.paper, () => {
    text(s, [190, 232], 200, 38, [1, 0.86, 0.5], ink.indigo);
    s.fill(round(170, 340, 240, 130, 14), ink.sea);
    s.line(round(164, 334, 252, 142, 18), ink.vermilion, 10);
    text(s, [194, 384], 190, 40, [1, 0.7], ink.paper);
    text(s, [190, 520], 200, 38, [0.94, 1, 0.6], ink.denim);
  });
  s.fill(
    blob([424, 640], [392, 520], [400, 482], [430, 478], [448, 540], [520, 566], [568, 640], [560, 830], [430, 830]),
    ink.skin,
  );
  s.shade(
    blob([424, 640], [392, 520], [400, 482], [430, 478], [448, 540], [520, 566], [568, 640], [560, 830], [430, 830]),
    ink.umber,
    [580, 760],
    [430, 560],
  );
}

export function tourColours(s: SvgDrawing) {
  const looks = [
    [ink.marigold, ink.vermilion, ink.teal, ink.indigo],
    [ink.denim, ink.paper, ink.marigold, ink.brick],
    [ink.night, ink.sand, ink.denim, ink.plum],
  ] as const;
  looks.forEach(([sky, sun, hill, field], i) =>
    s.clip(rect(i * 300 - 33, -20, 300, 840), () => {
      s.background(sky);
      s.fill(ellipse(400, 300, 170), sun);
      const far = land(820, [-20, 470], [180, 380], [380, 500], [600, 400], [820, 480]);
      s.fill(far, hill);
      s.shade(far, ink.night, [400, 820], [400, 420], 0.7);
      const near = land(820, [-20, 640], [240, 560], [520, 650], [820, 570]);
      s.fill(near, field);
      times(7, (row) =>
        s.line(curve([-20, 690 + row * 26], [400, 640 + row * 34], [820, 680 + row * 26]), sky, 5, { opacity: 0.6 }),
      );
    }),
  );
  for (const x of [267, 567]) s.line(stroke([x, -10], [x, 810]), ink.paper, 14);
}

export function tourTranscripts(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(whole, ink.night, [800, 800], [200, 160], 0.9);
  const page = poly([226, 210], [590, 190], [612, 690], [236, 704]);
  s.place({ x: 18, y: 20 }, () => s.fill(page, ink.night, { opacity: 0.4 }));
  s.fill(page, ink.paper);
  text(s, [284, 330], 270, 46, [0.9, 1, 0.76, 0.94, 0.6, 0.88, 1, 0.4], ink.indigo);
  s.line(stroke([284, 422], [489, 422]), ink.vermilion, 17);
  s.line(curve([176, 440], [170, 210], [408, 92], [650, 204], [648, 440]), ink.marigold, 34);
  s.line(curve([176, 440], [170, 210], [408, 92], [650, 204], [648, 440]), ink.clay, 8);
  for (const x of [176, 648]) {
    s.fill(round(x - 46, 400, 92, 176, 40), ink.vermilion);
    s.shade(round(x - 46, 400, 92, 176, 40), ink.brick, [x + 46, 576], [x - 30, 420]);
  }
}

export function tourVoice(s: SvgDrawing) {
  s.background(ink.rose);
  s.shade(whole, ink.vermilion, [0, 800], [700, 100]);
  s.line(stroke([560, 560], [706, 706]), ink.night, 62);
  s.line(stroke([600, 600], [700, 700]), ink.plum, 34);
  s.fill(ellipse(390, 380, 262), ink.night);
  s.fill(ellipse(390, 380, 220), ink.paper);
  s.shade(ellipse(390, 380, 220), ink.sand, [600, 580], [300, 260]);
  [36, 88, 60].forEach((size, i) => {
    for (const side of [-1, 1])
      s.line(
        stroke([390 + side * (104 + i * 36), 372 - size], [390 + side * (104 + i * 36), 372 + size]),
        i === 1 ? ink.vermilion : ink.marigold,
        17,
      );
  });
  s.fill(round(336, 226, 108, 212, 54), ink.indigo);
  s.shade(round(336, 226, 108, 212, 54), ink.night, [444, 438], [340, 260]);
  times(4, (i) => s.line(stroke([362, 278 + i * 30], [418, 278 + i * 30]), ink.denim, 7));
  s.line(curve([306, 386], [322, 466], [390, 494], [458, 466], [474, 386]), ink.indigo, 17);
  s.line(stroke([390, 494], [390, 540]), ink.indigo, 17);
  s.line(stroke([340, 544], [440, 544]), ink.indigo, 17);
}

export function tourReading(s: SvgDrawing) {
  s.background(ink.indigo);
  s.lamp([400, 150], 46, ink.paper, ink.marigold, 460, 0.9);
  s.line(stroke([400, -10], [400, 70]), ink.night, 9);
  s.fill(poly([316, 130], [362, 56], [438, 56], [484, 130]), ink.vermilion);
  s.fill(land(820, [-20, 640], [400, 610], [820, 640]), ink.brick);
  const [left, right] = [
    "M400 396C330 340 200 330 96 356L70 650C200 622 330 640 400 694Z",
    "M400 396C470 340 600 330 704 356L730 650C600 622 470 640 400 694Z",
  ];
  s.place({ y: 22 }, () => s.fill(left + right, ink.night, { opacity: 0.5 }));
  s.fill(left, ink.paper);
  s.fill(right, ink.paper);
  s.shade(left, ink.sand, [400, 560], [290, 540], 1.2);
  s.shade(right, ink.sand, [400, 560], [510, 540], 1.2);
  times(6, (i) => {
    const y = 424 + i * 38;
    s.line(curve([140 - i * 3, y - 18], [250, y - 20], [360, y + 14]), ink.indigo, 11);
    s.line(curve([440, y + 14], [550, y - 20], [(i === 5 ? 560 : 660) + i * 3, y - 18]), ink.indigo, 11);
  });
}

export function tourMore(s: SvgDrawing) {
  s.background(ink.sea);
  s.shade(whole, ink.teal, [0, 0], [600, 640]);
  s.fill(rect(-20, 590, 840, 240), ink.sand);
  const wall = rect(330, 110, 500, 482);
  s.fill(wall, ink.vermilion);
  s.shade(wall, ink.brick, [830, 590], [360, 180]);
  s.fill(rect(330, 92, 500, 30), ink.plum);
  s.fill(rect(470, 214, 190, 300), ink.paper);
  s.glow(rect(470, 214, 190, 300), ink.marigold, [565, 400], 210, 1.4);
  s.fill(poly([470, 214], [424, 190], [424, 552], [470, 514]), ink.indigo);
  s.fill(ellipse(436, 372, 7), ink.marigold);
  s.fill(poly([440, 514], [690, 514], [690, 592], [440, 592]), ink.clay);
  const ramp = poly([440, 514], [440, 592], [-20, 742], [-20, 700]);
  s.fill(poly([440, 514], [690, 514], [420, 742], [-20, 742]), ink.paper);
  s.shade(poly([440, 514], [690, 514], [420, 742], [-20, 742]), ink.marigold, [560, 514], [240, 742]);
  s.fill(ramp, ink.sand, { opacity: 0.5 });
  s.line(stroke([690, 440], [430, 640]), ink.plum, 13);
  times(3, (i) => s.line(stroke([680 - i * 120, 448 + i * 92], [680 - i * 120, 524 + i * 98]), ink.plum, 11));
}
