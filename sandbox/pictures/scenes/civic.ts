import { ink } from "../kit/inks";
import { blob, curve, poly, rect, round, stroke, times } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export function ballotBox(s: Sheet) {
  s.ground(ink.marigold);
  s.shade(rect(0, 0, 1280, 720), ink.vermilion, [1280, 720], [300, 60], 0.9);
  s.fill(poly([-20, 560], [1300, 560], [1300, 740], [-20, 740]), ink.brick);
  s.fill(poly([860, 560], [1300, 640], [1300, 740], [860, 740]), ink.plum);
  const front = poly([330, 410], [860, 410], [840, 740], [350, 740]);
  const top = poly([330, 410], [430, 330], [780, 330], [860, 410]);
  s.fill(front, ink.indigo);
  s.shade(front, ink.night, [860, 500], [400, 440]);
  s.fill(top, ink.denim);
  s.fill(poly([470, 362], [732, 362], [744, 378], [460, 378]), ink.night);
  s.fill(round(530, 520, 130, 110, 10), ink.marigold);
  s.line(stroke([562, 574], [588, 602], [634, 546]), ink.night, 13);
  const paper = poly([505, 150], [700, 128], [718, 371], [484, 371]);
  s.fill(paper, ink.paper);
  s.shade(paper, ink.rose, [700, 380], [560, 200], 0.8);
  times(3, (i) => s.line(stroke([528, 214 + i * 44], [600, 207 + i * 44]), ink.denim, 7));
  // the hand: back, then fingers, then the thumb in front
  s.fill(poly([1000, -30], [1300, -30], [1300, 200], [930, 190]), ink.paper);
  s.fill(poly([1140, -30], [1300, -30], [1300, 210], [1060, 196]), ink.mist);
  s.fill(blob([1010, 10], [900, 6], [800, 40], [752, 110], [790, 200], [900, 214], [990, 180]), ink.skin);
  const fingers = [[842, 190, 752, 232, 690, 236], [820, 160, 730, 196, 664, 196], [806, 122, 716, 152, 650, 150]] as const;
  fingers.forEach(([a, b, c, d, e, f]) => {
    s.line(curve([a, b + 4], [c, d + 4], [e, f + 4]), ink.umber, 42);
    s.line(curve([a, b], [c, d], [e, f]), ink.skin, 38);
  });
  s.line(curve([840, 70], [720, 84], [628, 112]), ink.umber, 46);
  s.line(curve([840, 66], [720, 78], [628, 106]), ink.skin, 42);
  s.line(stroke([650, 98], [634, 103]), ink.night, 40);
  s.line(stroke([624, 106], [616, 110]), ink.rose, 18);
}
