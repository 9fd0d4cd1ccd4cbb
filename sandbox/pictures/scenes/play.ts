/*
 * Draws three 1280 by 720 scenes, one per exported function, by issuing calls on the SvgDrawing
 * passed in. Shapes go down from far to near, so call order is stacking order and moving a call
 * changes what covers what. Coordinates belong to the whole canvas, except inside place and
 * castShadow callbacks, where they are relative to a local origin. The kite scene reuses one
 * private helper at many sizes, while the cinema varies its audience with random numbers taken in
 * sequence.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawHead, drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, createRandom, curve, ellipse, polygon, rect, polyline, repeat, type Point } from "../kit/path";

export function cricketGround(svg: SvgDrawing) {
  svg.background(ink.sand);
  svg.shade(rect(0, 0, 1280, 720), ink.marigold, [0, 0], [900, 600], 0.95);
  svg.fill(polygon([380, 96], [600, 96], [1240, 740], [560, 740]), ink.paper, { opacity: 0.6 });
  svg.fill(rect(-20, -20, 1320, 96), ink.teal);
  svg.shade(rect(-20, -20, 1320, 96), ink.night, [1280, 0], [300, 40]);
  svg.fill(rect(-20, 70, 1320, 12), ink.brick);
  const sun: Point = [1.15, 0.42];
  const children: Figure[] = [
    {
      x: 462,
      y: 176,
      size: 120,
      dress: "shirt",
      mainColour: ink.vermilion,
      lowerColour: ink.indigo,
      headStyle: "short",
      step: 22,
      lean: 10,
      hands: [
        [14, -60],
        [6, -112],
      ],
    },
    {
      x: 150,
      y: 250,
      size: 140,
      dress: "shirt",
      mainColour: ink.paper,
      lowerColour: ink.brick,
      headStyle: "cap",
      secondColour: ink.vermilion,
      step: 8,
      lean: 20,
      hands: [
        [16, -46],
        [14, -42],
      ],
    },
    {
      x: 940,
      y: 190,
      size: 126,
      dress: "shirt",
      mainColour: ink.teal,
      lowerColour: ink.plum,
      headStyle: "braid",
      flip: true,
      step: 6,
      lean: 15,
      hands: [
        [16, -46],
        [14, -42],
      ],
    },
    {
      x: 1140,
      y: 330,
      size: 160,
      dress: "shirt",
      mainColour: ink.marigold,
      lowerColour: ink.indigo,
      headStyle: "short",
      flip: true,
      step: 14,
      hands: [
        [14, -58],
        [16, -62],
      ],
    },
  ];
  const batter: Figure = {
    x: 640,
    y: 560,
    size: 330,
    dress: "shirt",
    mainColour: ink.teal,
    secondColour: ink.vermilion,
    lowerColour: ink.night,
    headStyle: "cap",
    flip: true,
    step: 26,
    lean: 14,
    hands: [
      [24, -62],
      [26, -56],
    ],
  };
  // Kept as a function so the shape can be described beside the batter's pose yet drawn after the
  // body. Its origin is set by hand to fall near the batter's hands, so changing that figure's
  // position, size or hands means moving this too.
  const bat = () =>
    svg.place({ x: 552, y: 366, rotation: 38 }, () => {
      svg.fill(rect(-5, -8, 10, 50), ink.night);
      svg.fill(polygon([-14, 40], [14, 40], [17, 170], [-17, 170]), ink.paper);
      svg.fill(rect(4, 42, 11, 126), ink.clay);
    });
  // All shadows go down before the first figure, so one that reaches a neighbour lies under that
  // neighbour instead of across it.
  for (const child of [...children, batter]) drawFigureShadow(svg, child, sun, ink.plum, 0.72);
  children.forEach((child) => drawFigure(svg, child));
  // The uprights stand at x 770, 794 and 818. The shadow callback draws from a local origin at
  // their foot, hence its bar from y -120 to 0, while the solid bar uses canvas coordinates.
  repeat(3, (i) => {
    svg.castShadow([770 + i * 24, 586], sun, 0.72, () => svg.fill(rect(0, -120, 9, 120), ink.plum));
    svg.fill(rect(770 + i * 24, 466, 9, 122), ink.brick);
  });
  drawFigure(svg, batter);
  bat();
  svg.fill(ellipse(392, 420, 13), ink.vermilion);
  svg.line(polyline([398, 400], [440, 300]), ink.paper, 3, { opacity: 0.8 });
  svg.fill(blob([380, 512], [410, 506], [436, 514], [408, 520]), ink.plum, { opacity: 0.6 });
}

/**
 * The geometry is written for size 100 and scaled from there: the diamond, 140 units high, becomes
 * 350 at size 250. The given point is the diamond's centre.
 */
function drawKite(
  svg: SvgDrawing,
  [x, y]: Point,
  size: number,
  rotation: number,
  [left, right, tail]: [string, string, string],
) {
  svg.place({ x, y, rotation, scale: size / 100 }, () => {
    svg.line(curve([0, 66], [14, 100], [-10, 130], [12, 170]), tail, 5);
    // The first colour fills the whole diamond and the second then covers its right half, so no
    // gap can open along the spine.
    svg.fill(polygon([0, -70], [62, 0], [0, 70], [-62, 0]), left);
    svg.fill(polygon([0, -70], [62, 0], [0, 70]), right);
    svg.fill(polygon([0, 44], [20, 78], [-20, 78]), tail);
    svg.line(curve([-62, 0], [0, -34], [62, 0]), ink.night, 2.6);
    svg.line(polyline([0, -70], [0, 70]), ink.night, 2.6);
  });
}

export function kiteFestival(svg: SvgDrawing) {
  svg.background(ink.sea);
  svg.shade(rect(0, 0, 1280, 720), ink.paper, [200, 720], [600, 140]);
  svg.shade(rect(0, 0, 1280, 720), ink.teal, [1280, -60], [840, 260], 0.9);
  for (const [x, y, w] of [
    [430, 620, 150],
    [560, 580, 120],
    [700, 630, 200],
    [880, 590, 130],
    [1010, 630, 290],
  ] as const)
    svg.fill(rect(x, y, w, 160), ink.rose);
  svg.fill(rect(910, 540, 60, 60), ink.rose);
  // The string starts at the flyer's hand: with hand offsets in hundredths of size, 230 + 0.23 *
  // 400 gives 322. It is drawn before the kites, so the large one covers its far end.
  const string: Point[] = [
    [322, 350],
    [520, 380],
    [760, 330],
    [930, 200],
  ];
  svg.line(curve(...string), ink.night, 2.6);
  drawKite(svg, [960, 190], 250, 24, [ink.vermilion, ink.brick, ink.marigold]);
  drawKite(svg, [620, 130], 110, -16, [ink.marigold, ink.clay, ink.vermilion]);
  drawKite(svg, [1190, 420], 130, 12, [ink.plum, ink.night, ink.rose]);
  drawKite(svg, [740, 470], 70, -24, [ink.vermilion, ink.brick, ink.plum]);
  drawKite(svg, [440, 220], 60, 20, [ink.plum, ink.indigo, ink.marigold]);
  drawKite(svg, [120, 90], 96, -10, [ink.paper, ink.sand, ink.vermilion]);
  drawKite(svg, [1010, 520], 44, 8, [ink.indigo, ink.night, ink.marigold]);
  drawKite(svg, [310, 70], 40, 16, [ink.vermilion, ink.brick, ink.paper]);
  const roof = polygon([-20, 610], [470, 640], [510, 740], [-20, 740]);
  svg.fill(roof, ink.brick);
  svg.fill(polygon([-20, 590], [480, 622], [480, 648], [-20, 616]), ink.clay);
  drawFigure(svg, {
    x: 230,
    y: 640,
    size: 400,
    dress: "kurta",
    mainColour: ink.vermilion,
    secondColour: ink.marigold,
    lowerColour: ink.indigo,
    headStyle: "braid",
    lean: -8,
    step: 14,
    hands: [
      [23, -73],
      [18, -64],
    ],
  });
  svg.fill(ellipse(322, 362, 15, 10), ink.marigold);
}

export function cinemaHall(svg: SvgDrawing) {
  // One generator serves the whole audience. A seat takes one number to decide whether it is empty
  // and, if occupied, a second for the hair, so adding or removing a draw alters the seats that
  // follow.
  const random = createRandom(19);
  svg.background(ink.night);
  const screen = polygon([200, 40], [1080, 40], [1060, 430], [220, 430]);
  svg.glow(rect(0, 0, 1280, 720), ink.brick, [640, 260], 760, 1);
  svg.fill(polygon([-20, -20], [170, -20], [150, 480], [-20, 560]), ink.brick);
  svg.fill(polygon([1300, -20], [1110, -20], [1130, 480], [1300, 560]), ink.brick);
  // Left and right x values add up to 1280 at each point, which makes the two sets of folds mirror
  // images about the centre.
  for (const side of [0, 1])
    repeat(4, (i) =>
      svg.line(
        curve(
          [side ? 1300 - i * 46 : i * 46 - 20, -20],
          [side ? 1296 - i * 44 : i * 44 - 16, 260],
          [side ? 1300 - i * 40 : i * 40 - 20, 540],
        ),
        ink.plum,
        13,
      ),
    );
  svg.fill(screen, ink.marigold);
  svg.shade(screen, ink.paper, [380, 60], [820, 360]);
  // The hills run from x 160 to 1100 and down to y 500, past the screen's edges; the clip trims
  // them and the large head to the screen.
  svg.clip(screen, () => {
    svg.fill(ellipse(470, 210, 106), ink.vermilion);
    svg.fill(blob([160, 400], [360, 330], [560, 380], [760, 340], [1100, 390], [1100, 500], [160, 500]), ink.clay);
    svg.place({ x: 810, y: 250, scale: 19, flip: true }, () => {
      svg.fill(blob([-6, 5], [4, 5], [9, 14], [-14, 14]), ink.teal);
      drawHead(svg, [0, 0], "bun", ink.brick, ink.night, ink.teal);
    });
  });
  // Rows run from far to near, each larger and covering the one before: sizes 46, 65 and 84 with
  // gaps of 112, 148 and 184. The middle row starts half a gap to the right, at x 44, so its heads
  // fall between those of its neighbours.
  repeat(3, (row) => {
    const [y, size, gap] = [480 + row * 88, 46 + row * 19, 112 + row * 36];
    for (let x = -30 + (row % 2) * gap * 0.5; x < 1330; x += gap) {
      if (random.between(0, 1) < 0.1) continue;
      const colour = [ink.plum, ink.indigo, ink.night][row] as string;
      const head = ellipse(x, y, size * 0.62, size * 0.74);
      const body = blob(
        [x - size * 1.05, y + size * 2.6],
        [x - size * 0.9, y + size * 1.1],
        [x - size * 0.2, y + size * 0.7],
        [x + size * 0.2, y + size * 0.7],
        [x + size * 0.9, y + size * 1.1],
        [x + size * 1.05, y + size * 2.6],
      );
      const hairVariant = random.between(0, 1);
      svg.fill(body, colour);
      if (hairVariant < 0.3) svg.fill(ellipse(x, y - size * 0.78, size * 0.3), colour);
      if (hairVariant > 0.75) svg.fill(ellipse(x, y - size * 0.3, size * 0.84, size * 0.56), colour);
      svg.fill(head, colour);
      // The rim light must follow the outermost outline, so the wide hair shape, drawn above 0.75,
      // takes it in place of the head. Both tests have to keep the same threshold.
      svg.shade(
        hairVariant > 0.75 ? ellipse(x, y - size * 0.3, size * 0.84, size * 0.56) : head,
        ink.marigold,
        [x, y - size * 1.1],
        [x, y - size * 0.3],
        0.9,
      );
      svg.shade(body, ink.clay, [x, y + size * 0.5], [x, y + size * 1.3], 0.8);
    }
  });
}
