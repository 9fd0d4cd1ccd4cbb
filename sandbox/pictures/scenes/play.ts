import { figure, shadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, ellipse, poly, rect, stroke, times, type Point } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export function cricketGround(s: Sheet) {
  s.ground(ink.sand);
  s.shade(rect(0, 0, 1280, 720), ink.marigold, [0, 0], [900, 600], 0.95);
  s.fill(poly([380, 96], [600, 96], [1240, 740], [560, 740]), ink.paper, { opacity: 0.6 });
  s.fill(rect(-20, -20, 1320, 96), ink.teal);
  s.shade(rect(-20, -20, 1320, 96), ink.night, [1280, 0], [300, 40]);
  s.fill(rect(-20, 70, 1320, 12), ink.brick);
  const sun: Point = [1.15, 0.42];
  const children: Figure[] = [
    { x: 462, y: 176, size: 120, dress: "shirt", main: ink.vermilion, lower: ink.indigo, head: "short", step: 22, lean: 10, hands: [[14, -60], [6, -112]] },
    { x: 150, y: 250, size: 140, dress: "shirt", main: ink.paper, lower: ink.brick, head: "cap", second: ink.vermilion, step: 8, lean: 20, hands: [[16, -46], [14, -42]] },
    { x: 940, y: 190, size: 126, dress: "shirt", main: ink.teal, lower: ink.plum, head: "braid", flip: true, step: 6, lean: 15, hands: [[16, -46], [14, -42]] },
    { x: 1140, y: 330, size: 160, dress: "shirt", main: ink.marigold, lower: ink.indigo, head: "short", flip: true, step: 14, hands: [[14, -58], [16, -62]] },
  ];
  const batter: Figure = { x: 640, y: 560, size: 330, dress: "shirt", main: ink.teal, second: ink.vermilion, lower: ink.night, head: "cap", flip: true, step: 26, lean: 14, hands: [[24, -62], [26, -56]] };
  const bat = () => s.place({ x: 552, y: 366, turn: 38 }, () => {
    s.fill(rect(-5, -8, 10, 50), ink.night);
    s.fill(poly([-14, 40], [14, 40], [17, 170], [-17, 170]), ink.paper);
    s.fill(rect(4, 42, 11, 126), ink.clay);
  });
  for (const child of [...children, batter]) shadow(s, child, sun, ink.plum, 0.72);
  children.forEach((child) => figure(s, child));
  times(3, (i) => {
    s.cast([770 + i * 24, 586], sun, 0.72, () => s.fill(rect(0, -120, 9, 120), ink.plum));
    s.fill(rect(770 + i * 24, 466, 9, 122), ink.brick);
  });
  figure(s, batter);
  bat();
  s.fill(ellipse(392, 420, 13), ink.vermilion);
  s.line(stroke([398, 400], [440, 300]), ink.paper, 3, { opacity: 0.8 });
  s.fill(blob([380, 512], [410, 506], [436, 514], [408, 520]), ink.plum, { opacity: 0.6 });
}
