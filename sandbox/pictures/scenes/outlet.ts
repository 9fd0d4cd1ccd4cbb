import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, createRandom, curve, ellipse, poly, rect, round, stroke, times, type Point } from "../kit/path";

const { paper, sand, marigold, clay, vermilion, rose, brick, plum, night, indigo, denim, teal, sea, mist } = ink;

/** Draws a pile of paper, with each sheet slightly rotated. */
function pile(s: SvgDrawing, [x, y]: Point, count: number, seed: number, colours = [paper, sand, rose, paper, mist]) {
  const r = createRandom(seed);
  times(count, (i) => {
    const width = r.between(150, 176);
    s.fill(rect(x + r.between(-9, 9), y - (i + 1) * 13, width, 12), colours[i % colours.length] as string);
  });
}

/** A person on the telephone between two piles of letters. */
export function readersDesk(s: SvgDrawing) {
  s.background(teal);
  s.shade(rect(0, 0, 1280, 720), night, [1280, 0], [420, 460]);
  const pane = rect(90, 60, 330, 400);
  s.fill(pane, marigold);
  s.shade(pane, clay, [250, 460], [250, 130]);
  s.lamp([250, 230], 56, paper, sand, 150, 0.7);
  for (const x of [90, 255, 420]) s.fill(rect(x - 8, 52, 16, 416), plum);
  for (const y of [60, 250, 460]) s.fill(rect(82, y - 8, 346, 16), plum);
  // answered letters on the wall
  times(12, (i) => {
    const [x, y]: Point = [880 + (i % 4) * 92, 92 + Math.floor(i / 4) * 88];
    s.place({ x, y, turn: [-5, 3, 6, -2, 4][i % 5] }, () => {
      s.fill(rect(-34, -30, 68, 60), [paper, sand, rose, mist, paper, marigold][i % 6] as string);
      times(3, (k) => s.line(stroke([-24, -14 + k * 14], [k === 2 ? 4 : 24, -14 + k * 14]), indigo, 3.4));
      s.fill(ellipse(0, -28, 5), vermilion);
    });
  });
  figure(s, {
    x: 640,
    y: 820,
    size: 640,
    dress: "sari",
    main: vermilion,
    second: marigold,
    head: "bun",
    lean: 5,
    hands: [
      [30, -45],
      [13, -92],
    ],
  });
  s.line(round(704, 196, 20, 78, 10), night, 12);
  s.fill(rect(-20, 528, 1320, 220), brick);
  s.shade(rect(-20, 528, 1320, 220), night, [1280, 740], [500, 540]);
  s.fill(rect(-20, 516, 1320, 20), clay);
  s.line(curve([712, 282], [800, 380], [850, 470], [892, 486]), night, 8);
  s.fill(blob([870, 516], [884, 462], [930, 440], [980, 462], [994, 516]), night);
  s.fill(ellipse(932, 484, 24), paper);
  times(8, (i) => {
    const a = (i / 8) * Math.PI * 2;
    s.fill(ellipse(932 + Math.cos(a) * 15, 484 + Math.sin(a) * 15, 3.6), night);
  });
  pile(s, [120, 516], 13, 3);
  pile(s, [312, 516], 6, 8);
  pile(s, [1066, 516], 9, 5);
  s.fill(round(520, 462, 46, 54, 6), paper);
  s.line("M566 474q24 14 0 30", paper, 7);
  s.line(curve([532, 450], [540, 432], [532, 416]), mist, 5, { opacity: 0.8 });
}

/** A person posts a letter in a pillar box beside the road. */
export function postBox(s: SvgDrawing) {
  s.background(sand);
  s.lamp([1010, 190], 92, marigold, vermilion, 300, 0.7);
  const hills = blob([-60, 470], [180, 360], [420, 430], [700, 350], [980, 420], [1340, 340], [1340, 800], [-60, 800]);
  s.fill(hills, sea);
  s.shade(hills, teal, [0, 700], [500, 380]);
  s.fill(poly([-20, 720], [-20, 620], [1300, 560], [1300, 720]), clay);
  s.shade(poly([-20, 720], [-20, 620], [1300, 560], [1300, 720]), plum, [200, 730], [260, 600]);
  const box = rect(500, 216, 210, 420);
  s.fill(rect(476, 612, 258, 44), night);
  s.fill(box, vermilion);
  s.shade(box, brick, [720, 500], [540, 420], 1.3);
  s.fill(blob([470, 222], [500, 160], [606, 132], [712, 160], [742, 222], [606, 240]), vermilion);
  s.shade(blob([470, 222], [500, 160], [606, 132], [712, 160], [742, 222], [606, 240]), brick, [740, 220], [560, 150]);
  s.fill(round(538, 284, 134, 24, 12), night);
  s.fill(rect(540, 352, 130, 96), paper);
  times(4, (i) => s.line(stroke([556, 372 + i * 19], [i === 3 ? 606 : 654, 372 + i * 19]), indigo, 5));
  s.line(rect(528, 476, 154, 122), brick, 6);
  s.fill(ellipse(662, 536, 8), marigold);
  figure(s, {
    x: 900,
    y: 668,
    size: 470,
    flip: true,
    dress: "kurta",
    main: indigo,
    second: marigold,
    lower: paper,
    head: "braid",
    lean: 4,
    step: 9,
    hands: [
      [12, -50],
      [37, -76],
    ],
  });
  s.place({ x: 690, y: 306, turn: -8 }, () => {
    s.fill(rect(-44, -26, 88, 52), paper);
    s.line(stroke([-44, -26], [0, 8], [44, -26]), clay, 4);
  });
  // a dog
  s.fill(blob([236, 640], [246, 574], [300, 556], [372, 574], [392, 640]), ink.umber);
  s.fill(blob([212, 566], [230, 528], [268, 526], [282, 562], [256, 590], [220, 588]), ink.umber);
  s.fill(poly([258, 530], [284, 520], [280, 562]), night);
  s.line(curve([388, 628], [424, 606], [430, 576]), ink.umber, 11);
  s.fill(ellipse(236, 554, 4.6), night);
}

/** A stand-up meeting in the newsroom. */
export function teamTable(s: SvgDrawing) {
  s.background(indigo);
  s.shade(rect(0, 0, 1280, 720), night, [0, 0], [620, 420]);
  s.shade(rect(0, 0, 1280, 720), marigold, [640, -60], [640, 420], 0.9);
  for (const x of [330, 640, 950]) {
    s.line(stroke([x, -10], [x, 96]), night, 6);
    s.fill(poly([x - 54, 130], [x - 24, 90], [x + 24, 90], [x + 54, 130]), vermilion);
    s.lamp([x, 134], 17, paper, marigold, 90, 0.8);
  }
  const people = [
    { x: 130, size: 520, dress: "kurta", main: teal, second: paper, head: "short" },
    { x: 290, size: 480, dress: "sari", main: marigold, second: brick, head: "bun" },
    { x: 450, size: 540, dress: "shirt", main: paper, second: vermilion, head: "turban", skin: ink.wheat },
    { x: 606, size: 470, dress: "kurta", main: rose, second: plum, head: "scarf", skin: ink.wheat },
    { x: 760, size: 530, dress: "shirt", main: sea, second: night, head: "grey", flip: true },
    { x: 912, size: 490, dress: "sari", main: vermilion, second: sand, head: "braid", flip: true },
    { x: 1064, size: 550, dress: "kurta", main: sand, second: denim, head: "cap", flip: true, skin: ink.umber },
    { x: 1196, size: 470, dress: "shirt", main: clay, second: paper, head: "short", flip: true, skin: ink.wheat },
  ] as const;
  people.forEach((each, i) =>
    figure(s, {
      ...each,
      y: 700,
      lower: night,
      lean: 3 + (i % 3) * 2,
      hands: [
        [17, -44],
        [i % 3 ? 15 : 22, i % 3 ? -42 : -64],
      ],
    }),
  );
  const top = poly([60, 520], [1220, 520], [1330, 640], [-50, 640]);
  s.fill(top, brick);
  s.shade(top, clay, [640, 500], [640, 650], 1.2);
  s.fill(rect(-60, 640, 1400, 100), plum);
  [
    [210, 566, -9],
    [420, 590, 7],
    [690, 562, -4],
    [880, 596, 11],
    [1080, 570, -7],
  ].forEach(([x = 0, y = 0, turn = 0], i) =>
    s.place({ x, y, turn }, () => {
      s.fill(poly([-52, 20], [-38, -22], [52, -22], [44, 20]), [paper, sand, mist][i % 3] as string);
      s.line(stroke([-26, -8], [34, -8]), denim, 4);
      s.line(stroke([-30, 6], [14, 6]), denim, 4);
    }),
  );
  for (const x of [316, 560, 790, 984]) {
    s.fill(poly([x - 15, 544], [x + 15, 544], [x + 11, 586], [x - 11, 586]), marigold);
    s.fill(ellipse(x, 544, 15, 4), ink.umber);
  }
}

/** An empty desk by the window, with the lamp on. */
export function emptyChair(s: SvgDrawing) {
  s.background(sea);
  s.shade(rect(0, 0, 800, 800), teal, [0, 800], [420, 240]);
  const pane = rect(70, 70, 330, 340);
  s.fill(pane, mist);
  s.lamp([170, 180], 52, marigold, paper, 130, 0.8);
  s.clip(pane, () => s.fill(blob([70, 350], [170, 300], [270, 336], [400, 280], [400, 410], [70, 410]), teal));
  for (const x of [70, 235, 400]) s.fill(rect(x - 7, 62, 14, 356), paper);
  for (const y of [70, 410]) s.fill(rect(62, y - 7, 346, 14), paper);
  s.fill(poly([-20, 640], [820, 640], [820, 820], [-20, 820]), clay);
  s.fill(rect(330, 470, 440, 26), brick);
  for (const x of [362, 726]) s.fill(rect(x, 494, 18, 236), brick);
  s.fill(rect(600, 494, 126, 120), plum);
  for (const y of [526, 584]) s.fill(ellipse(663, y, 7), marigold);
  s.shade(poly([570, 352], [652, 352], [760, 470], [470, 470]), marigold, [610, 340], [610, 480], 1.6);
  s.line(curve([700, 470], [724, 360], [690, 280], [622, 300]), night, 9);
  s.fill(poly([566, 356], [594, 288], [636, 288], [664, 356]), vermilion);
  s.fill(rect(446, 456, 110, 14), paper);
  s.fill(rect(456, 442, 104, 14), sand);
  s.fill(round(370, 426, 34, 44, 5), vermilion);
  // the chair, turned to the viewer
  s.fill(round(182, 372, 150, 190, 26), vermilion);
  s.shade(round(182, 372, 150, 190, 26), brick, [330, 560], [220, 400]);
  s.fill(round(166, 556, 188, 34, 14), night);
  for (const [from, to] of [
    [186, 168],
    [334, 352],
  ] as const)
    s.line(stroke([from, 590], [to, 742]), night, 14);
}

/** Placeholder for people without a portrait. */
export function unknownPerson(s: SvgDrawing) {
  s.background(sand);
  s.shade(rect(0, 0, 400, 400), clay, [400, 400], [120, 90], 0.7);
  const shoulders = blob([56, 420], [84, 318], [150, 284], [250, 284], [316, 318], [344, 420]);
  const head = blob([134, 156], [152, 98], [200, 80], [248, 98], [266, 156], [246, 226], [200, 254], [154, 226]);
  for (const shape of [rect(172, 232, 56, 70), shoulders, head]) {
    s.fill(shape, denim);
    s.shade(shape, indigo, [350, 400], [150, 130]);
  }
}
