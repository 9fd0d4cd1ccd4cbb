import type { SvgDrawing } from "../../../sandbox/pictures/kit/SvgDrawing";
import { ink } from "../../../sandbox/pictures/kit/inks";
import { blob, curve, ellipse, polygon, rect, roundedRect, polyline, repeat } from "../../../sandbox/pictures/kit/path";

const { paper, sand, marigold, clay, vermilion, brick, plum, night, indigo, denim, teal, sea, mist } = ink;
const disc = ellipse(300, 300, 250);

function drawBackground(svg: SvgDrawing, colour: string, corner: string) {
  svg.fill(disc, colour);
  svg.shade(disc, corner, [480, 560], [230, 210]);
}

/** Two coins beside a glass of tea. */
function readersPay(svg: SvgDrawing) {
  drawBackground(svg, teal, night);
  svg.fill(polygon([210, 190], [390, 190], [366, 440], [234, 440]), paper);
  svg.fill(polygon([218, 240], [382, 240], [364, 430], [236, 430]), clay);
  svg.shade(polygon([218, 240], [382, 240], [364, 430], [236, 430]), brick, [380, 440], [240, 240]);
  repeat(3, (i) => svg.line(curve([258 + i * 42, 168], [272 + i * 42, 138], [254 + i * 42, 108]), mist, 9));
  svg.fill(ellipse(410, 446, 62), brick);
  svg.fill(ellipse(404, 438, 62), marigold);
  svg.line(ellipse(404, 438, 44), brick, 6);
  svg.fill(ellipse(200, 462, 48), brick);
  svg.fill(ellipse(195, 455, 48), marigold);
  svg.line(ellipse(195, 455, 33), brick, 5);
}

/** A milestone beside a road. */
function goThere(svg: SvgDrawing) {
  drawBackground(svg, marigold, vermilion);
  svg.clip(disc, () => {
    svg.fill(blob([20, 360], [170, 300], [330, 350], [600, 280], [600, 640], [20, 640]), sea);
    svg.fill(polygon([392, 330], [420, 330], [560, 620], [210, 620]), plum);
    repeat(3, (i) => svg.line(polyline([402 - i * 6, 372 + i * 72], [399 - i * 8, 404 + i * 76]), paper, 7 + i * 3));
  });
  svg.fill(roundedRect(124, 260, 150, 230, 74), night, { opacity: 0.3 });
  svg.fill(roundedRect(112, 248, 150, 236, 74), paper);
  svg.clip(roundedRect(112, 248, 150, 236, 74), () => svg.fill(rect(100, 236, 180, 92), vermilion));
  svg.line(polyline([150, 372], [224, 372]), night, 12);
  svg.line(polyline([150, 412], [202, 412]), night, 12);
}

/** A telephone with a lifted receiver. */
function ringBack(svg: SvgDrawing) {
  drawBackground(svg, indigo, night);
  svg.fill(blob([150, 452], [176, 330], [250, 292], [350, 292], [424, 330], [450, 452]), vermilion);
  svg.shade(
    blob([150, 452], [176, 330], [250, 292], [350, 292], [424, 330], [450, 452]),
    brick,
    [450, 460],
    [220, 320],
  );
  svg.fill(ellipse(300, 380, 58), paper);
  repeat(9, (i) => {
    const a = (i / 9) * Math.PI * 2;
    svg.fill(ellipse(300 + Math.cos(a) * 38, 380 + Math.sin(a) * 38, 8), night);
  });
  svg.place({ x: 300, y: 216, rotation: -13 }, () => {
    svg.line(curve([-128, 22], [-60, -34], [60, -34], [128, 22]), marigold, 38);
    for (const x of [-132, 132]) svg.fill(roundedRect(x - 36, 8, 72, 50, 16), marigold);
  });
  svg.line(curve([440, 430], [500, 380], [474, 300], [438, 232]), marigold, 8);
}

/** A page with a crossed-out line and its correction. */
function corrections(svg: SvgDrawing) {
  drawBackground(svg, sea, teal);
  svg.place({ x: 290, y: 304, rotation: -7 }, () => {
    svg.fill(rect(-136, -168, 288, 350), night, { opacity: 0.3 });
    svg.fill(rect(-150, -180, 288, 350), paper);
    for (const y of [-130, -94, 66, 102]) svg.line(polyline([-118, y], [106, y]), denim, 10);
    svg.line(polyline([-118, 6], [30, 6]), denim, 10);
    svg.line(curve([-128, 14], [-60, -6], [40, 4]), vermilion, 10);
    svg.line(curve([-96, -40], [-70, -52], [-40, -36], [0, -50], [44, -38]), vermilion, 9);
  });
  svg.place({ x: 430, y: 330, rotation: 34 }, () => {
    svg.fill(rect(-20, -190, 40, 230), marigold);
    svg.fill(rect(-20, -190, 14, 230), clay);
    svg.fill(rect(-20, -226, 40, 40), vermilion);
    svg.fill(polygon([-20, 40], [20, 40], [0, 92]), sand);
    svg.fill(polygon([-8, 71], [8, 71], [0, 92]), night);
  });
}

/** A person without a face under an umbrella. */
function shelter(svg: SvgDrawing) {
  drawBackground(svg, plum, night);
  svg.clip(disc, () =>
    repeat(14, (i) =>
      svg.line(
        polyline([70 + ((i * 67) % 480), 120 + ((i * 53) % 340)], [56 + ((i * 67) % 480), 160 + ((i * 53) % 340)]),
        denim,
        6,
      ),
    ),
  );
  svg.fill(blob([206, 520], [222, 424], [262, 396], [338, 396], [378, 424], [394, 520]), paper);
  svg.fill(ellipse(300, 346, 52, 58), paper);
  svg.line(polyline([404, 232], [404, 470]), sand, 11);
  svg.fill(
    "M120 270Q150 108 310 108Q470 108 500 270Q450 238 405 270Q358 238 310 270Q262 238 215 270Q168 238 120 270Z",
    marigold,
  );
  svg.shade(
    "M120 270Q150 108 310 108Q470 108 500 270Q450 238 405 270Q358 238 310 270Q262 238 215 270Q168 238 120 270Z",
    vermilion,
    [500, 270],
    [230, 130],
  );
  svg.line(polyline([310, 108], [310, 82]), sand, 11);
}

/** Two speech bubbles with a Latin and a Devanagari letter. */
function bothLanguages(svg: SvgDrawing) {
  drawBackground(svg, vermilion, brick);
  svg.fill(roundedRect(96, 150, 260, 176, 34), paper);
  svg.fill(polygon([140, 316], [204, 316], [132, 376]), paper);
  svg.fill(roundedRect(248, 288, 262, 176, 34), indigo);
  svg.fill(polygon([408, 454], [472, 454], [482, 516]), indigo);
  svg.line("M182 282L224 184L266 282M196 250L252 250", night, 17);
  svg.line(polyline([304, 332], [452, 332]), paper, 15);
  svg.line("M424 332L424 432M424 380Q376 352 342 372Q318 392 342 412Q366 424 376 392", paper, 15);
}

/** An open ledger. */
function openBooks(svg: SvgDrawing) {
  drawBackground(svg, denim, indigo);
  svg.fill(polygon([92, 206], [300, 236], [508, 206], [508, 448], [300, 480], [92, 448]), brick);
  const [left, right] = [
    polygon([108, 190], [300, 222], [300, 460], [108, 430]),
    polygon([300, 222], [492, 190], [492, 430], [300, 460]),
  ];
  svg.fill(left, paper);
  svg.fill(right, paper);
  svg.shade(left, sand, [300, 340], [200, 320], 1.2);
  svg.shade(right, sand, [300, 340], [400, 320], 1.2);
  repeat(5, (i) => {
    svg.line(polyline([132, 236 + i * 36], [220, 250 + i * 36]), indigo, 8);
    svg.line(polyline([242, 254 + i * 36], [276, 259 + i * 36]), vermilion, 8);
    svg.line(polyline([324, 259 + i * 36], [412, 245 + i * 36]), indigo, 8);
    svg.line(polyline([434, 241 + i * 36], [468, 236 + i * 36]), vermilion, 8);
  });
  svg.line(polyline([300, 222], [300, 460]), clay, 6);
}

/** Icons of the newsroom's values, by file name. */
export const values: Readonly<Record<string, (svg: SvgDrawing) => void>> = {
  readers_pay: readersPay,
  go_there: goThere,
  ring_back: ringBack,
  corrections,
  shelter,
  both_languages: bothLanguages,
  open_books: openBooks,
};
