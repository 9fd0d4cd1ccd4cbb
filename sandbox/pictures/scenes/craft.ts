import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { poly, rect, stroke, times } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export function loomWeaver(s: Sheet) {
  s.ground(ink.plum);
  const light = poly([760, -20], [1060, -20], [1300, 300], [1300, 740], [500, 740]);
  s.shade(light, ink.brick, [900, 0], [900, 700], 0.9);
  s.fill(rect(800, 40, 190, 200), ink.marigold);
  s.fill(rect(890, 40, 10, 200), ink.plum);
  s.fill(rect(800, 134, 190, 9), ink.plum);
  figure(s, { x: 650, y: 560, size: 520, dress: "kurta", main: ink.paper, second: ink.vermilion, dark: ink.plum, head: "turban", lean: 24, sits: true, flip: true, hands: [[38, -26], [30, -18]] });
  s.fill(poly([60, 410], [1220, 410], [1400, 760], [-120, 760]), ink.night);
  const colours = [ink.vermilion, ink.marigold, ink.vermilion, ink.paper, ink.teal, ink.sea];
  times(58, (i) => s.line(stroke([100 + i * 19, 420], [-180 + i * 28.4, 740]), colours[Math.floor(i / 3) % 6] as string, 5));
  s.fill(rect(40, 396, 1200, 30), ink.clay);
  s.fill(rect(40, 414, 1200, 12), ink.umber);
}
