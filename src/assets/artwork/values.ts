import type { SvgDrawing } from "../../../sandbox/pictures/kit/SvgDrawing";
import { ink } from "../../../sandbox/pictures/kit/inks";
import { blob, curve, ellipse, poly, rect, round, stroke, times } from "../../../sandbox/pictures/kit/path";

const { paper, sand, marigold, clay, vermilion, brick, plum, night, indigo, denim, teal, sea, mist } = ink;
const disc = ellipse(300, 300, 250);

function drawBackground(s: SvgDrawing, colour: string, corner: string) {
  s.fill(disc, colour);
  s.shade(disc, corner, [480, 560], [230, 210]);
}

/** Two coins beside a glass of tea. */
function readersPay(s: SvgDrawing) {
  drawBackground(s, teal, night);
  s.fill(poly([210, 190], [390, 190], [366, 440], [234, 440]), paper);
  s.fill(poly([218, 240], [382, 240], [364, 430], [236, 430]), clay);
  s.shade(poly([218, 240], [382, 240], [364, 430], [236, 430]), brick, [380, 440], [240, 240]);
  times(3, (i) => s.line(curve([258 + i * 42, 168], [272 + i * 42, 138], [254 + i * 42, 108]), mist, 9));
  s.fill(ellipse(410, 446, 62), brick);
  s.fill(ellipse(404, 438, 62), marigold);
  s.line(ellipse(404, 438, 44), brick, 6);
  s.fill(ellipse(200, 462, 48), brick);
  s.fill(ellipse(195, 455, 48), marigold);
  s.line(ellipse(195, 455, 33), brick, 5);
}

/** A milestone beside a road. */
function goThere(s: SvgDrawing) {
  drawBackground(s, marigold, vermilion);
  s.clip(disc, () => {
    s.fill(blob([20, 360], [170, 300], [330, 350], [600, 280], [600, 640], [20, 640]), sea);
    s.fill(poly([392, 330], [420, 330], [560, 620], [210, 620]), plum);
    times(3, (i) => s.line(stroke([402 - i * 6, 372 + i * 72], [399 - i * 8, 404 + i * 76]), paper, 7 + i * 3));
  });
  s.fill(round(124, 260, 150, 230, 74), night, { opacity: 0.3 });
  s.fill(round(112, 248, 150, 236, 74), paper);
  s.clip(round(112, 248, 150, 236, 74), () => s.fill(rect(100, 236, 180, 92), vermilion));
  s.line(stroke([150, 372], [224, 372]), night, 12);
  s.line(stroke([150, 412], [202, 412]), night, 12);
}

/** A telephone with a lifted receiver. */
function ringBack(s: SvgDrawing) {
  drawBackground(s, indigo, night);
  s.fill(blob([150, 452], [176, 330], [250, 292], [350, 292], [424, 330], [450, 452]), vermilion);
  s.shade(blob([150, 452], [176, 330], [250, 292], [350, 292], [424, 330], [450, 452]), brick, [450, 460], [220, 320]);
  s.fill(ellipse(300, 380, 58), paper);
  times(9, (i) => {
    const a = (i / 9) * Math.PI * 2;
    s.fill(ellipse(300 + Math.cos(a) * 38, 380 + Math.sin(a) * 38, 8), night);
  });
  s.place({ x: 300, y: 216, turn: -13 }, () => {
    s.line(curve([-128, 22], [-60, -34], [60, -34], [128, 22]), marigold, 38);
    for (const x of [-132, 132]) s.fill(round(x - 36, 8, 72, 50, 16), marigold);
  });
  s.line(curve([440, 430], [500, 380], [474, 300], [438, 232]), marigold, 8);
}

/** A page with a crossed-out line and its correction. */
function corrections(s: SvgDrawing) {
  drawBackground(s, sea, teal);
  s.place({ x: 290, y: 304, turn: -7 }, () => {
    s.fill(rect(-136, -168, 288, 350), night, { opacity: 0.3 });
    s.fill(rect(-150, -180, 288, 350), paper);
    for (const y of [-130, -94, 66, 102]) s.line(stroke([-118, y], [106, y]), denim, 10);
    s.line(stroke([-118, 6], [30, 6]), denim, 10);
    s.line(curve([-128, 14], [-60, -6], [40, 4]), vermilion, 10);
    s.line(curve([-96, -40], [-70, -52], [-40, -36], [0, -50], [44, -38]), vermilion, 9);
  });
  s.place({ x: 430, y: 330, turn: 34 }, () => {
    s.fill(rect(-20, -190, 40, 230), marigold);
    s.fill(rect(-20, -190, 14, 230), clay);
    s.fill(rect(-20, -226, 40, 40), vermilion);
    s.fill(poly([-20, 40], [20, 40], [0, 92]), sand);
    s.fill(poly([-8, 71], [8, 71], [0, 92]), night);
  });
}

/** A person without a face under an umbrella. */
function shelter(s: SvgDrawing) {
  drawBackground(s, plum, night);
  s.clip(disc, () =>
    times(14, (i) =>
      s.line(
        stroke([70 + ((i * 67) % 480), 120 + ((i * 53) % 340)], [56 + ((i * 67) % 480), 160 + ((i * 53) % 340)]),
        denim,
        6,
      ),
    ),
  );
  s.fill(blob([206, 520], [222, 424], [262, 396], [338, 396], [378, 424], [394, 520]), paper);
  s.fill(ellipse(300, 346, 52, 58), paper);
  s.line(stroke([404, 232], [404, 470]), sand, 11);
  s.fill(
    "M120 270Q150 108 310 108Q470 108 500 270Q450 238 405 270Q358 238 310 270Q262 238 215 270Q168 238 120 270Z",
    marigold,
  );
  s.shade(
    "M120 270Q150 108 310 108Q470 108 500 270Q450 238 405 270Q358 238 310 270Q262 238 215 270Q168 238 120 270Z",
    vermilion,
    [500, 270],
    [230, 130],
  );
  s.line(stroke([310, 108], [310, 82]), sand, 11);
}

/** Two speech bubbles with a Latin and a Devanagari letter. */
function bothLanguages(s: SvgDrawing) {
  drawBackground(s, vermilion, brick);
  s.fill(round(96, 150, 260, 176, 34), paper);
  s.fill(poly([140, 316], [204, 316], [132, 376]), paper);
  s.fill(round(248, 288, 262, 176, 34), indigo);
  s.fill(poly([408, 454], [472, 454], [482, 516]), indigo);
  s.line("M182 282L224 184L266 282M196 250L252 250", night, 17);
  s.line(stroke([304, 332], [452, 332]), paper, 15);
  s.line("M424 332L424 432M424 380Q376 352 342 372Q318 392 342 412Q366 424 376 392", paper, 15);
}

/** An open ledger. */
function openBooks(s: SvgDrawing) {
  drawBackground(s, denim, indigo);
  s.fill(poly([92, 206], [300, 236], [508, 206], [508, 448], [300, 480], [92, 448]), brick);
  const [left, right] = [
    poly([108, 190], [300, 222], [300, 460], [108, 430]),
    poly([300, 222], [492, 190], [492, 430], [300, 460]),
  ];
  s.fill(left, paper);
  s.fill(right, paper);
  s.shade(left, sand, [300, 340], [200, 320], 1.2);
  s.shade(right, sand, [300, 340], [400, 320], 1.2);
  times(5, (i) => {
    s.line(stroke([132, 236 + i * 36], [220, 250 + i * 36]), indigo, 8);
    s.line(stroke([242, 254 + i * 36], [276, 259 + i * 36]), vermilion, 8);
    s.line(stroke([324, 259 + i * 36], [412, 245 + i * 36]), indigo, 8);
    s.line(stroke([434, 241 + i * 36], [468, 236 + i * 36]), vermilion, 8);
  });
  s.line(stroke([300, 222], [300, 460]), clay, 6);
}

/** Icons of the newsroom's values, by file name. */
export const values: Readonly<Record<string, (s: SvgDrawing) => void>> = {
  readers_pay: readersPay,
  go_there: goThere,
  ring_back: ringBack,
  corrections,
  shelter,
  both_languages: bothLanguages,
  open_books: openBooks,
};
