/*
 * Paints a series of square pictures of 800 by 800 units, each by its own function, straight onto
 * the drawing it is given. No random numbers are used, so a picture depends only on the
 * coordinates written here. Shapes are painted from back to front, and several joins rely on a
 * later shape covering the end of an earlier one. A phone frame, rows of text and sound arcs come
 * from small helpers, while the rest is drawn in place.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { ink } from "../kit/inks";
import {
  blob,
  curve,
  ellipse,
  areaBelowCurve,
  polygon,
  rect,
  roundedRect,
  polyline,
  repeat,
  type Point,
} from "../kit/path";

const canvasRect = rect(0, 0, 800, 800);

/** Draws an upright phone. `x` and `y` are the centre of its screen. */
function drawPhone(svg: SvgDrawing, [x, y]: Point, [w, h]: Point, screen: string, draw: () => void) {
  const body = roundedRect(x - w / 2, y - h / 2, w, h, 34);
  svg.fill(roundedRect(x - w / 2 + 16, y - h / 2 + 18, w, h, 34), ink.night, { opacity: 0.35, multiply: true });
  svg.fill(body, ink.night);
  // The glass is inset 16 units on every side, so a phone of 290 by 540 has a screen of 258 by
  // 508.
  const glass = roundedRect(x - w / 2 + 16, y - h / 2 + 16, w - 32, h - 32, 20);
  svg.fill(glass, screen);
  // `draw` works in the coordinates of the whole picture, not relative to the screen. The clip
  // only cuts off what sticks out, so moving a phone means moving its content as well.
  svg.clip(glass, draw);
}

/** Draws lines of text. The length of each is a fraction of the column's width. */
const drawTextLines = (
  svg: SvgDrawing,
  [x, y]: Point,
  width: number,
  gap: number,
  shares: readonly number[],
  colour: string,
) =>
  shares.forEach((share, i) =>
    svg.line(polyline([x, y + i * gap], [x + width * share, y + i * gap]), colour, gap * 0.36),
  );

/**
 * Nine points make eight equal steps from `-halfAngle` to `halfAngle`, in radians. The middle one
 * has angle 0 and lies straight to the right of the centre, so the arc opens to the left.
 */
const createArc = (x: number, y: number, radius: number, halfAngle = 0.62): string =>
  curve(
    ...Array.from({ length: 9 }, (_, i): Point => {
      const angle = -halfAngle + (i / 8) * 2 * halfAngle;
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
    }),
  );

export function tourSpoken(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(canvasRect, ink.clay, [800, 800], [240, 200]);
  // The radii are 210, 292, 374 and 456 around (300, 400), so the outermost arc reaches x 756 and
  // stays inside the canvas, even with its stroke of 26.
  repeat(4, (i) =>
    svg.line(createArc(300, 400, 210 + i * 82), [ink.paper, ink.sand, ink.vermilion, ink.brick][i] as string, 26),
  );
  drawPhone(svg, [290, 410], [290, 540], ink.paper, () => {
    drawTextLines(svg, [190, 232], 200, 38, [1, 0.86, 0.5], ink.indigo);
    svg.fill(roundedRect(170, 340, 240, 130, 14), ink.sea);
    // The outline is the box grown by 6 units on each side, so the two have to change together.
    svg.line(roundedRect(164, 334, 252, 142, 18), ink.vermilion, 10);
    drawTextLines(svg, [194, 384], 190, 40, [1, 0.7], ink.paper);
    drawTextLines(svg, [190, 520], 200, 38, [0.94, 1, 0.6], ink.denim);
  });
  svg.fill(
    blob([424, 640], [392, 520], [400, 482], [430, 478], [448, 540], [520, 566], [568, 640], [560, 830], [430, 830]),
    ink.skin,
  );
  // The shading repeats the hand's points, and the two lists must stay equal or the shadow leaves
  // the shape.
  svg.shade(
    blob([424, 640], [392, 520], [400, 482], [430, 478], [448, 540], [520, 566], [568, 640], [560, 830], [430, 830]),
    ink.umber,
    [580, 760],
    [430, 560],
  );
}

export function tourColours(svg: SvgDrawing) {
  const colourSchemes = [
    [ink.marigold, ink.vermilion, ink.teal, ink.indigo],
    [ink.denim, ink.paper, ink.marigold, ink.brick],
    [ink.night, ink.sand, ink.denim, ink.plum],
  ] as const;
  // Every strip paints the same full-width scene in other colours and shows only its own 300
  // units, starting at x -33, 267 and 567. The sun, from x 230 to 570, therefore runs on across
  // all three. The clip also has to hold back `background`, which would otherwise cover the strips
  // before it.
  colourSchemes.forEach(([sky, sun, hill, field], i) =>
    svg.clip(rect(i * 300 - 33, -20, 300, 840), () => {
      svg.background(sky);
      svg.fill(ellipse(400, 300, 170), sun);
      const far = areaBelowCurve(820, [-20, 470], [180, 380], [380, 500], [600, 400], [820, 480]);
      svg.fill(far, hill);
      svg.shade(far, ink.night, [400, 820], [400, 420], 0.7);
      const near = areaBelowCurve(820, [-20, 640], [240, 560], [520, 650], [820, 570]);
      svg.fill(near, field);
      repeat(7, (row) =>
        svg.line(curve([-20, 690 + row * 26], [400, 640 + row * 34], [820, 680 + row * 26]), sky, 5, { opacity: 0.6 }),
      );
    }),
  );
  // These bars cover the joins between strips, so their x values must match the strip edges.
  for (const x of [267, 567]) svg.line(polyline([x, -10], [x, 810]), ink.paper, 14);
}

export function tourTranscripts(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(canvasRect, ink.night, [800, 800], [200, 160], 0.9);
  const page = polygon([226, 210], [590, 190], [612, 690], [236, 704]);
  svg.place({ x: 18, y: 20 }, () => svg.fill(page, ink.night, { opacity: 0.4 }));
  svg.fill(page, ink.paper);
  drawTextLines(svg, [284, 330], 270, 46, [0.9, 1, 0.76, 0.94, 0.6, 0.88, 1, 0.4], ink.indigo);
  // This marks the third line of text by painting over it: y is 330 + 2 * 46 = 422, and the end is
  // 284 + 0.76 * 270, about 489. A change to the text lines has to be carried over here.
  svg.line(polyline([284, 422], [489, 422]), ink.vermilion, 17);
  svg.line(curve([176, 440], [170, 210], [408, 92], [650, 204], [648, 440]), ink.marigold, 34);
  svg.line(curve([176, 440], [170, 210], [408, 92], [650, 204], [648, 440]), ink.clay, 8);
  // The cups are centred on the ends of the headband at x 176 and 648 and come after it, so they
  // cover its cut ends.
  for (const x of [176, 648]) {
    svg.fill(roundedRect(x - 46, 400, 92, 176, 40), ink.vermilion);
    svg.shade(roundedRect(x - 46, 400, 92, 176, 40), ink.brick, [x + 46, 576], [x - 30, 420]);
  }
}

export function tourVoice(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(canvasRect, ink.vermilion, [0, 800], [700, 100]);
  // The handle starts inside the dark disc of radius 262 that is painted next, so the disc hides
  // where it begins.
  svg.line(polyline([560, 560], [706, 706]), ink.night, 62);
  svg.line(polyline([600, 600], [700, 700]), ink.plum, 34);
  svg.fill(ellipse(390, 380, 262), ink.night);
  svg.fill(ellipse(390, 380, 220), ink.paper);
  svg.shade(ellipse(390, 380, 220), ink.sand, [600, 580], [300, 260]);
  // The numbers are half heights, so the bars are 72, 176 and 120 units tall. They stand 104, 140
  // and 176 units from the centre on both sides; the first just clears the microphone's cradle.
  [36, 88, 60].forEach((size, i) => {
    for (const side of [-1, 1])
      svg.line(
        polyline([390 + side * (104 + i * 36), 372 - size], [390 + side * (104 + i * 36), 372 + size]),
        i === 1 ? ink.vermilion : ink.marigold,
        17,
      );
  });
  svg.fill(roundedRect(336, 226, 108, 212, 54), ink.indigo);
  svg.shade(roundedRect(336, 226, 108, 212, 54), ink.night, [444, 438], [340, 260]);
  repeat(4, (i) => svg.line(polyline([362, 278 + i * 30], [418, 278 + i * 30]), ink.denim, 7));
  svg.line(curve([306, 386], [322, 466], [390, 494], [458, 466], [474, 386]), ink.indigo, 17);
  svg.line(polyline([390, 494], [390, 540]), ink.indigo, 17);
  svg.line(polyline([340, 544], [440, 544]), ink.indigo, 17);
}

export function tourReading(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.lamp([400, 150], 46, ink.paper, ink.marigold, 460, 0.9);
  svg.line(polyline([400, -10], [400, 70]), ink.night, 9);
  // The shade comes after the lamp and covers the top of the bulb, down to y 130.
  svg.fill(polygon([316, 130], [362, 56], [438, 56], [484, 130]), ink.vermilion);
  svg.fill(areaBelowCurve(820, [-20, 640], [400, 610], [820, 640]), ink.brick);
  const [left, right] = [
    "M400 396C330 340 200 330 96 356L70 650C200 622 330 640 400 694Z",
    "M400 396C470 340 600 330 704 356L730 650C600 622 470 640 400 694Z",
  ];
  // Each page path starts with M and closes with Z, so joining the strings gives one valid path
  // and a single shadow for both pages.
  svg.place({ y: 22 }, () => svg.fill(left + right, ink.night, { opacity: 0.5 }));
  svg.fill(left, ink.paper);
  svg.fill(right, ink.paper);
  svg.shade(left, ink.sand, [400, 560], [290, 540], 1.2);
  svg.shade(right, ink.sand, [400, 560], [510, 540], 1.2);
  repeat(6, (i) => {
    const y = 424 + i * 38;
    // The lines dip towards the spine at x 400 like the pages. Their outer ends move 3 units out
    // per row as the pages widen, and the last line on the right stops 100 units short, like the
    // end of a paragraph.
    svg.line(curve([140 - i * 3, y - 18], [250, y - 20], [360, y + 14]), ink.indigo, 11);
    svg.line(curve([440, y + 14], [550, y - 20], [(i === 5 ? 560 : 660) + i * 3, y - 18]), ink.indigo, 11);
  });
}

export function tourMore(svg: SvgDrawing) {
  svg.background(ink.sea);
  svg.shade(canvasRect, ink.teal, [0, 0], [600, 640]);
  svg.fill(rect(-20, 590, 840, 240), ink.sand);
  const wall = rect(330, 110, 500, 482);
  svg.fill(wall, ink.vermilion);
  svg.shade(wall, ink.brick, [830, 590], [360, 180]);
  svg.fill(rect(330, 92, 500, 30), ink.plum);
  svg.fill(rect(470, 214, 190, 300), ink.paper);
  svg.glow(rect(470, 214, 190, 300), ink.marigold, [565, 400], 210, 1.4);
  // The open door shares the edge at x 470 with the doorway, which acts as its hinge side.
  svg.fill(polygon([470, 214], [424, 190], [424, 552], [470, 514]), ink.indigo);
  svg.fill(ellipse(436, 372, 7), ink.marigold);
  svg.fill(polygon([440, 514], [690, 514], [690, 592], [440, 592]), ink.clay);
  // `ramp` is only the strip along the left side. The walking surface is the polygon filled first,
  // and the strip goes over it at half opacity.
  const ramp = polygon([440, 514], [440, 592], [-20, 742], [-20, 700]);
  svg.fill(polygon([440, 514], [690, 514], [420, 742], [-20, 742]), ink.paper);
  svg.shade(polygon([440, 514], [690, 514], [420, 742], [-20, 742]), ink.marigold, [560, 514], [240, 742]);
  svg.fill(ramp, ink.sand, { opacity: 0.5 });
  svg.line(polyline([690, 440], [430, 640]), ink.plum, 13);
  // The posts start on the handrail: it falls 200 units over 260, so at x 680, 560 and 440 it is
  // at about y 448, 540 and 632. They grow from 76 to 88 units towards the viewer.
  repeat(3, (i) => svg.line(polyline([680 - i * 120, 448 + i * 92], [680 - i * 120, 524 + i * 98]), ink.plum, 11));
}
