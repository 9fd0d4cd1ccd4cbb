/*
 * Supplies hair, beards and headgear that fit the head painted by `drawPortrait`, since their
 * coordinates are on the same 400 by 400 canvas. Most hairstyles are outlines passed to
 * `createHairShape`, which returns a drawing function that takes the canvas and a colour pair.
 * Curls, plaits, beards and headgear build their own paths instead. Nothing here sets the depth: a
 * piece lies behind or in front of the face depending on when the caller draws it.
 */
import type { SvgDrawing } from "./SvgDrawing";
import { drawLitShape } from "./face";
import { ink } from "./inks";
import { createRandom, curve, ellipse, repeat, type Point } from "./path";

/** Hair colour, and the colour of its highlights. */
export type HairColours = readonly [colour: string, light: string];

/**
 * The base colour comes first and the highlight second. Black and blue-black hair share the same
 * base and differ only in the highlight.
 */
export const blackHair: HairColours = [ink.night, ink.indigo];
export const blueBlackHair: HairColours = [ink.night, ink.denim];
export const brownHair: HairColours = [ink.umber, ink.clay];
export const greyHair: HairColours = [ink.denim, ink.mist];
export const whiteHair: HairColours = [ink.mist, ink.paper];

/**
 * Keeps the points and leaves canvas and colours to the later call. It must stay above the shapes
 * below, which call it while the module loads.
 */
const createHairShape =
  (...points: Point[]) =>
  (svg: SvgDrawing, [colour, light]: HairColours = blackHair) =>
    drawLitShape(svg, colour, light, ...points);

/**
 * Reaches down to y = 318, past the top of the shoulders at about 284. Drawn through
 * `drawBehindHead`, its lower end is partly covered by the clothes.
 */
export const drawLongHairBehind = createHairShape(
  [196, 44],
  [130, 66],
  [108, 140],
  [112, 220],
  [92, 290],
  [150, 318],
  [260, 316],
  [308, 286],
  [290, 220],
  [294, 130],
  [264, 62],
);
export const drawBobBehind = createHairShape(
  [200, 46],
  [140, 62],
  [116, 120],
  [118, 200],
  [138, 250],
  [200, 262],
  [264, 250],
  [284, 200],
  [286, 120],
  [262, 62],
);
export const drawTopKnot = createHairShape([200, 12], [170, 22], [160, 48], [176, 72], [224, 72], [242, 46], [230, 22]);
export const drawLowBun = createHairShape([262, 190], [292, 196], [302, 222], [288, 248], [262, 250], [246, 224]);

/**
 * The two halves overlap between x = 222 and 226, so no skin shows through at the parting.
 */
const drawHairLeftOfParting = createHairShape(
  [226, 62],
  [170, 56],
  [130, 92],
  [124, 168],
  [140, 186],
  [148, 138],
  [182, 112],
  [226, 88],
);
const drawHairRightOfParting = createHairShape(
  [222, 62],
  [262, 78],
  [280, 130],
  [276, 186],
  [262, 182],
  [256, 136],
  [236, 104],
  [222, 86],
);
/** Draws hair with a parting in the middle. */
export function drawPartedHair(svg: SvgDrawing, tone?: HairColours) {
  drawHairLeftOfParting(svg, tone);
  drawHairRightOfParting(svg, tone);
}

/** Combine it with `drawTopKnot`, `drawLowBun` or `drawPlait`. */
export const drawCombedBackHair = createHairShape(
  [200, 54],
  [150, 66],
  [128, 112],
  [131, 168],
  [142, 166],
  [150, 124],
  [174, 98],
  [200, 90],
  [228, 98],
  [252, 124],
  [259, 166],
  [271, 168],
  [273, 112],
  [250, 66],
);

/**
 * The points pass over the crown from left to right and come back along the hairline, which leaves
 * the forehead free. The other front styles follow the same pattern.
 */
export const drawCroppedHair = createHairShape(
  [138, 150],
  [130, 96],
  [158, 56],
  [214, 46],
  [262, 70],
  [272, 110],
  [263, 150],
  [254, 112],
  [226, 98],
  [180, 104],
  [150, 108],
);

/** Wavy at the front, shaved at the sides. */
export const drawQuiff = createHairShape(
  [140, 146],
  [134, 104],
  [126, 70],
  [158, 38],
  [212, 30],
  [258, 48],
  [272, 92],
  [262, 146],
  [256, 110],
  [232, 84],
  [196, 92],
  [158, 96],
);

export const drawSidePartedHair = createHairShape(
  [138, 156],
  [130, 108],
  [146, 66],
  [196, 48],
  [246, 60],
  [274, 100],
  [264, 156],
  [256, 120],
  [214, 106],
  [172, 84],
  [154, 112],
);

/**
 * Sets 44 curls in an arch from just below the left end of the horizontal, over the top, to just
 * below the right end. The same seed gives the same curls, and `size` scales their distance and
 * radius without changing the random sequence.
 */
export function drawCurls(svg: SvgDrawing, [colour, light]: HairColours = blackHair, { seed = 5, size = 1 } = {}) {
  const random = createRandom(seed);
  repeat(44, (i) => {
    const angle = Math.PI * (0.98 + (i / 43) * 1.04);
    const distance = random.between(58, 84) * size;
    svg.fill(
      ellipse(200 + Math.cos(angle) * distance * 0.92, 128 + Math.sin(angle) * distance, random.between(12, 19) * size),
      i % 4 || angle > 4.9 ? colour : light,
    );
  });
  // This fringe covers the gap between the arch and the forehead. It runs from x = 150 to 250, is
  // highest in the middle at y = 90 and drops to 102 at the ends. Neither `seed` nor `size`
  // affects it.
  repeat(9, (i) => svg.fill(ellipse(150 + i * 12.5, 90 + Math.abs(i - 4) * 3, 13), i % 3 ? colour : light));
}

const drawLeftTempleHair = createHairShape(
  [150, 88],
  [132, 110],
  [126, 156],
  [136, 174],
  [146, 150],
  [148, 120],
  [172, 92],
  [176, 76],
);
const drawRightTempleHair = createHairShape(
  [238, 82],
  [266, 108],
  [274, 156],
  [264, 174],
  [256, 148],
  [254, 120],
  [232, 94],
  [210, 70],
);
/** Draws the hair of a bald person, which only grows at the temples. */
export function drawTempleHair(svg: SvgDrawing, left: HairColours = whiteHair, right: HairColours = greyHair) {
  drawLeftTempleHair(svg, left);
  drawRightTempleHair(svg, right);
}

/** Draws a plait over the shoulder. */
export function drawPlait(svg: SvgDrawing, [colour, light]: HairColours = blackHair, tie: string = ink.vermilion) {
  // Gives the centre of a strand. The plait sways by up to 12 to either side and moves down 17 per
  // strand, less than the strand height of 26, so neighbours overlap.
  const at = (i: number): Point => [272 + Math.sin(i / 2.4) * 12, 196 + i * 17];
  repeat(9, (i) => svg.fill(ellipse(...at(i), 17 - i * 0.7, 13), i % 2 ? colour : light));
  // The tie and the loose tuft continue the same curve at steps 9 and 10, so another number of
  // strands needs other steps here.
  svg.fill(ellipse(...at(9), 9, 7), tie);
  svg.fill(ellipse(...at(10), 8, 13), colour);
}

/**
 * Both beards cover the mouth, so they paint the lips again on top. The colour is fixed and does
 * not follow the `lips` option of the portrait.
 */
const drawLips = (svg: SvgDrawing) => svg.fill("M180 221Q200 229 221 221Q202 237 180 221Z", ink.brick);

export function drawFullBeard(svg: SvgDrawing, colour: string = ink.night) {
  svg.fill(
    "M139 168Q146 198 164 210Q182 204 200 210Q220 204 238 210Q256 198 262 168C266 226 240 262 200 264C160 262 134 226 139 168Z",
    colour,
  );
  drawLips(svg);
}

export function drawChinBeard(svg: SvgDrawing, colour: string = ink.night) {
  svg.fill("M166 214Q182 206 200 210Q218 206 236 214Q240 258 201 268Q164 258 166 214Z", colour);
  drawLips(svg);
}

export const drawMoustache = (svg: SvgDrawing, colour: string = ink.night) =>
  svg.fill("M200 206Q176 202 160 226Q180 232 200 220Q220 232 242 226Q226 202 200 206Z", colour);

export const drawThinMoustache = (svg: SvgDrawing, colour: string = ink.night) =>
  svg.fill("M200 208Q184 206 172 218Q188 219 200 215Q212 219 230 218Q218 206 200 208Z", colour);

export function drawHeadscarf(svg: SvgDrawing, cloth: string, fold: string, edge: string) {
  // The second subpath is the opening for the face. It runs clockwise while the outer one runs
  // anticlockwise, and under the default fill rule of SVG this opposite direction makes it a hole.
  const scarf =
    "M200 38C130 40 106 100 114 176C118 230 120 270 96 330Q200 420 316 330C284 270 284 230 288 176C294 100 270 40 200 38ZM200 88C238 88 254 122 253 166C252 214 224 246 200 250C176 246 150 214 149 166C148 122 162 88 200 88Z";
  svg.fill(scarf, cloth);
  svg.shade(scarf, fold, [330, 280], [232, 200], 0.95);
  svg.line(curve([150, 214], [196, 282], [280, 300]), edge, 4);
  svg.line(curve([136, 240], [190, 316], [290, 330]), edge, 4);
  svg.line(curve([122, 120], [140, 74], [200, 58]), ink.paper, 5);
}

export function drawTurban(svg: SvgDrawing, cloth: string, fold: string, lines: string) {
  const wound = "M124 140C104 84 140 22 204 22C270 22 298 84 276 140Q244 112 200 92Q158 112 124 140Z";
  svg.fill(wound, cloth);
  svg.shade(wound, fold, [290, 90], [180, 60]);
  svg.fill("M178 104L200 88L224 104L200 114Z", fold);
  // The folds start 26 apart at the left edge but end only 12 apart, so they draw together towards
  // the top.
  for (const i of [0, 1, 2])
    svg.line(
      `M${124 + i * 6} ${126 - i * 26}Q${170 + i * 6} ${84 - i * 18} ${226 + i * 14} ${60 - i * 12}M${276 - i * 4} ${126 - i * 26}Q250 ${96 - i * 22} ${214 + i * 12} ${80 - i * 16}`,
      lines,
      3,
      { opacity: 0.7 },
    );
}

/** Draws a round cap with a band. */
export function drawHillCap(svg: SvgDrawing, cloth: string, band: string) {
  const crown = "M138 104C136 60 162 42 204 40C246 42 268 62 264 104Q200 74 138 104Z";
  svg.fill(crown, cloth);
  svg.shade(crown, ink.night, [280, 60], [190, 60], 0.6);
  // The band comes last to hide the lower edge of the crown.
  svg.fill("M134 122L137 94Q200 62 265 94L268 122Q200 90 134 122Z", band);
}
