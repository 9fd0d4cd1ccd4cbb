import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure, shadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { curve, land, plane, poly, rect, stroke, times, type Point } from "../kit/path";
import { glints, windows } from "../kit/things";

export function nightTrain(s: SvgDrawing) {
  s.background(ink.indigo);
  s.shade(rect(0, 0, 1280, 500), ink.night, [1280, 0], [300, 300]);
  s.lamp([330, 170], 84, ink.paper, ink.denim, 330, 0.9);
  s.fill(land(560, [-20, 420], [180, 350], [420, 430], [700, 400], [1300, 440]), ink.night);
  s.fill(rect(-20, 500, 1320, 240), ink.teal);
  s.shade(rect(-20, 500, 1320, 240), ink.night, [1000, 740], [400, 480]);
  s.shade(rect(250, 500, 160, 240), ink.paper, [330, 500], [330, 720], 0.8);
  const side = plane([1300, 470], [1300, 190], [-60, 300], [-60, 350], 2.6);
  const deck = plane([1300, 540], [1300, 470], [-60, 350], [-60, 368], 2.6);
  times(7, (i) => {
    const v = 0.06 + i * 0.15;
    const [a, b] = [deck.at(0, v), deck.at(0, v + 0.035)];
    s.fill(poly(a, b, [b[0], 560 - i * 8], [a[0], 566 - i * 8]), ink.plum);
    s.fill(poly([a[0], 566 - i * 8], [b[0], 560 - i * 8], [b[0] - 6, 740], [a[0] + 6, 740]), ink.night, {
      opacity: 0.45,
    });
  });
  s.fill(deck.patch(0, 0, 1, 1), ink.brick);
  times(24, (i) => s.fill(deck.patch(0.1, i / 24, 0.8, 0.012), ink.plum));
  s.fill(side.patch(0, 0, 1, 1), ink.vermilion);
  s.shade(side.patch(0, 0, 1, 1), ink.brick, [-60, 300], [900, 300]);
  s.fill(side.patch(0.34, 0, 0.4, 1), ink.plum);
  times(22, (i) => {
    if (i % 6 === 5) s.fill(side.patch(0, i / 22 + 0.02, 1, 0.008), ink.night);
    else s.fill(side.patch(0.4, i / 22, 0.28, 0.03), i % 7 === 2 ? ink.paper : ink.marigold);
  });
  const [x, y] = side.at(0.4, 1.5 / 22);
  s.fill(poly([x - 30, y], [x - 30, y - 40], [x - 14, y - 52], [x + 2, y - 40], [x + 8, y]), ink.night);
  glints(s, [380, 580], [860, 130], 30, ink.marigold, 5, 110);
}

export function railwayPlatform(s: SvgDrawing) {
  const eye: Point = [980, 300];
  s.background(ink.sand);
  s.shade(rect(600, 60, 680, 420), ink.marigold, [980, 300], [600, 240]);
  s.fill(poly([760, 320], [860, 268], [920, 290], [1040, 262], [1300, 310], [1300, 340], [760, 340]), ink.sea);
  s.fill(poly(eye, [1300, 400], [1300, 740], [700, 740]), ink.clay);
  s.shade(poly(eye, [1300, 400], [1300, 740], [700, 740]), ink.plum, [1100, 740], [990, 330]);
  for (const x of [860, 1130]) s.line(stroke(eye, [x + (x - 980) * 0.8, 760]), ink.paper, 9);
  const floor = poly([-20, 470], eye, [640, 740], [-20, 740]);
  s.fill(floor, ink.rose);
  s.shade(floor, ink.brick, [-20, 600], [700, 430], 0.9);
  s.fill(poly(eye, [640, 740], [704, 740]), ink.paper);
  const roof = poly([-20, -20], [1160, -20], eye, [-20, 170]);
  s.fill(roof, ink.indigo);
  s.shade(roof, ink.night, [0, 60], [960, 260]);
  times(7, (i) => s.line(stroke(eye, [-20 + i * 190, -20]), ink.teal, 5));
  s.fill(poly([1160, -20], [1240, -20], eye), ink.vermilion);
  const wall = poly([-20, 168], eye, [-20, 474]);
  s.fill(wall, ink.teal);
  s.shade(wall, ink.night, [-20, 300], [760, 300]);
  for (const [x, w] of [
    [214, 30],
    [560, 20],
    [740, 12],
    [840, 7],
  ] as const) {
    const foot = 300 + (980 - x) * 0.42;
    const top = 300 - (980 - x) * 0.3;
    s.fill(rect(x, top, w, foot - top), ink.marigold);
    s.fill(rect(x, top, w * 0.4, foot - top), ink.clay);
    s.fill(
      poly(
        [x, foot],
        [x + w, foot],
        [x - 200 * (w / 30), foot + 190 * (w / 30)],
        [x - 270 * (w / 30), foot + 190 * (w / 30)],
      ),
      ink.plum,
      { opacity: 0.5 },
    );
  }
  const traveller: Figure = {
    x: 470,
    y: 650,
    size: 400,
    dress: "kurta",
    main: ink.paper,
    lower: ink.paper,
    second: ink.vermilion,
    head: "turban",
    hands: [
      [12, -46],
      [9, -48],
    ],
  };
  shadow(s, traveller, [-0.75, 0.25], ink.plum, 0.6);
  s.fill(poly([300, 560], [420, 560], [420, 654], [300, 654]), ink.vermilion);
  s.fill(poly([300, 560], [330, 540], [450, 540], [420, 560]), ink.rose);
  s.fill(poly([420, 560], [450, 540], [450, 632], [420, 654]), ink.brick);
  s.line(stroke([300, 596], [420, 596]), ink.brick, 4);
  s.fill(rect(350, 588, 20, 18), ink.marigold);
  figure(s, traveller);
}

export function cityMetro(s: SvgDrawing) {
  s.background(ink.rose);
  s.shade(rect(0, 0, 1280, 500), ink.marigold, [700, 480], [640, 60]);
  const back: [number, number, number][] = [
    [-20, 210, 150],
    [150, 120, 120],
    [300, 250, 170],
    [700, 170, 110],
    [840, 260, 130],
    [1000, 90, 140],
    [1160, 200, 160],
  ];
  for (const [x, y, w] of back) s.fill(rect(x, y, w, 600), ink.clay);
  const front: [number, number, number, string][] = [
    [40, 300, 190, ink.brick],
    [560, 330, 150, ink.brick],
    [900, 280, 180, ink.plum],
    [1100, 330, 220, ink.brick],
  ];
  front.forEach(([x, y, w, colour], i) => {
    s.fill(rect(x, y, w, 500), colour);
    s.shade(rect(x, y, w, 500), ink.night, [x + w, 720], [x, 360]);
    windows(s, [x + 10, y + 14], [w - 20, 300], [5, 9], [ink.plum, ink.marigold, ink.plum, ink.night, ink.rose], i + 3);
  });
  const track: Point[] = [
    [-60, 470],
    [200, 440],
    [460, 420],
    [760, 440],
    [1040, 500],
    [1340, 600],
  ];
  const shift = (dy: number) => curve(...track.map(([x, y]): Point => [x, y + dy]));
  for (const [x, y, w] of [
    [120, 460, 34],
    [440, 436, 36],
    [780, 460, 42],
    [1120, 540, 54],
  ] as const) {
    s.fill(poly([x - w / 2, y], [x + w / 2, y], [x + w / 2, 740], [x - w / 2, 740]), ink.night);
    s.fill(poly([x - w * 1.4, y + 20], [x + w * 1.4, y + 20], [x + w / 2, y + 80], [x - w / 2, y + 80]), ink.night);
  }
  s.line(shift(46), ink.night, 54);
  s.line(shift(30), ink.indigo, 40);
  s.line(shift(16), ink.sand, 6);
  s.line(shift(-42), ink.paper, 104, { butt: true });
  s.line(shift(-4), ink.vermilion, 20);
  s.line(shift(-58), ink.night, 38, { butt: true, dash: "46 10 46 10 46 10 46 34" });
  s.line(shift(-42), ink.denim, 98, { butt: true, dash: "5 253" });
}
