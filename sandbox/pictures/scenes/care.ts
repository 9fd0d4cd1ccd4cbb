/*
 * Two wide care scenes are painted from back to front: a hospital corridor with a walking nurse
 * and a seated patient, and a health worker crossing a rope bridge. Nothing is returned; the
 * functions only add shapes to the drawing they are given, and a later shape covers an earlier
 * one. The corridor hangs its doors and windows on perspective grids, while the bridge takes its
 * ropes and planks from two height functions, so moving a grid corner or changing a curve carries
 * the attached details along.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  curve,
  ellipse,
  areaBelowCurve,
  createPerspective,
  polygon,
  rect,
  roundedRect,
  polyline,
  repeat,
  type Point,
} from "../kit/path";
import { drawGlints } from "../kit/things";

export function hospitalCorridor(svg: SvgDrawing) {
  svg.background(ink.mist);
  // The corner order matters, because the shapes below pick corners by index: bottom left, bottom
  // right, top right, top left. The floor joins 0 and 1, the ceiling 2 and 3.
  const farWall = [
    [800, 390],
    [960, 390],
    [960, 200],
    [800, 200],
  ] as const;
  const floor = polygon([-500, 860], [1500, 860], farWall[1], farWall[0]);
  svg.fill(polygon([-500, -260], [1500, -260], farWall[2], farWall[3]), ink.paper);
  svg.fill(floor, ink.sea);
  svg.shade(floor, ink.teal, [300, 760], [860, 400]);
  const leftWall = createPerspective([-500, 860], [-500, -260], farWall[3], farWall[0], 4);
  svg.fill(leftWall.patch(0, 0, 1, 1), ink.teal);
  svg.shade(leftWall.patch(0, 0, 1, 1), ink.night, [-20, 300], [780, 300]);
  // The far corners are written out here and for the right wall, so they must be changed by hand
  // whenever farWall moves.
  const wall = createPerspective([-500, 860], [-500, -260], [800, 200], [800, 390], 4);
  repeat(4, (i) => {
    // Doors start at 0.13, 0.33, 0.53 and 0.73 along the wall and are 0.09 wide. The paper panel
    // is inset by 0.02, and 0.02 + 0.05 + 0.02 fills that width, so it sits centred.
    const v = 0.13 + i * 0.2;
    svg.fill(wall.patch(0.02, v, 0.64, 0.09), ink.marigold);
    svg.fill(wall.patch(0.4, v + 0.02, 0.16, 0.05), ink.paper);
  });
  const rightWall = createPerspective([1500, 860], [1500, -260], [960, 200], [960, 390], 3);
  svg.fill(rightWall.patch(0, 0, 1, 1), ink.sea);
  repeat(5, (i) => {
    const v = i * 0.19 + 0.02;
    svg.fill(rightWall.patch(0.4, v, 0.4, 0.13), ink.paper);
    const [a, b] = [rightWall.at(0, v), rightWall.at(0, v + 0.13)];
    // Throws a point at the foot of the wall across the floor, to just past x 840, and slightly
    // down. (1500, 860) goes to (774, 975), while the distant (960, 390) goes to (828, 392), so
    // the light patches shrink with distance.
    const projectToFloor = (p: Point): Point => [p[0] - (p[0] - 840) * 1.1, p[1] + (p[1] - 380) * 0.24];
    svg.fill(polygon(a, b, projectToFloor(b), projectToFloor(a)), ink.paper, { opacity: 0.75 });
  });
  svg.fill(polygon(...farWall), ink.paper);
  svg.glow(rect(500, 0, 760, 700), ink.paper, [880, 300], 260, 0.9);
  // Held in a constant because the shadow and the figure need the same pose. The shadow goes down
  // now, but the nurse is drawn last so that she stands in front of the wheelchair.
  const nurse: Figure = {
    x: 450,
    y: 650,
    size: 440,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    lowerColour: ink.paper,
    shadowColour: ink.teal,
    headStyle: "bun",
    lean: 9,
    step: 18,
    hands: [
      [37, -56],
      [33, -54],
    ],
  };
  drawFigureShadow(svg, nurse, [-0.55, 0.14], ink.indigo, 0.55);
  svg.fill(ellipse(640, 660, 130, 14), ink.indigo, { opacity: 0.5 });
  drawFigure(svg, {
    x: 664,
    y: 560,
    size: 440,
    dress: "shirt",
    mainColour: ink.denim,
    lowerColour: ink.vermilion,
    headStyle: "grey",
    isSitting: true,
    hands: [
      [16, -14],
      [19, -13],
    ],
  });
  const blanket = blob([630, 500], [760, 500], [790, 560], [784, 630], [730, 630], [720, 566], [630, 566]);
  svg.fill(blanket, ink.vermilion);
  svg.shade(blanket, ink.brick, [660, 640], [760, 500]);
  svg.line(curve([592, 404], [606, 420], [612, 560], [740, 566]), ink.night, 10);
  // The spokes below end exactly on this rim, at 650 ± 68 and 588 ± 68, so a new radius means new
  // spokes. The small wheel reaches y 657 against 656 here, which keeps both on one floor line.
  svg.line(ellipse(650, 588, 68), ink.night, 10);
  svg.line(polyline([650, 520], [650, 656]), ink.night, 3);
  svg.line(polyline([582, 588], [718, 588]), ink.night, 3);
  svg.line(ellipse(782, 640, 17), ink.night, 8);
  drawFigure(svg, nurse);
}

export function healthWorker(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 400), ink.paper, [900, 360], [700, 40]);
  svg.fill(areaBelowCurve(740, [-20, 230], [260, 120], [520, 270], [760, 200], [1020, 90], [1300, 210]), ink.sea);
  svg.fill(areaBelowCurve(740, [-20, 330], [220, 300], [560, 420], [860, 330], [1300, 300]), ink.teal);
  const gorge = polygon([300, 740], [430, 470], [900, 450], [1060, 740]);
  svg.fill(gorge, ink.mist);
  svg.shade(gorge, ink.denim, [660, 760], [660, 460]);
  drawGlints(svg, [430, 490], [440, 200], 18, ink.paper, 7, 120);
  const leftBank = blob([-60, 470], [160, 500], [290, 540], [330, 640], [300, 780], [-60, 780]);
  const rightBank = blob([1340, 430], [1130, 470], [1010, 520], [980, 640], [1040, 780], [1340, 780]);
  // The cast makes the rows tuples; without it TypeScript would infer arrays of mixed strings and
  // number lists, and the destructured values would not fit fill and shade.
  for (const [bank, from, to] of [
    [leftBank, [0, 760], [260, 500]],
    [rightBank, [1280, 760], [1020, 480]],
  ] as [string, Point, Point][]) {
    svg.fill(bank, ink.brick);
    svg.shade(bank, ink.night, from, to);
  }
  // Height of the walkway at x, a parabola that sags in the middle because y grows downwards: 560
  // at x 640, 488 at x 0 and 1280.
  const getDeckY = (x: number) => 560 - ((x - 640) / 640) ** 2 * 72;
  // The rope follows the deck but climbs faster towards the ends: it is 122 above the deck at the
  // centre (y 438) and 162 above it at x 0 (y 326).
  const getRailY = (x: number) => getDeckY(x) - 122 - ((x - 640) / 640) ** 2 * 40;
  const points = [-40, 160, 400, 640, 880, 1120, 1320];
  // The far rope is drawn before the figure and the near one after everything else, which puts the
  // walker between them.
  svg.line(curve(...points.map((x): Point => [x, getRailY(x) - 8])), ink.plum, 5);
  drawFigure(svg, {
    x: 590,
    y: 562,
    size: 410,
    mainColour: ink.paper,
    secondColour: ink.indigo,
    shadowColour: ink.denim,
    headStyle: "bun",
    step: 18,
    hands: [
      [14, -56],
      [13, -47],
    ],
  });
  svg.line(curve([580, 260], [640, 330], [668, 380]), ink.night, 6);
  const box = roundedRect(600, 366, 110, 92, 9);
  svg.fill(box, ink.vermilion);
  svg.shade(box, ink.brick, [712, 460], [630, 390]);
  svg.fill(rect(600, 384, 110, 10), ink.paper);
  svg.fill(ellipse(655, 426, 21), ink.paper);
  svg.fill("M655 411Q673 432 655 440Q637 432 655 411Z", ink.teal);
  svg.line(curve(...points.map((x): Point => [x, getDeckY(x) + 12])), ink.night, 20);
  // Flat ends keep the planks apart: rounded ends on a stroke 13 wide would add 6.5 to both ends
  // of a dash and close the gaps of 5.
  svg.line(curve(...points.map((x): Point => [x, getDeckY(x) + 5])), ink.marigold, 13, {
    hasFlatEnds: true,
    dash: "30 5",
  });
  repeat(17, (i) => {
    const x = 10 + i * 79;
    svg.line(polyline([x, getDeckY(x) + 12], [x, getRailY(x)]), ink.night, 3);
  });
  svg.line(curve(...points.map((x): Point => [x, getRailY(x)])), ink.night, 7);
}
