/*
 * Draws four scenes for a 1280 by 720 canvas, working from the background forwards so that later
 * shapes cover earlier ones. Three are layered by hand, with objects placed in local coordinates
 * or matched to fixed points such as a lamp or the corners of a page. The printing press instead
 * collects rollers and paper as strips, sorts them by depth and only then paints them, because the
 * paper winds both over and under the rollers.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure } from "../kit/figure";
import { ink } from "../kit/inks";
import { createRandom, curve, ellipse, polygon, rect, roundedRect, polyline, repeat, type Point } from "../kit/path";
import { drawWindows } from "../kit/things";

export function newsroom(svg: SvgDrawing) {
  svg.background(ink.night);
  const pane = rect(70, 40, 1140, 470);
  svg.fill(pane, ink.indigo);
  svg.shade(pane, ink.plum, [640, 520], [640, 140]);
  const towers: [number, number, number][] = [
    [90, 240, 120],
    [230, 170, 110],
    [360, 290, 130],
    [510, 220, 90],
    [800, 260, 130],
    [950, 150, 110],
    [1080, 250, 120],
  ];
  // Towers stand on the pane's lower edge at y 510, so y alone sets their height. Windows stop 10
  // units above it, with rows about 28 apart: a top at 240 gives round(250 / 28) = 9 rows. Panes
  // that come out in night match the wall and look unlit. The last argument differs per tower.
  towers.forEach(([x, y, w], i) => {
    svg.fill(rect(x, y, w, 510 - y), ink.night);
    drawWindows(
      svg,
      [x + 8, y + 10],
      [w - 16, 490 - y],
      [4, Math.round((490 - y) / 28)],
      [ink.night, ink.indigo, ink.marigold, ink.night, ink.denim, ink.clay],
      i + 40,
    );
  });
  for (const x of [70, 450, 830, 1210]) svg.fill(rect(x - 8, 30, 16, 490), ink.teal);
  svg.fill(rect(50, 24, 1180, 18), ink.teal);
  const lamp: Point = [700, 262];
  svg.shade(polygon([660, 280], [750, 280], [960, 560], [440, 560]), ink.marigold, lamp, [700, 620]);
  drawFigure(svg, {
    x: 480,
    y: 780,
    size: 560,
    dress: "shirt",
    mainColour: ink.vermilion,
    lowerColour: ink.night,
    headStyle: "bun",
    lean: 9,
    hands: [
      [30, -46],
      [26, -45],
    ],
  });
  drawFigure(svg, {
    x: 950,
    y: 800,
    size: 640,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.marigold,
    lowerColour: ink.night,
    headStyle: "grey",
    flip: true,
    lean: 15,
    hands: [
      [34, -48],
      [30, -47],
    ],
  });
  // The desk follows both figures because it has to hide their lower halves; what lies on it comes
  // afterwards.
  svg.fill(rect(-20, 545, 1320, 200), ink.brick);
  svg.shade(rect(-20, 545, 1320, 200), ink.night, [0, 740], [600, 560]);
  svg.fill(rect(-20, 536, 1320, 18), ink.clay);
  svg.fill(polygon([610, 534], [770, 534], [786, 440], [626, 440]), ink.teal);
  svg.fill(rect(560, 526, 212, 12), ink.mist);
  svg.line(curve([830, 536], [846, 380], [780, 300], [720, 262]), ink.paper, 9);
  svg.fill(polygon([652, 290], [676, 226], [728, 226], [760, 290]), ink.marigold);
  svg.fill(ellipse(706, 292, 40, 9), ink.paper);
  // Sheets rise 17 units each but are 13 high, leaving a thin gap. Shift and colour repeat every
  // three sheets and width every two, so the pile looks uneven without random numbers.
  repeat(6, (i) =>
    svg.fill(
      rect(120 + (i % 3) * 7, 520 - i * 17, 190 - (i % 2) * 16, 13),
      [ink.paper, ink.sand, ink.rose][i % 3] as string,
    ),
  );
  svg.fill(roundedRect(352, 486, 42, 52, 6), ink.vermilion);
  repeat(4, (i) => svg.fill(rect(1090 - (i % 2) * 10, 520 - i * 17, 160, 13), [ink.sand, ink.paper][i % 2] as string));
}

/** Draws a printing press: a web of paper that runs over rollers. */
export function printingPress(svg: SvgDrawing) {
  // The offset from the front end of a roller to its back end. It serves both to extrude the
  // strips and to sort them, so the two uses must share one value.
  const rollerAxis: Point = [330, -112];
  const rollers: [number, number, number][] = [
    [190, 330, 104],
    [470, 560, 116],
    [740, 300, 124],
    [1010, 570, 108],
  ];
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 720), ink.night, [1280, 0], [260, 500]);
  svg.fill(rect(-20, 640, 1320, 100), ink.plum);
  const web: Point[] = [[-420, 560]];
  rollers.forEach(([x, y, radius], i) => {
    // Since y grows downwards, angles between pi and 2 pi lie above the centre. Even rollers sweep
    // upwards through that range, while odd ones run from 0.93 pi back to -0.07 pi, through the
    // underside. The radius is widened by 7 to keep the paper clear of the roller's surface.
    const isOverRoller = i % 2 === 0;
    const [from, to] = isOverRoller ? [Math.PI * 0.95, Math.PI * 2.07] : [Math.PI * 0.93, -Math.PI * 0.07];
    repeat(25, (k) => {
      const a = from + ((to - from) * k) / 24;
      web.push([x + Math.cos(a) * (radius + 7), y + Math.sin(a) * (radius + 7)]);
    });
  });
  web.push([1170, 200], [1230, -200]);
  // Points a and b span the front edge of a strip; the back edge is found later by moving both
  // along the roller axis.
  type Strip = { a: Point; b: Point; colour: string };
  const strips: Strip[] = [];
  for (const [x, y, radius] of rollers)
    repeat(40, (k) => {
      const at = (n: number): Point => [
        x + Math.cos((n / 20) * Math.PI) * radius,
        y + Math.sin((n / 20) * Math.PI) * radius,
      ];
      // Each strip spans 1.15 steps of 9 degrees, overlapping the next one so that no hairline
      // shows between them.
      strips.push({ a: at(k), b: at(k + 1.15), colour: k > 22 && k < 34 ? ink.denim : ink.indigo });
    });
  web.slice(1).forEach((b, i) => {
    const a = web[i] as Point;
    // Long runs are cut into pieces of at most 22 units, so a run of 50 gives 3. Each piece then
    // sorts by its own position, where a single long strip could have just one place in the order.
    // Two equal points would give no pieces.
    const partCount = Math.ceil(Math.hypot(b[0] - a[0], b[1] - a[1]) / 22);
    repeat(partCount, (k) => {
      const at = (t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
      const slope = Math.atan2(b[1] - a[1], b[0] - a[0]);
      strips.push({
        a: at(k / partCount),
        b: at((k + 1.12) / partCount),
        colour: Math.abs(slope) < 0.75 ? ink.paper : slope > 0 ? ink.sand : ink.rose,
      });
    });
  });
  // Projects the strip's midpoint, doubled, onto the roller axis; the factor does not affect the
  // order. A strip near [100, 500] gives -46000 and one near [300, 300] gives 130800, so the
  // second is painted later and covers the first where they meet.
  const getDepth = ({ a, b }: Strip) => (a[0] + b[0]) * rollerAxis[0] + (a[1] + b[1]) * rollerAxis[1];
  strips
    .sort((p, q) => getDepth(p) - getDepth(q))
    .forEach(({ a, b, colour }, i) => {
      const moveAlongAxis = (p: Point, t: number): Point => [p[0] + rollerAxis[0] * t, p[1] + rollerAxis[1] * t];
      svg.fill(polygon(a, b, moveAlongAxis(b, 1), moveAlongAxis(a, 1)), colour);
      // Paper is told from roller by colour alone, so a roller in another ink would be printed on.
      // The index is the place after sorting, which means that adding strips rearranges the
      // printed blocks and the bare gaps.
      const isPaper = colour !== ink.indigo && colour !== ink.denim;
      if (isPaper && i % 5)
        for (const t of [0.1, 0.4, 0.7])
          svg.fill(
            polygon(moveAlongAxis(a, t), moveAlongAxis(b, t), moveAlongAxis(b, t + 0.2), moveAlongAxis(a, t + 0.2)),
            i % 11 < 3 ? ink.vermilion : ink.denim,
            { opacity: 0.75 },
          );
    });
  // The end faces come after all strips to close the front of the rollers, and the paper's front
  // edge is then traced over them.
  for (const [x, y, radius] of rollers) {
    svg.fill(ellipse(x, y, radius), ink.night);
    svg.shade(ellipse(x, y, radius), ink.denim, [x - radius, y - radius], [x + radius * 0.4, y + radius * 0.3], 0.9);
    svg.fill(ellipse(x, y, radius * 0.34), ink.marigold);
    svg.fill(ellipse(x, y, radius * 0.14), ink.night);
  }
  svg.line(polyline(...web), ink.paper, 8);
  drawFigure(svg, {
    x: 740,
    y: 716,
    size: 270,
    dress: "shirt",
    mainColour: ink.vermilion,
    lowerColour: ink.night,
    secondColour: ink.marigold,
    headStyle: "cap",
    hands: [
      [22, -66],
      [18, -60],
    ],
  });
}

export function oldLetters(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 720), ink.night, [1280, 720], [300, 100]);
  svg.fill(polygon([-20, 60], [420, -20], [700, -20], [120, 740], [-20, 740]), ink.sea, { opacity: 0.6 });
  const drawLetter = (x: number, y: number, rotation: number, colour: string, open = false) =>
    svg.place({ x, y, rotation }, () => {
      svg.fill(rect(-246, -140, 520, 312), ink.night, { opacity: 0.45 });
      svg.fill(rect(-260, -156, 520, 312), colour);
      if (open) {
        svg.line(polyline([-260, -156], [0, 40], [260, -156]), ink.clay, 5);
        svg.shade(polygon([-260, -156], [0, 40], [260, -156]), ink.clay, [0, 40], [0, -150], 0.7);
      }
    });
  drawLetter(500, 400, -19, ink.rose);
  drawLetter(560, 356, 13, ink.sand);
  drawLetter(540, 372, -7, ink.marigold);
  drawLetter(540, 360, 4, ink.paper);
  // Repeats the placement of the top letter so that stamp, writing and string lie square on it.
  // Change both together.
  svg.place({ x: 540, y: 360, rotation: 4 }, () => {
    svg.shade(rect(-260, -156, 520, 312), ink.rose, [280, 170], [0, -20], 0.8);
    svg.fill(rect(150, -132, 86, 100), ink.vermilion);
    svg.line(rect(150, -132, 86, 100), ink.paper, 7, { dash: "1 12" });
    svg.fill(ellipse(193, -88, 22), ink.marigold);
    for (const random of [34, 48]) svg.line(ellipse(140, -60, random), ink.indigo, 3.4, { opacity: 0.7 });
    [
      [0, 190],
      [40, 150],
      [80, 170],
    ].forEach(([y = 0, w = 0]) =>
      svg.line(curve([-10, y], [w * 0.25, y - 7], [w * 0.5, y + 5], [w * 0.75, y - 6], [w, y]), ink.indigo, 6),
    );
    // The strings pass 10 units beyond the paper on each side and cross at [-110, 20], where the
    // bow's loops begin.
    svg.line(polyline([-110, -166], [-110, 166]), ink.vermilion, 10);
    svg.line(polyline([-270, 20], [270, 20]), ink.vermilion, 10);
    svg.line(
      "M-110 20C-190 -70 -230 0 -110 20C-10 -70 20 0 -110 20C-150 60 -160 90 -190 110M-110 20C-90 60 -70 80 -60 116",
      ink.vermilion,
      10,
    );
  });
  // Used twice, first offset as a shadow and last as the frame. The lenses are filled in between,
  // slightly smaller than the rims, so the frame's stroke covers their edges; they repeat the same
  // centre and rotation.
  const glasses = (dx: number, dy: number, colour: string, width: number) =>
    svg.place({ x: 960 + dx, y: 460 + dy, rotation: -18 }, () => {
      svg.line(ellipse(-78, 0, 62, 56), colour, width);
      svg.line(ellipse(78, 0, 62, 56), colour, width);
      svg.line(
        "M-18 -10Q0 -26 18 -10M-138 -14C-150 -90 -120 -170 -60 -196M138 -14C150 -90 120 -170 60 -196",
        colour,
        width,
      );
    });
  svg.multiply(() => glasses(16, 20, ink.indigo, 13), 0.7);
  svg.place({ x: 960, y: 460, rotation: -18 }, () => {
    for (const x of [-78, 78]) svg.fill(ellipse(x, 0, 60, 54), ink.mist, { opacity: 0.4 });
  });
  glasses(0, 0, ink.marigold, 12);
  const random = createRandom(2);
  svg.place({ x: 1120, y: 170 }, () => {
    // Sixteen petals at 22.5 degrees make a full turn. The jitter of up to 4 degrees is too small
    // for neighbours to change places.
    repeat(16, (i) =>
      svg.place({ rotation: i * 22.5 + random.between(-4, 4) }, () =>
        svg.fill("M0 0Q-22 -50 0 -74Q22 -50 0 0Z", i % 2 ? ink.marigold : ink.clay),
      ),
    );
    svg.fill(ellipse(0, 0, 24), ink.brick);
  });
}

export function fallback(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 400), ink.night, [0, 0], [760, 330]);
  svg.fill(rect(820, -20, 300, 420), ink.marigold);
  svg.shade(rect(820, -20, 300, 420), ink.paper, [960, 400], [960, 60]);
  for (const x of [60, 300, 540]) svg.line(rect(x, -30, 190, 370), ink.night, 8);
  svg.fill(rect(-20, 396, 1320, 200), ink.sand);
  svg.shade(rect(-20, 396, 1320, 200), ink.brick, [0, 560], [720, 430]);
  svg.fill(polygon([820, 396], [1120, 396], [760, 596], [300, 596]), ink.paper);
  svg.fill(rect(-20, 590, 1320, 150), ink.brick);
  svg.shade(rect(-20, 590, 1320, 150), ink.plum, [0, 740], [760, 600]);
  // Carries the patch of light across the step in the floor: its upper corners share x 300 and 760
  // with the lower corners of the patch above.
  svg.fill(polygon([300, 592], [760, 592], [700, 740], [220, 740]), ink.clay);
  svg.fill(polygon([400, 484], [430, 512], [820, 552], [948, 374], [900, 352]), ink.plum, { opacity: 0.75 });
  const page = polygon([396, 470], [540, 318], [900, 350], [796, 510]);
  svg.fill(page, ink.paper);
  svg.fill(polygon([396, 470], [796, 510], [796, 534], [400, 494]), ink.rose);
  // Maps page fractions to the slanted sheet, with u along the top edge and v down the side. The
  // corners (0, 0), (1, 0), (0, 1) and (1, 1) give [540, 318], [900, 350], [396, 470] and [796,
  // 510], the same as page, so a change to that outline needs new factors here.
  const at = (u: number, v: number): Point => [540 + u * 360 + v * (-144 + u * 40), 318 + u * 32 + v * (152 + u * 8)];
  const drawBlock = (u: number, v: number, w: number, h: number, colour: string) =>
    svg.fill(polygon(at(u, v), at(u + w, v), at(u + w, v + h), at(u, v + h)), colour);
  drawBlock(0.08, 0.1, 0.84, 0.14, ink.night);
  drawBlock(0.08, 0.34, 0.42, 0.54, ink.vermilion);
  // The last line is shorter, like the end of a paragraph, and stops at v 0.88, level with the
  // bottom of the picture block.
  repeat(5, (i) => drawBlock(0.57, 0.35 + i * 0.12, i === 4 ? 0.2 : 0.35, 0.05, ink.denim));
}
