/*
 * Eight author portraits share one layout: an exported function hands drawPortrait the drawing and
 * a palette, plus callbacks that paint hair, collars and headwear. The callbacks close over the
 * same svg, so what they paint lands in the same picture, and drawPortrait decides when they run.
 * Inside a callback the order of calls is the stacking order, with later shapes covering earlier
 * ones. Coordinates are absolute and many are mirrored about x 201, so a change to the shared face
 * has to be followed by the pieces placed here.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawLitShape, drawPortrait } from "../kit/face";
import {
  blueBlackHair,
  drawBobBehind,
  drawCroppedHair,
  drawCurls,
  drawFullBeard,
  drawHeadscarf,
  drawLongHairBehind,
  drawMoustache,
  drawPartedHair,
  drawTempleHair,
  drawTurban,
} from "../kit/hair";
import { ink } from "../kit/inks";
import { ellipse, polygon, polyline, repeat } from "../kit/path";

export const authorTariniVelkar = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.sea,
    cornerColour: ink.teal,
    skin: ink.skin,
    clothes: ink.marigold,
    drawBehindHead: () => drawLongHairBehind(svg),
    // A quadratic curve only leans towards its control point: starting at y 286 with the control
    // at 350, it bottoms out at 318.
    drawCollar: () => svg.line("M160 286Q202 350 240 286", ink.vermilion, 9),
    drawOverFace: () => {
      drawPartedHair(svg);
      for (const x of [137, 265]) svg.fill(ellipse(x, 204, 6, 9), ink.vermilion);
    },
  });

export const authorHarishDumrewal = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.marigold,
    cornerColour: ink.clay,
    skin: ink.wheat,
    shadowColour: ink.skin,
    clothes: ink.indigo,
    brows: ink.mist,
    glasses: ink.night,
    hasWrinkles: true,
    drawCollar: () => {
      // The denim edging runs just inside the upper edge of this paper shape, so the fill has to
      // come first or it would hide the line.
      svg.fill(polygon([166, 282], [202, 330], [236, 282], [262, 300], [216, 420], [188, 420], [138, 300]), ink.paper);
      svg.line(polyline([166, 284], [200, 328], [236, 284]), ink.denim, 4);
    },
    drawOverFace: () => {
      drawTempleHair(svg);
      // The points run left to right along the top of the hair and return along its underside,
      // which leaves a thin arc between y 58 and 100.
      drawLitShape(
        svg,
        ink.mist,
        ink.paper,
        [156, 94],
        [168, 66],
        [206, 58],
        [244, 72],
        [254, 100],
        [232, 86],
        [200, 80],
        [174, 86],
      );
      drawMoustache(svg, ink.paper);
    },
  });

export const authorNooriaBasheen = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.indigo,
    cornerColour: ink.night,
    skin: ink.wheat,
    shadowColour: ink.skin,
    clothes: ink.rose,
    // This backing has the same rose as the first colour given to drawHeadscarf below, so recolour
    // the two together if they are to read as one cloth.
    drawBehindHead: () =>
      drawLitShape(
        svg,
        ink.rose,
        ink.paper,
        [200, 42],
        [134, 62],
        [112, 130],
        [118, 220],
        [90, 320],
        [310, 320],
        [284, 220],
        [290, 130],
        [266, 62],
      ),
    drawOverFace: () => drawHeadscarf(svg, ink.rose, ink.brick, ink.clay),
  });

export const authorJeevanTirkale = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.rose,
    cornerColour: ink.vermilion,
    skin: ink.skin,
    clothes: ink.teal,
    drawCollar: () => svg.line("M160 288Q202 336 240 288", ink.paper, 10),
    drawOverFace: () => drawCurls(svg),
  });

export const authorLalsangiRemthan = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.vermilion,
    cornerColour: ink.brick,
    skin: ink.wheat,
    shadowColour: ink.skin,
    clothes: ink.paper,
    lips: ink.vermilion,
    drawBehindHead: () => drawBobBehind(svg),
    drawCollar: () => {
      svg.fill(polygon([166, 282], [202, 334], [236, 282], [250, 290], [204, 356], [152, 290]), ink.night);
    },
    drawOverFace: () => {
      // Fill and shade take the same outline from this constant; with separate copies an edit to
      // one would let the shading miss the hair's edge.
      const hair =
        "M232 52C160 30 112 76 116 150C116 196 122 232 146 250C138 214 138 186 150 158C190 150 226 122 236 92C252 116 260 140 260 170C262 204 262 226 254 250C280 232 286 196 286 150C288 96 268 62 232 52Z";
      svg.fill(hair, ink.night);
      svg.shade(hair, ink.denim, [120, 50], [190, 130], 0.8);
    },
  });

export const authorGurveerMandhal = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.denim,
    cornerColour: ink.indigo,
    skin: ink.wheat,
    shadowColour: ink.skin,
    clothes: ink.paper,
    drawOverFace: () => {
      const beard =
        "M139 170Q150 200 166 206Q182 202 200 208Q220 202 236 206Q252 200 262 170C270 232 244 292 200 296C156 292 130 232 139 170Z";
      svg.fill(beard, ink.night);
      svg.shade(beard, ink.denim, [130, 190], [196, 240], 0.8);
      // The beard already covers this spot, its upper edge lying near y 202 to 208 around the
      // middle, so the mouth shows only because it is painted afterwards.
      svg.fill("M182 220Q200 228 220 220Q202 236 182 220Z", ink.brick);
      drawTurban(svg, ink.vermilion, ink.brick, ink.plum);
    },
  });

export const authorKamakshiPerunal = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.clay,
    cornerColour: ink.brick,
    skin: ink.skin,
    clothes: ink.teal,
    brows: ink.denim,
    glasses: ink.vermilion,
    hasBindi: true,
    hasWrinkles: true,
    drawBehindHead: () =>
      repeat(7, (i) =>
        svg.fill(ellipse(272 + Math.sin(i * 2) * 9, 160 + i * 15, 13, 11), i % 2 ? ink.paper : ink.sand),
      ),
    drawCollar: () => {
      svg.fill(polygon([236, 284], [276, 302], [150, 420], [70, 420]), ink.sea);
      svg.line(polyline([238, 288], [74, 416]), ink.marigold, 9);
    },
    drawOverFace: () => {
      // The hair is two halves that meet at a parting. This one ends at x 201 and the other at
      // 199, so their lower ends overlap slightly instead of leaving a slit.
      drawLitShape(
        svg,
        ink.mist,
        ink.paper,
        [200, 60],
        [152, 70],
        [128, 116],
        [130, 166],
        [142, 168],
        [150, 130],
        [176, 108],
        [201, 86],
      );
      drawLitShape(
        svg,
        ink.denim,
        ink.mist,
        [200, 60],
        [248, 70],
        [274, 116],
        [271, 166],
        [259, 168],
        [252, 130],
        [226, 108],
        [199, 86],
      );
      for (const x of [137, 265]) svg.fill(ellipse(x, 197, 6), ink.marigold);
    },
  });

export const authorAbelKurivath = (svg: SvgDrawing) =>
  drawPortrait(svg, {
    background: ink.teal,
    cornerColour: ink.night,
    skin: ink.skin,
    clothes: ink.sand,
    drawCollar: () => {
      // Both collar flaps use the point (202, 322), which is where they meet; move it in both
      // polygons or they come apart.
      svg.fill(polygon([164, 276], [202, 322], [176, 352], [132, 300]), ink.paper);
      svg.fill(polygon([238, 276], [202, 322], [228, 352], [270, 300]), ink.rose);
    },
    drawOverFace: () => {
      drawFullBeard(svg);
      drawCroppedHair(svg, blueBlackHair);
    },
  });
