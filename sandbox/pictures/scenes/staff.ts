/*
 * Holds the look of a set of portraits and turns each into a function that paints it onto a given
 * SVG drawing. An entry in the table takes the drawing and returns face options: colours and flags
 * as plain data, and hair, collar and jewellery as callbacks that paint on that same drawing.
 * Building the options paints nothing by itself; `drawPortrait` gets the drawing and the options
 * together. The exported map is built once, when the module loads, with `author-` put before every
 * slug, so renaming a key renames the picture.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawPortrait, type FaceOptions } from "../kit/face";
import {
  blackHair,
  blueBlackHair,
  drawBobBehind,
  brownHair,
  drawChinBeard,
  drawCombedBackHair,
  drawCroppedHair,
  drawCurls,
  drawFullBeard,
  greyHair,
  drawHeadscarf,
  drawHillCap,
  drawTopKnot,
  drawLongHairBehind,
  drawLowBun,
  drawMoustache,
  drawPartedHair,
  drawPlait,
  drawQuiff,
  drawSidePartedHair,
  drawTempleHair,
  drawThinMoustache,
  drawTurban,
  whiteHair,
} from "../kit/hair";
import { ink } from "../kit/inks";
import { ellipse, polygon, polyline } from "../kit/path";

/**
 * Entries spread a preset first, so a key written after it, such as `lips`, wins over the preset.
 * The presets differ in their keys: `darkSkin` sets no shadow colour, and only `darkestSkin`
 * brings a lip colour, so swapping one for another can add or drop more than the skin tone.
 */
const fairSkin = { skin: ink.wheat, shadowColour: ink.skin };
const darkSkin = { skin: ink.skin };
const darkestSkin = { skin: ink.umber, shadowColour: ink.plum, lips: ink.brick };

/**
 * The centres lie 64 units either side of x 201. `height` is a radius, not a full height, so the
 * default of 7 gives an earring 14 units tall and 11 wide.
 */
const drawEarrings = (svg: SvgDrawing, colour: string, height = 7) => {
  for (const x of [137, 265]) svg.fill(ellipse(x, 201, 5.5, height), colour);
};
/**
 * The line does not reach y 344, which is only the control point. Halfway along, the curve is at
 * 0.25 * 286 + 0.5 * 344 + 0.25 * 286 = 315, the real bottom of the neckline.
 */
const drawRoundNeck = (svg: SvgDrawing, colour: string) => svg.line("M160 286Q202 344 240 286", colour, 9);
/**
 * `left` and `right` are sides of the picture, not of the wearer. Both flaps share the corner
 * (202, 322), where the collar closes, so move that corner in both polygons or a gap opens.
 */
const drawShirt = (svg: SvgDrawing, left: string, right: string) => {
  svg.fill(polygon([164, 276], [202, 322], [176, 352], [132, 300]), left);
  svg.fill(polygon([238, 276], [202, 322], [228, 352], [270, 300]), right);
};
/**
 * The V and the vertical strip meet at (202, 316), so that point has to stay the same in both
 * lines.
 */
const drawPlacket = (svg: SvgDrawing, colour: string) => {
  svg.line(polyline([166, 284], [202, 316], [238, 284]), colour, 8);
  svg.line(polyline([202, 316], [202, 400]), colour, 6);
};
/**
 * The border is not derived from the cloth. Its ends are typed in a few units inside the polygon's
 * long upper edge, (238, 288) beside (236, 284), so a change to the cloth needs the same change
 * here.
 */
const drawSari = (svg: SvgDrawing, cloth: string, border: string) => {
  svg.fill(polygon([236, 284], [276, 302], [150, 420], [70, 420]), cloth);
  svg.line(polyline([238, 288], [74, 416]), border, 9);
};
/**
 * The edge line repeats the inner curve of each panel and leaves the outer sides bare. The second
 * M in its path lifts the pen, so one stroke call gives two separate lines. If an inner curve
 * changes, its copy in the edge line must follow.
 */
const drawStole = (svg: SvgDrawing, cloth: string, edge: string) => {
  svg.fill("M150 286Q120 300 112 420L168 420Q160 330 176 296Z", cloth);
  svg.fill("M250 286Q284 300 290 420L236 420Q246 330 226 296Z", cloth);
  svg.line("M168 420Q160 330 176 296M236 420Q246 330 226 296", edge, 4);
};

/**
 * Entries are functions because the callbacks need a drawing to close over, and each call builds a
 * fresh options object. The keys are typed as plain strings, so the compiler does not notice a
 * misspelt slug.
 */
const facesBySlug: Record<string, (svg: SvgDrawing) => FaceOptions> = {
  "sumedha-orvekar": (svg) => ({
    ...darkSkin,
    background: ink.plum,
    cornerColour: ink.night,
    clothes: ink.vermilion,
    glasses: ink.marigold,
    hasWrinkles: true,
    // Hair that shows around the head is painted in two parts, one here and one in `drawOverFace`.
    // Each call gets its colour separately, so change both together.
    drawBehindHead: () => drawBobBehind(svg, greyHair),
    drawCollar: () => drawSari(svg, ink.clay, ink.paper),
    // In SVG later shapes cover earlier ones, so the earrings come after the hair to stay visible
    // where the two overlap.
    drawOverFace: () => {
      drawPartedHair(svg, greyHair);
      drawEarrings(svg, ink.marigold);
    },
  }),
  "devkant-ujhani": (svg) => ({
    ...fairSkin,
    background: ink.sea,
    cornerColour: ink.indigo,
    clothes: ink.paper,
    glasses: ink.night,
    drawCollar: () => drawPlacket(svg, ink.sand),
    drawOverFace: () => {
      drawSidePartedHair(svg, greyHair);
      drawMoustache(svg, ink.denim);
    },
  }),
  "ruksar-almeen": (svg) => ({
    ...fairSkin,
    background: ink.marigold,
    cornerColour: ink.clay,
    clothes: ink.teal,
    glasses: ink.night,
    // `drawCollar` and `drawBehindHead` are optional, and this entry needs neither. The first
    // scarf colour is the same teal as `clothes`.
    drawOverFace: () => drawHeadscarf(svg, ink.teal, ink.night, ink.sea),
  }),
  "pelden-wangtso": (svg) => ({
    ...fairSkin,
    background: ink.indigo,
    cornerColour: ink.plum,
    clothes: ink.brick,
    // No colour is passed here or to `drawCombedBackHair`, so the knot and the front hair match
    // only while the defaults of both functions agree. Giving one a colour means giving it to the
    // other too.
    drawBehindHead: () => drawTopKnot(svg),
    drawCollar: () => drawStole(svg, ink.marigold, ink.vermilion),
    drawOverFace: () => {
      drawCombedBackHair(svg);
      drawEarrings(svg, ink.sea);
    },
  }),
  "ishita-kolwar": (svg) => ({
    ...darkSkin,
    background: ink.sand,
    cornerColour: ink.rose,
    clothes: ink.indigo,
    lips: ink.vermilion,
    drawCollar: () => drawRoundNeck(svg, ink.marigold),
    drawOverFace: () => {
      drawCurls(svg, brownHair, { seed: 12, size: 1.12 });
      // The height of 10 replaces the default 7, which stretches the earring to 20 units, from y
      // 191 to 211, at the same width.
      drawEarrings(svg, ink.vermilion, 10);
    },
  }),
  "malvika-sterand": (svg) => ({
    ...fairSkin,
    background: ink.vermilion,
    cornerColour: ink.plum,
    clothes: ink.night,
    glasses: ink.paper,
    lips: ink.vermilion,
    drawBehindHead: () => drawTopKnot(svg, brownHair),
    drawCollar: () => drawRoundNeck(svg, ink.rose),
    drawOverFace: () => drawCombedBackHair(svg, brownHair),
  }),
  "ovais-dharzi": (svg) => ({
    ...fairSkin,
    background: ink.mist,
    cornerColour: ink.denim,
    clothes: ink.clay,
    drawCollar: () => drawShirt(svg, ink.night, ink.indigo),
    drawOverFace: () => {
      drawQuiff(svg, brownHair);
      drawChinBeard(svg, ink.umber);
    },
  }),
  "neerav-pandhole": (svg) => ({
    ...darkSkin,
    background: ink.denim,
    cornerColour: ink.night,
    clothes: ink.marigold,
    glasses: ink.night,
    drawCollar: () => drawRoundNeck(svg, ink.clay),
    drawOverFace: () => {
      drawQuiff(svg);
      drawFullBeard(svg);
    },
  }),
  "yashodhara-minkire": (svg) => ({
    ...darkestSkin,
    background: ink.rose,
    cornerColour: ink.clay,
    clothes: ink.mist,
    brows: ink.night,
    hasBindi: true,
    drawCollar: () => drawRoundNeck(svg, ink.teal),
    drawOverFace: () => {
      drawCombedBackHair(svg);
      drawPlait(svg, blackHair, ink.marigold);
      drawEarrings(svg, ink.marigold);
    },
  }),
  "tenzin-lhakpar": (svg) => ({
    ...fairSkin,
    background: ink.teal,
    cornerColour: ink.sea,
    clothes: ink.rose,
    glasses: ink.indigo,
    drawCollar: () => drawPlacket(svg, ink.paper),
    drawOverFace: () => {
      drawSidePartedHair(svg);
      drawThinMoustache(svg);
    },
  }),
  "faizan-qurimal": (svg) => ({
    ...darkSkin,
    background: ink.brick,
    cornerColour: ink.night,
    clothes: ink.sea,
    drawCollar: () => drawShirt(svg, ink.paper, ink.mist),
    drawOverFace: () => {
      drawCroppedHair(svg, greyHair);
      drawFullBeard(svg, ink.denim);
      // A band runs from one side of the head over the hair to the other, topping out at y 22. The
      // ear pads follow because each must cover an end of the band: they are centred at y 178 and
      // reach 25 units up and down, while the band ends at y 176.
      svg.line("M126 176C112 70 156 22 204 22C252 22 296 70 276 176", ink.night, 9);
      for (const x of [127, 275]) svg.fill(ellipse(x, 178, 14, 25), ink.marigold);
    },
  }),
  "chitralekha-bosumat": (svg) => ({
    ...fairSkin,
    background: ink.clay,
    cornerColour: ink.plum,
    clothes: ink.paper,
    hasBindi: true,
    drawBehindHead: () => drawLowBun(svg, blueBlackHair),
    drawCollar: () => drawSari(svg, ink.vermilion, ink.marigold),
    drawOverFace: () => {
      drawPartedHair(svg, blueBlackHair);
      drawEarrings(svg, ink.vermilion);
    },
  }),
  "robin-hemkar": (svg) => ({
    ...darkestSkin,
    background: ink.marigold,
    cornerColour: ink.vermilion,
    clothes: ink.night,
    drawCollar: () => drawRoundNeck(svg, ink.denim),
    drawOverFace: () => {
      drawCroppedHair(svg);
      drawThinMoustache(svg);
    },
  }),
  "anupama-kesarvel": (svg) => ({
    ...fairSkin,
    background: ink.night,
    cornerColour: ink.teal,
    clothes: ink.marigold,
    lips: ink.vermilion,
    drawBehindHead: () => drawLongHairBehind(svg, brownHair),
    drawCollar: () => drawStole(svg, ink.vermilion, ink.brick),
    drawOverFace: () => {
      drawPartedHair(svg, brownHair);
      drawEarrings(svg, ink.paper);
    },
  }),
  "irfan-sodhewal": (svg) => ({
    ...darkSkin,
    background: ink.sand,
    cornerColour: ink.clay,
    clothes: ink.denim,
    brows: ink.denim,
    hasWrinkles: true,
    drawCollar: () => drawShirt(svg, ink.mist, ink.sea),
    drawOverFace: () => {
      drawTempleHair(svg, greyHair, greyHair);
      drawChinBeard(svg, ink.mist);
    },
  }),
  "zoya-merchelan": (svg) => ({
    ...fairSkin,
    background: ink.teal,
    cornerColour: ink.plum,
    clothes: ink.vermilion,
    glasses: ink.brick,
    drawBehindHead: () => drawBobBehind(svg, brownHair),
    drawCollar: () => drawRoundNeck(svg, ink.paper),
    drawOverFace: () => drawSidePartedHair(svg, brownHair),
  }),
  "manthan-ghorpal": (svg) => ({
    ...darkSkin,
    background: ink.vermilion,
    cornerColour: ink.indigo,
    clothes: ink.sand,
    drawCollar: () => drawPlacket(svg, ink.clay),
    drawOverFace: () => {
      drawCurls(svg, blueBlackHair, { seed: 31, size: 0.94 });
      drawThinMoustache(svg);
    },
  }),
  "christina-lyngwar": (svg) => ({
    ...fairSkin,
    background: ink.denim,
    cornerColour: ink.plum,
    clothes: ink.rose,
    lips: ink.vermilion,
    drawBehindHead: () => drawLongHairBehind(svg, blueBlackHair),
    drawCollar: () => drawShirt(svg, ink.paper, ink.sand),
    drawOverFace: () => drawCroppedHair(svg, blueBlackHair),
  }),
  "venkat-anumarel": (svg) => ({
    ...darkestSkin,
    background: ink.vermilion,
    cornerColour: ink.brick,
    clothes: ink.paper,
    brows: ink.mist,
    glasses: ink.night,
    hasWrinkles: true,
    drawCollar: () => drawPlacket(svg, ink.denim),
    drawOverFace: () => {
      drawTempleHair(svg, whiteHair, whiteHair);
      drawMoustache(svg, ink.mist);
    },
  }),
  "shabnam-tirodi": (svg) => ({
    ...darkSkin,
    background: ink.rose,
    cornerColour: ink.brick,
    clothes: ink.sea,
    hasWrinkles: true,
    drawOverFace: () => drawHeadscarf(svg, ink.mist, ink.denim, ink.teal),
  }),
  "kishan-bahadwar": (svg) => ({
    ...fairSkin,
    background: ink.indigo,
    cornerColour: ink.teal,
    clothes: ink.clay,
    hasWrinkles: true,
    // Equal colours on both sides make the two flaps read as one dark collar.
    drawCollar: () => drawShirt(svg, ink.night, ink.night),
    drawOverFace: () => {
      drawTempleHair(svg, blackHair, blackHair);
      // The cap comes after the temple hair so that it covers the hair where they overlap.
      drawHillCap(svg, ink.marigold, ink.vermilion);
      drawThinMoustache(svg);
    },
  }),
  "ganga-sotewal": (svg) => ({
    ...darkestSkin,
    background: ink.sea,
    cornerColour: ink.teal,
    clothes: ink.plum,
    brows: ink.denim,
    hasBindi: true,
    hasWrinkles: true,
    drawBehindHead: () => drawLowBun(svg, whiteHair),
    drawCollar: () => drawSari(svg, ink.marigold, ink.vermilion),
    drawOverFace: () => {
      drawPartedHair(svg, whiteHair);
      drawEarrings(svg, ink.marigold);
    },
  }),
  "meher-castelin": (svg) => ({
    ...fairSkin,
    background: ink.paper,
    cornerColour: ink.sand,
    clothes: ink.teal,
    hasWrinkles: true,
    drawBehindHead: () => drawBobBehind(svg, whiteHair),
    drawCollar: () => drawRoundNeck(svg, ink.night),
    drawOverFace: () => drawPartedHair(svg, whiteHair),
  }),
  "jagtar-ismeran": (svg) => ({
    ...darkSkin,
    background: ink.clay,
    cornerColour: ink.marigold,
    clothes: ink.mist,
    brows: ink.paper,
    glasses: ink.brick,
    hasWrinkles: true,
    drawCollar: () => drawPlacket(svg, ink.denim),
    drawOverFace: () => {
      // The beard goes first so that the turban lies over it where they meet. Its paper colour
      // repeats `brows`, so change the two together.
      drawFullBeard(svg, ink.paper);
      drawTurban(svg, ink.teal, ink.night, ink.night);
    },
  }),
};

/** Functions that draw the portraits of staff members, by picture name. */
export const staffPortraits = Object.fromEntries(
  Object.entries(facesBySlug).map(([slug, createFace]) => [
    `author-${slug}`,
    (svg: SvgDrawing) => drawPortrait(svg, createFace(svg)),
  ]),
);
