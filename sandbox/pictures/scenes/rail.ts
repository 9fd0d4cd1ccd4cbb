/*
 * Paints three railway pictures, each by one function that draws on the SvgDrawing it is given and
 * keeps nothing afterwards. Depth is made in three ways: the night train maps flat patches onto
 * slanted four-cornered surfaces, the platform draws its large planes towards one vanishing point,
 * and the metro strokes a single curve several times at different heights. All three work from
 * back to front, so a moved call can hide or uncover things.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { curve, areaBelowCurve, createPerspective, polygon, rect, polyline, repeat, type Point } from "../kit/path";
import { drawGlints, drawWindows } from "../kit/things";

export function nightTrain(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.shade(rect(0, 0, 1280, 500), ink.night, [1280, 0], [300, 300]);
  svg.lamp([330, 170], 84, ink.paper, ink.denim, 330, 0.9);
  svg.fill(areaBelowCurve(560, [-20, 420], [180, 350], [420, 430], [700, 400], [1300, 440]), ink.night);
  svg.fill(rect(-20, 500, 1320, 240), ink.teal);
  svg.shade(rect(-20, 500, 1320, 240), ink.night, [1000, 740], [400, 480]);
  // The moon's path on the water: 160 wide from x 250, so its middle is at 330, right under the
  // lamp.
  svg.shade(rect(250, 500, 160, 240), ink.paper, [330, 500], [330, 720], 0.8);
  // The first coordinate climbs the side of the train and the second runs along it, from the near
  // end at the right to the far end at the left. The bridge uses the same order, so the two run
  // side by side.
  const trainSide = createPerspective([1300, 470], [1300, 190], [-60, 300], [-60, 350], 2.6);
  const bridge = createPerspective([1300, 540], [1300, 470], [-60, 350], [-60, 368], 2.6);
  repeat(7, (i) => {
    // Piers stand at 0.06 to 0.96 of the length and are 0.035 wide, so the last still ends on the
    // bridge, at 0.995. Their feet rise by 8 per pier, and the second polygon carries each on as a
    // reflection down to 740.
    const v = 0.06 + i * 0.15;
    const [a, b] = [bridge.at(0, v), bridge.at(0, v + 0.035)];
    svg.fill(polygon(a, b, [b[0], 560 - i * 8], [a[0], 566 - i * 8]), ink.plum);
    svg.fill(polygon([a[0], 566 - i * 8], [b[0], 560 - i * 8], [b[0] - 6, 740], [a[0] + 6, 740]), ink.night, {
      opacity: 0.45,
    });
  });
  svg.fill(bridge.patch(0, 0, 1, 1), ink.brick);
  repeat(24, (i) => svg.fill(bridge.patch(0.1, i / 24, 0.8, 0.012), ink.plum));
  svg.fill(trainSide.patch(0, 0, 1, 1), ink.vermilion);
  svg.shade(trainSide.patch(0, 0, 1, 1), ink.brick, [-60, 300], [900, 300]);
  svg.fill(trainSide.patch(0.34, 0, 0.4, 1), ink.plum);
  // Slots 5, 11 and 17 become thin full-height joints between coaches. The others get a window,
  // brighter at 2, 9 and 16.
  repeat(22, (i) => {
    if (i % 6 === 5) svg.fill(trainSide.patch(0, i / 22 + 0.02, 1, 0.008), ink.night);
    else svg.fill(trainSide.patch(0.4, i / 22, 0.28, 0.03), i % 7 === 2 ? ink.paper : ink.marigold);
  });
  // A point on the lower edge of the second window, which spans 1 / 22 to about 1.66 / 22. The
  // head and shoulders are built up from there, after the window is lit.
  const [x, y] = trainSide.at(0.4, 1.5 / 22);
  svg.fill(polygon([x - 30, y], [x - 30, y - 40], [x - 14, y - 52], [x + 2, y - 40], [x + 8, y]), ink.night);
  drawGlints(svg, [380, 580], [860, 130], 30, ink.marigold, 5, 110);
}

export function railwayPlatform(svg: SvgDrawing) {
  const vanishingPoint: Point = [980, 300];
  svg.background(ink.sand);
  svg.shade(rect(600, 60, 680, 420), ink.marigold, [980, 300], [600, 240]);
  svg.fill(polygon([760, 320], [860, 268], [920, 290], [1040, 262], [1300, 310], [1300, 340], [760, 340]), ink.sea);
  svg.fill(polygon(vanishingPoint, [1300, 400], [1300, 740], [700, 740]), ink.clay);
  svg.shade(polygon(vanishingPoint, [1300, 400], [1300, 740], [700, 740]), ink.plum, [1100, 740], [990, 330]);
  // Carries each rail on to 1.8 times its distance from 980, the x of the vanishing point: 860
  // ends at 764 and 1130 at 1250.
  for (const x of [860, 1130]) svg.line(polyline(vanishingPoint, [x + (x - 980) * 0.8, 760]), ink.paper, 9);
  const floor = polygon([-20, 470], vanishingPoint, [640, 740], [-20, 740]);
  svg.fill(floor, ink.rose);
  svg.shade(floor, ink.brick, [-20, 600], [700, 430], 0.9);
  svg.fill(polygon(vanishingPoint, [640, 740], [704, 740]), ink.paper);
  const roof = polygon([-20, -20], [1160, -20], vanishingPoint, [-20, 170]);
  svg.fill(roof, ink.indigo);
  svg.shade(roof, ink.night, [0, 60], [960, 260]);
  repeat(7, (i) => svg.line(polyline(vanishingPoint, [-20 + i * 190, -20]), ink.teal, 5));
  svg.fill(polygon([1160, -20], [1240, -20], vanishingPoint), ink.vermilion);
  // Overlaps the roof by 2 and the floor by 4 at the left edge, so no background shows along the
  // seams.
  const wall = polygon([-20, 168], vanishingPoint, [-20, 474]);
  svg.fill(wall, ink.teal);
  svg.shade(wall, ink.night, [-20, 300], [760, 300]);
  for (const [x, w] of [
    [214, 30],
    [560, 20],
    [740, 12],
    [840, 7],
  ] as const) {
    // Top and foot lie on lines through 980, 300, so pillars shrink with distance: at x 214 one
    // runs from about 70 to 622, at 840 from 258 to about 359. These numbers repeat vanishingPoint
    // and must change with it.
    const foot = 300 + (980 - x) * 0.42;
    const top = 300 - (980 - x) * 0.3;
    svg.fill(rect(x, top, w, foot - top), ink.marigold);
    svg.fill(rect(x, top, w * 0.4, foot - top), ink.clay);
    svg.fill(
      polygon(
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
    mainColour: ink.paper,
    lowerColour: ink.paper,
    secondColour: ink.vermilion,
    headStyle: "turban",
    hands: [
      [12, -46],
      [9, -48],
    ],
  };
  drawFigureShadow(svg, traveller, [-0.75, 0.25], ink.plum, 0.6);
  svg.fill(polygon([300, 560], [420, 560], [420, 654], [300, 654]), ink.vermilion);
  svg.fill(polygon([300, 560], [330, 540], [450, 540], [420, 560]), ink.rose);
  svg.fill(polygon([420, 560], [450, 540], [450, 632], [420, 654]), ink.brick);
  svg.line(polyline([300, 596], [420, 596]), ink.brick, 4);
  svg.fill(rect(350, 588, 20, 18), ink.marigold);
  drawFigure(svg, traveller);
}

export function cityMetro(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 500), ink.marigold, [700, 480], [640, 60]);
  const back: [number, number, number][] = [
    [-20, 210, 150],
    [150, 120, 120],
    [300, 250, 170],
    [700, 170, 110],
    [840, 260, 130],
    [1000, 90, 140],
    [1160, 200, 160],
  ];
  for (const [x, y, w] of back) svg.fill(rect(x, y, w, 600), ink.clay);
  const front: [number, number, number, string][] = [
    [40, 300, 190, ink.brick],
    [560, 330, 150, ink.brick],
    [900, 280, 180, ink.plum],
    [1100, 330, 220, ink.brick],
  ];
  // The index plus 3 hands drawWindows a different last number for each building.
  front.forEach(([x, y, w, colour], i) => {
    svg.fill(rect(x, y, w, 500), colour);
    svg.shade(rect(x, y, w, 500), ink.night, [x + w, 720], [x, 360]);
    drawWindows(
      svg,
      [x + 10, y + 14],
      [w - 20, 300],
      [5, 9],
      [ink.plum, ink.marigold, ink.plum, ink.night, ink.rose],
      i + 3,
    );
  });
  const track: Point[] = [
    [-60, 470],
    [200, 440],
    [460, 420],
    [760, 440],
    [1040, 500],
    [1340, 600],
  ];
  // Moves the whole track down by dy, or up if it is negative. The strokes below all use it, so
  // rails and train stay parallel when a point changes.
  const shift = (dy: number) => curve(...track.map(([x, y]): Point => [x, y + dy]));
  for (const [x, y, w] of [
    [120, 460, 34],
    [440, 436, 36],
    [780, 460, 42],
    [1120, 540, 54],
  ] as const) {
    // Pillars go in before the track, which covers their tops. The head flares to 2.8 times the
    // width: for the first, from about 72 to 168.
    svg.fill(polygon([x - w / 2, y], [x + w / 2, y], [x + w / 2, 740], [x - w / 2, 740]), ink.night);
    svg.fill(
      polygon([x - w * 1.4, y + 20], [x + w * 1.4, y + 20], [x + w / 2, y + 80], [x - w / 2, y + 80]),
      ink.night,
    );
  }
  svg.line(shift(46), ink.night, 54);
  svg.line(shift(30), ink.indigo, 40);
  svg.line(shift(16), ink.sand, 6);
  // The train is one stroke 104 wide, centred 42 above the track, so it reaches from about 94
  // above to 10 below where the track is level.
  svg.line(shift(-42), ink.paper, 104, { hasFlatEnds: true });
  svg.line(shift(-4), ink.vermilion, 20);
  // Dashes make the windows: four of 46 with gaps of 10, then a gap of 34, repeating every 248
  // along the curve.
  svg.line(shift(-58), ink.night, 38, { hasFlatEnds: true, dash: "46 10 46 10 46 10 46 34" });
  // A dash just 5 long on a stroke 98 wide gives a thin bar across the train, 3 short of its edge
  // on both sides.
  svg.line(shift(-42), ink.denim, 98, { hasFlatEnds: true, dash: "5 253" });
}
