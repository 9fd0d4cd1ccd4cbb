/*
 * Paints the people and rooms of a news outlet, plus a plain silhouette for a missing portrait.
 * The wide scenes put the wall or sky first, then the people, and then the furniture that hides
 * their lower bodies. The silhouette uses a 400 unit square instead. Furniture and props have
 * absolute positions that match each other by number, so a desk cannot be moved without the things
 * standing on it.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  createRandom,
  curve,
  ellipse,
  polygon,
  rect,
  roundedRect,
  polyline,
  repeat,
  type Point,
} from "../kit/path";

const { paper, sand, marigold, clay, vermilion, rose, brick, plum, night, indigo, denim, teal, sea, mist } = ink;

/** Draws a pile of paper, with each sheet slightly rotated. */
function drawPaperPile(
  svg: SvgDrawing,
  [x, y]: Point,
  count: number,
  seed: number,
  colours = [paper, sand, rose, paper, mist],
) {
  // The given y is the surface the pile stands on, and the sheets stack upwards from it. Each
  // sheet is 12 high in a step of 13, so from y 516 the first covers 503 to 515 and a pile of 13
  // reaches 347. The uneven look comes from sideways shifts of up to 9 and varying widths.
  // `colours` must not be empty, since i % 0 is NaN and the lookup would give undefined.
  const random = createRandom(seed);
  repeat(count, (i) => {
    const width = random.between(150, 176);
    svg.fill(rect(x + random.between(-9, 9), y - (i + 1) * 13, width, 12), colours[i % colours.length] as string);
  });
}

/** A person on the telephone between two piles of letters. */
export function readersDesk(svg: SvgDrawing) {
  svg.background(teal);
  svg.shade(rect(0, 0, 1280, 720), night, [1280, 0], [420, 460]);
  const pane = rect(90, 60, 330, 400);
  svg.fill(pane, marigold);
  svg.shade(pane, clay, [250, 460], [250, 130]);
  svg.lamp([250, 230], 56, paper, sand, 150, 0.7);
  // The bars follow the sun so that they cross in front of it. Each is centred on its coordinate
  // and sticks out 8 beyond the pane to form the frame.
  for (const x of [90, 255, 420]) svg.fill(rect(x - 8, 52, 16, 416), plum);
  for (const y of [60, 250, 460]) svg.fill(rect(82, y - 8, 346, 16), plum);
  // answered letters on the wall
  repeat(12, (i) => {
    // Four columns and three rows: letter 6 lands at (1064, 180). Rotations repeat after five
    // letters and colours after six, so no two of the twelve share both.
    const [x, y]: Point = [880 + (i % 4) * 92, 92 + Math.floor(i / 4) * 88];
    svg.place({ x, y, rotation: [-5, 3, 6, -2, 4][i % 5] }, () => {
      svg.fill(rect(-34, -30, 68, 60), [paper, sand, rose, mist, paper, marigold][i % 6] as string);
      // The third line stops at 4 instead of 24, like the end of a paragraph.
      repeat(3, (k) => svg.line(polyline([-24, -14 + k * 14], [k === 2 ? 4 : 24, -14 + k * 14]), indigo, 3.4));
      svg.fill(ellipse(0, -28, 5), vermilion);
    });
  });
  // The figure stands at y 820, below the desk, and must come before it so that the desk covers
  // everything from y 516 down.
  drawFigure(svg, {
    x: 640,
    y: 820,
    size: 640,
    dress: "sari",
    mainColour: vermilion,
    secondColour: marigold,
    headStyle: "bun",
    lean: 5,
    hands: [
      [30, -45],
      [13, -92],
    ],
  });
  svg.line(roundedRect(704, 196, 20, 78, 10), night, 12);
  svg.fill(rect(-20, 528, 1320, 220), brick);
  svg.shade(rect(-20, 528, 1320, 220), night, [1280, 740], [500, 540]);
  svg.fill(rect(-20, 516, 1320, 20), clay);
  // The cord starts just under the receiver and ends inside the telephone, which is filled next
  // and hides that end.
  svg.line(curve([712, 282], [800, 380], [850, 470], [892, 486]), night, 8);
  svg.fill(blob([870, 516], [884, 462], [930, 440], [980, 462], [994, 516]), night);
  svg.fill(ellipse(932, 484, 24), paper);
  repeat(8, (i) => {
    // Places the eight holes 45 degrees apart on a circle of radius 15 around the dial. Since y
    // grows downwards, hole 2 sits at the bottom, at (932, 499).
    const a = (i / 8) * Math.PI * 2;
    svg.fill(ellipse(932 + Math.cos(a) * 15, 484 + Math.sin(a) * 15, 3.6), night);
  });
  // The piles share y 516, the upper edge of the desk, and the cup ends there too (462 + 54).
  drawPaperPile(svg, [120, 516], 13, 3);
  drawPaperPile(svg, [312, 516], 6, 8);
  drawPaperPile(svg, [1066, 516], 9, 5);
  svg.fill(roundedRect(520, 462, 46, 54, 6), paper);
  svg.line("M566 474q24 14 0 30", paper, 7);
  svg.line(curve([532, 450], [540, 432], [532, 416]), mist, 5, { opacity: 0.8 });
}

/** A person posts a letter in a pillar box beside the road. */
export function postBox(svg: SvgDrawing) {
  svg.background(sand);
  svg.lamp([1010, 190], 92, marigold, vermilion, 300, 0.7);
  const hills = blob([-60, 470], [180, 360], [420, 430], [700, 350], [980, 420], [1340, 340], [1340, 800], [-60, 800]);
  svg.fill(hills, sea);
  svg.shade(hills, teal, [0, 700], [500, 380]);
  svg.fill(polygon([-20, 720], [-20, 620], [1300, 560], [1300, 720]), clay);
  svg.shade(polygon([-20, 720], [-20, 620], [1300, 560], [1300, 720]), plum, [200, 730], [260, 600]);
  const box = rect(500, 216, 210, 420);
  // The base is wider than the box and comes first, so the box seems to stand in it.
  svg.fill(rect(476, 612, 258, 44), night);
  svg.fill(box, vermilion);
  svg.shade(box, brick, [720, 500], [540, 420], 1.3);
  svg.fill(blob([470, 222], [500, 160], [606, 132], [712, 160], [742, 222], [606, 240]), vermilion);
  svg.shade(
    blob([470, 222], [500, 160], [606, 132], [712, 160], [742, 222], [606, 240]),
    brick,
    [740, 220],
    [560, 150],
  );
  svg.fill(roundedRect(538, 284, 134, 24, 12), night);
  svg.fill(rect(540, 352, 130, 96), paper);
  repeat(4, (i) => svg.line(polyline([556, 372 + i * 19], [i === 3 ? 606 : 654, 372 + i * 19]), indigo, 5));
  svg.line(rect(528, 476, 154, 122), brick, 6);
  svg.fill(ellipse(662, 536, 8), marigold);
  drawFigure(svg, {
    x: 900,
    y: 668,
    size: 470,
    flip: true,
    dress: "kurta",
    mainColour: indigo,
    secondColour: marigold,
    lowerColour: paper,
    headStyle: "braid",
    lean: 4,
    step: 9,
    hands: [
      [12, -50],
      [37, -76],
    ],
  });
  // The letter is last because it lies over both the hand and the right end of the slot. Unrotated
  // it would start at x 646, while the slot ends at x 672.
  svg.place({ x: 690, y: 306, rotation: -8 }, () => {
    svg.fill(rect(-44, -26, 88, 52), paper);
    svg.line(polyline([-44, -26], [0, 8], [44, -26]), clay, 4);
  });
  // a dog
  svg.fill(blob([236, 640], [246, 574], [300, 556], [372, 574], [392, 640]), ink.umber);
  svg.fill(blob([212, 566], [230, 528], [268, 526], [282, 562], [256, 590], [220, 588]), ink.umber);
  svg.fill(polygon([258, 530], [284, 520], [280, 562]), night);
  svg.line(curve([388, 628], [424, 606], [430, 576]), ink.umber, 11);
  svg.fill(ellipse(236, 554, 4.6), night);
}

/** A stand-up meeting in the newsroom. */
export function teamTable(svg: SvgDrawing) {
  svg.background(indigo);
  svg.shade(rect(0, 0, 1280, 720), night, [0, 0], [620, 420]);
  svg.shade(rect(0, 0, 1280, 720), marigold, [640, -60], [640, 420], 0.9);
  for (const x of [330, 640, 950]) {
    svg.line(polyline([x, -10], [x, 96]), night, 6);
    svg.fill(polygon([x - 54, 130], [x - 24, 90], [x + 24, 90], [x + 54, 130]), vermilion);
    // The bulb is centred 4 below the lower rim of the shade, so its light shows underneath.
    svg.lamp([x, 134], 17, paper, marigold, 90, 0.8);
  }
  // The first four people look right and the rest are flipped, so both halves face the middle of
  // the table. `as const` keeps the dress and hair names as literal types instead of widening them
  // to string.
  const people = [
    { x: 130, size: 520, dress: "kurta", mainColour: teal, secondColour: paper, headStyle: "short" },
    { x: 290, size: 480, dress: "sari", mainColour: marigold, secondColour: brick, headStyle: "bun" },
    {
      x: 450,
      size: 540,
      dress: "shirt",
      mainColour: paper,
      secondColour: vermilion,
      headStyle: "turban",
      skin: ink.wheat,
    },
    { x: 606, size: 470, dress: "kurta", mainColour: rose, secondColour: plum, headStyle: "scarf", skin: ink.wheat },
    { x: 760, size: 530, dress: "shirt", mainColour: sea, secondColour: night, headStyle: "grey", flip: true },
    { x: 912, size: 490, dress: "sari", mainColour: vermilion, secondColour: sand, headStyle: "braid", flip: true },
    {
      x: 1064,
      size: 550,
      dress: "kurta",
      mainColour: sand,
      secondColour: denim,
      headStyle: "cap",
      flip: true,
      skin: ink.umber,
    },
    {
      x: 1196,
      size: 470,
      dress: "shirt",
      mainColour: clay,
      secondColour: paper,
      headStyle: "short",
      flip: true,
      skin: ink.wheat,
    },
  ] as const;
  // Small cycles vary the poses: the lean is 3, 5 or 7, and people 0, 3 and 6 raise the second
  // hand to -64 while the others keep it at -42.
  people.forEach((each, i) =>
    drawFigure(svg, {
      ...each,
      y: 700,
      lowerColour: night,
      lean: 3 + (i % 3) * 2,
      hands: [
        [17, -44],
        [i % 3 ? 15 : 22, i % 3 ? -42 : -64],
      ],
    }),
  );
  // The table follows the people, who stand at y 700, and hides them from its far edge at y 520
  // downwards.
  const top = polygon([60, 520], [1220, 520], [1330, 640], [-50, 640]);
  svg.fill(top, brick);
  svg.shade(top, clay, [640, 500], [640, 650], 1.2);
  svg.fill(rect(-60, 640, 1400, 100), plum);
  // These rows are inferred as number arrays without a fixed length, so the defaults of 0 keep the
  // values plain numbers when index checks are strict.
  [
    [210, 566, -9],
    [420, 590, 7],
    [690, 562, -4],
    [880, 596, 11],
    [1080, 570, -7],
  ].forEach(([x = 0, y = 0, rotation = 0], i) =>
    svg.place({ x, y, rotation }, () => {
      svg.fill(polygon([-52, 20], [-38, -22], [52, -22], [44, 20]), [paper, sand, mist][i % 3] as string);
      svg.line(polyline([-26, -8], [34, -8]), denim, 4);
      svg.line(polyline([-30, 6], [14, 6]), denim, 4);
    }),
  );
  for (const x of [316, 560, 790, 984]) {
    svg.fill(polygon([x - 15, 544], [x + 15, 544], [x + 11, 586], [x - 11, 586]), marigold);
    // The ellipse's radius of 15 equals half the cup's upper width, so it fits the rim exactly.
    svg.fill(ellipse(x, 544, 15, 4), ink.umber);
  }
}

/** An empty desk by the window, with the lamp on. */
export function emptyChair(svg: SvgDrawing) {
  svg.background(sea);
  svg.shade(rect(0, 0, 800, 800), teal, [0, 800], [420, 240]);
  const pane = rect(70, 70, 330, 340);
  svg.fill(pane, mist);
  svg.lamp([170, 180], 52, marigold, paper, 130, 0.8);
  // The curve of the hills may swell beyond its points, and the clip keeps it within the window.
  // The frame follows and covers the cut edges.
  svg.clip(pane, () => svg.fill(blob([70, 350], [170, 300], [270, 336], [400, 280], [400, 410], [70, 410]), teal));
  for (const x of [70, 235, 400]) svg.fill(rect(x - 7, 62, 14, 356), paper);
  for (const y of [70, 410]) svg.fill(rect(62, y - 7, 346, 14), paper);
  svg.fill(polygon([-20, 640], [820, 640], [820, 820], [-20, 820]), clay);
  svg.fill(rect(330, 470, 440, 26), brick);
  // The legs start at y 494, 2 above the underside of the desk top, so no gap shows at the joint.
  for (const x of [362, 726]) svg.fill(rect(x, 494, 18, 236), brick);
  svg.fill(rect(600, 494, 126, 120), plum);
  for (const y of [526, 584]) svg.fill(ellipse(663, y, 7), marigold);
  // The light widens from 82 at the lamp to 290 on the desk at y 470. The shade is filled later
  // and reaches y 356, which hides the start of the cone at y 352.
  svg.shade(polygon([570, 352], [652, 352], [760, 470], [470, 470]), marigold, [610, 340], [610, 480], 1.6);
  svg.line(curve([700, 470], [724, 360], [690, 280], [622, 300]), night, 9);
  svg.fill(polygon([566, 356], [594, 288], [636, 288], [664, 356]), vermilion);
  svg.fill(rect(446, 456, 110, 14), paper);
  svg.fill(rect(456, 442, 104, 14), sand);
  svg.fill(roundedRect(370, 426, 34, 44, 5), vermilion);
  // the chair, turned to the viewer
  svg.fill(roundedRect(182, 372, 150, 190, 26), vermilion);
  // The chair comes after the desk, so its back overlaps the desk's left end and looks nearer.
  svg.shade(roundedRect(182, 372, 150, 190, 26), brick, [330, 560], [220, 400]);
  svg.fill(roundedRect(166, 556, 188, 34, 14), night);
  // Both legs start at the underside of the seat, y 590, and spread 18 outwards by the floor.
  for (const [from, to] of [
    [186, 168],
    [334, 352],
  ] as const)
    svg.line(polyline([from, 590], [to, 742]), night, 14);
}

/** Placeholder for people without a portrait. */
export function unknownPerson(svg: SvgDrawing) {
  svg.background(sand);
  svg.shade(rect(0, 0, 400, 400), clay, [400, 400], [120, 90], 0.7);
  const shoulders = blob([56, 420], [84, 318], [150, 284], [250, 284], [316, 318], [344, 420]);
  const head = blob([134, 156], [152, 98], [200, 80], [248, 98], [266, 156], [246, 226], [200, 254], [154, 226]);
  // The order is neck, shoulders, head, so the later shapes cover both ends of the neck. All three
  // use the same fill and the same shading points, which makes them read as one silhouette.
  for (const shape of [rect(172, 232, 56, 70), shoulders, head]) {
    svg.fill(shape, denim);
    svg.shade(shape, indigo, [350, 400], [150, 130]);
  }
}
