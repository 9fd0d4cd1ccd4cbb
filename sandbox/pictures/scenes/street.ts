import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, chance, ellipse, poly, rect, round, stroke, times } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export function monsoonStreet(s: Sheet) {
  const r = chance(4);
  s.ground(ink.sea);
  s.shade(rect(0, 0, 1280, 420), ink.mist, [560, 420], [560, 60]);
  s.fill(poly([300, 130], [420, 130], [420, 170], [480, 170], [480, 420], [300, 420]), ink.denim);
  s.fill(poly([640, 210], [730, 210], [730, 250], [800, 250], [800, 420], [640, 420]), ink.denim);
  const left = poly([-20, -20], [250, -20], [250, 40], [350, 90], [350, 440], [-20, 500]);
  const right = poly([1300, -20], [960, -20], [960, 60], [830, 130], [830, 430], [1300, 510]);
  s.fill(left, ink.teal);
  s.fill(right, ink.indigo);
  s.shade(left, ink.night, [-20, 100], [330, 200]);
  s.shade(right, ink.night, [1300, 100], [850, 200]);
  times(3, (i) => s.fill(poly([30 + i * 100, 90 + i * 28], [90 + i * 94, 106 + i * 26], [90 + i * 94, 215 + i * 14], [30 + i * 100, 208 + i * 14]), i === 1 ? ink.marigold : ink.night));
  times(3, (i) => s.fill(poly([1240 - i * 130, 90 + i * 30], [1160 - i * 124, 108 + i * 30], [1160 - i * 124, 225 + i * 14], [1240 - i * 130, 220 + i * 14]), i === 0 ? ink.marigold : ink.night));
  s.fill(poly([-20, 270], [370, 285], [350, 335], [-20, 345]), ink.brick);
  s.fill(poly([1300, 270], [810, 290], [836, 336], [1300, 350]), ink.clay);
  const road = rect(-20, 425, 1320, 320);
  s.fill(road, ink.teal);
  s.shade(road, ink.night, [640, 760], [640, 440], 0.95);
  s.shade(rect(330, 425, 520, 300), ink.mist, [580, 425], [580, 620], 0.9);
  // an autorickshaw waits with its light on
  s.fill(round(392, 300, 150, 140, 34), ink.night);
  s.fill(round(412, 318, 110, 52, 14), ink.denim);
  s.fill(rect(392, 372, 150, 14), ink.marigold);
  s.lamp([466, 404], 13, ink.paper, ink.marigold, 110, 0.9);
  s.fill(rect(454, 446, 24, 120), ink.marigold, { opacity: 0.7 });
  const her = { x: 770, y: 610, size: 330, main: ink.marigold, second: ink.brick, flip: true, step: 12, hands: [[8, -54], [9, -76]] as [[number, number], [number, number]] };
  s.cast([770, 612], [0, -0.55], 0.55, () => {
    s.fill(ellipse(-20, -290, 210, 96), ink.brick);
    s.fill(rect(-36, -260, 72, 250), ink.plum);
  });
  figure(s, her);
  const umbrella = "M520 330C530 190 650 128 744 124C850 124 968 200 984 336Q944 300 906 334Q868 296 826 332Q786 292 740 330Q694 292 650 330Q612 296 580 330Q548 304 520 330Z";
  s.line(stroke([744, 110], [742, 420]), ink.night, 6);
  s.fill(umbrella, ink.vermilion);
  s.shade(umbrella, ink.brick, [990, 260], [700, 180]);
  s.fill("M744 124C690 160 650 230 650 330Q694 292 740 330Z", ink.rose, { opacity: 0.5 });
  times(90, () => {
    const [x, y, l] = [r.between(-20, 1280), r.between(-20, 640), r.between(26, 76)];
    s.line(stroke([x, y], [x - l * 0.28, y + l]), ink.paper, r.pick([1.6, 2.4]), { opacity: 0.7 });
  });
  times(26, () => {
    const [x, y] = [r.between(20, 1260), r.between(470, 710)];
    s.line(blob([x - 15, y], [x, y - 3.5], [x + 15, y], [x, y + 3.5]), ink.mist, 1.8, { opacity: 0.7 });
  });
}
