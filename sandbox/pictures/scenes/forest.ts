/*
 * Paints outdoor scenes in layers from the far background to the nearest object, so moving a call
 * changes what hides what. Ground is filled after the trees or trunks that stand on it, which
 * covers their straight lower ends. Scattered details such as leaves come from a generator created
 * with a fixed number inside the scene, and the elephants share one helper that draws around the
 * point where the feet stand.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  createRandom,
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
import { drawTreeCrown } from "../kit/things";

export function forestPath(svg: SvgDrawing) {
  // One generator serves both the trunks and the hanging leaves, so an extra draw among the trunks
  // also changes the leaves further down.
  const random = createRandom(21);
  svg.background(ink.mist);
  svg.glow(rect(0, 0, 900, 900), ink.paper, [560, 420], 420);
  // Draws one row of trees. Each trunk is shifted by up to a quarter of the gap and flares from
  // 0.4 w on either side at the top to a full w at the foot. With from 10, gap 80 and width 22,
  // tree 2 is centred between 150 and 190 and its w lies between 16.5 and 26.4.
  const trunks = (count: number, colour: string, width: number, foot: number, from: number, gap: number) =>
    repeat(count, (i) => {
      const x = from + i * gap + random.between(-gap * 0.25, gap * 0.25);
      const w = width * random.between(0.75, 1.2);
      svg.fill(
        polygon(
          [x - w * 0.4, -20],
          [x + w * 0.4, -20],
          [x + w * 0.55, foot - 40],
          [x + w, foot + 10],
          [x - w, foot + 10],
          [x - w * 0.55, foot - 40],
        ),
        colour,
      );
    });
  trunks(12, ink.sea, 22, 760, 10, 80);
  // This ground follows its row of trees because the trunks end in a flat edge at y 770, 10 below
  // their foot value. The nearer row and its ground repeat the pattern.
  svg.fill(areaBelowCurve(1220, [-20, 730], [300, 760], [600, 735], [920, 770]), ink.sea);
  trunks(8, ink.teal, 40, 830, 0, 128);
  svg.fill(areaBelowCurve(1220, [-20, 830], [260, 800], [640, 826], [920, 800]), ink.teal);
  const path = blob(
    [566, 792],
    [520, 860],
    [566, 922],
    [520, 990],
    [330, 1080],
    [170, 1260],
    [770, 1260],
    [750, 1100],
    [690, 1000],
    [630, 926],
    [566, 862],
    [576, 794],
  );
  svg.fill(path, ink.sand);
  svg.shade(path, ink.clay, [300, 1220], [600, 880], 0.8);
  for (const [x, w] of [
    [640, 120],
    [420, 80],
    [820, 70],
  ] as const) {
    // A beam slants 350 to the left on its way down and becomes 1.7 times as wide. For x 640 and w
    // 120 it spans 800 to 920 at the top and 450 to 654 at the bottom.
    const beam = polygon([x + 160, -20], [x + 160 + w, -20], [x - 190 + w * 1.7, 1010], [x - 190, 1010]);
    svg.shade(beam, ink.paper, [x + 100, 0], [x - 190, 1000], 0.85);
  }
  drawFigure(svg, {
    x: 585,
    y: 960,
    size: 230,
    dress: "kurta",
    mainColour: ink.vermilion,
    secondColour: ink.marigold,
    lowerColour: ink.night,
    headStyle: "braid",
    step: 16,
    hands: [
      [10, -52],
      [-10, -54],
    ],
  });
  // The callback draws around the shadow's anchor, not in picture coordinates: the bar stands on y
  // 0 and rises 210, close to the figure's size of 230.
  svg.castShadow([585, 962], [-0.6, 0.4], 0.5, () => svg.fill(roundedRect(-18, -210, 36, 210, 14), ink.plum));
  for (const [x, w] of [
    [60, 150],
    [300, 74],
    [850, 130],
  ] as const) {
    // The roots reach 1.1 w to the right but w to the left, so the near trunks look less regular.
    // For x 60 and w 150 the base runs from -90 to 225.
    const trunk = polygon(
      [x - w * 0.42, -20],
      [x + w * 0.42, -20],
      [x + w * 0.5, 1000],
      [x + w * 1.1, 1150],
      [x - w, 1150],
      [x - w * 0.5, 1000],
    );
    svg.fill(trunk, ink.night);
    svg.shade(trunk, ink.teal, [x + w * 0.6, 500], [x, 500], 0.9);
  }
  // The two dark mounds stop at x 480 and start again at x 680, which keeps the path open between
  // them.
  svg.fill(areaBelowCurve(1220, [-20, 1120], [180, 1090], [330, 1150], [480, 1220]), ink.night);
  svg.fill(areaBelowCurve(1220, [680, 1220], [760, 1130], [920, 1090]), ink.night);
  repeat(15, (i) => {
    // Tufts 0 to 8 stand at x -10 to 374 and tufts 9 to 14 at 700 to 900, leaving the path free.
    // Blades that lean further end lower: a lean of -44 has its tip at y 1140, a lean of 18 at y
    // 1114.
    const x = i < 9 ? i * 48 - 10 : 700 + (i - 9) * 40;
    for (const lean of [-44, -16, 18, 46])
      svg.line(
        curve([x, 1190], [x + lean * 0.5, 1130], [x + lean, 1096 + Math.abs(lean)]),
        i % 3 ? ink.teal : ink.sea,
        9,
      );
  });
  svg.fill(rect(-20, -20, 940, 110), ink.night);
  repeat(110, (i) => {
    // Stepping by 137 modulo 940 scatters the leaves across the width without a random draw, and
    // no x repeats because 137 and 940 share no factor. The positions begin -20, 117, 254, and
    // leaf 7 wraps round to -1. The leaf outline is 100 long, so a scale of length / 100 gives it
    // the wanted length.
    const [x, length] = [((i * 137) % 940) - 20, random.between(70, 150)];
    svg.place({ x, y: random.between(20, 110), rotation: random.between(-55, 55), scale: length / 100 }, () =>
      svg.fill("M0 0Q30 50 0 100Q-30 50 0 0Z", i % 6 ? ink.night : ink.teal),
    );
  });
}

/**
 * Draws an elephant facing right in a space where 100 units equal `size`, with the soles just
 * above the given point. The dark far legs come first, then one outline that joins body, trunk and
 * near legs. At size 440 the scale is 4.4, so the highest point, at -104, is about 458 above the
 * ground. `young` leaves out the tusk.
 */
function drawElephant(svg: SvgDrawing, [x, y]: Point, size: number, skin: string, light: string, young = false) {
  svg.place({ x, y, scale: size / 100 }, () => {
    svg.fill(blob([2, -50], [24, -50], [20, -24], [25, -1], [9, -1], [7, -24]), ink.night);
    svg.fill(blob([-54, -54], [-24, -50], [-28, -24], [-20, -1], [-37, -1], [-38, -24]), ink.night);
    svg.line(curve([-61, -70], [-68, -54], [-67, -34]), skin, 2.6);
    const body = blob(
      [-62, -58],
      [-54, -84],
      [-24, -97],
      [8, -92],
      [26, -99],
      [42, -104],
      [56, -94],
      [62, -76],
      [67, -52],
      [68, -28],
      [73, -13],
      [80, -9],
      [77, -3],
      [65, -6],
      [58, -20],
      [56, -42],
      [50, -55],
      [40, -52],
      [36, -30],
      [38, -1],
      [19, -1],
      [17, -26],
      [8, -36],
      [-20, -34],
      [-34, -36],
      [-40, -22],
      [-38, -1],
      [-57, -1],
      [-57, -24],
    );
    svg.fill(body, skin);
    svg.shade(body, light, [-10, -110], [-4, -62]);
    const ear = blob([18, -93], [34, -88], [36, -68], [27, -48], [14, -56], [8, -76]);
    // The ear is filled twice, dark and then slightly smaller in the skin colour, which leaves a
    // dark rim that separates it from the head.
    svg.fill(ear, ink.night);
    svg.fill(blob([17, -93], [31, -89], [33, -70], [25, -52], [13, -59], [7, -77]), skin);
    svg.shade(ear, light, [10, -96], [24, -58], 0.9);
    svg.fill(ellipse(49, -78, 1.5), ink.night);
    if (!young) svg.fill("M52 -58Q60 -46 76 -47Q62 -40 51 -50Z", ink.paper);
  });
}

export function elephantCorridor(svg: SvgDrawing) {
  svg.background(ink.vermilion);
  svg.shade(rect(0, 0, 1280, 600), ink.marigold, [560, 560], [640, 60]);
  svg.shade(rect(0, 0, 1280, 300), ink.brick, [640, -60], [640, 190]);
  svg.fill(areaBelowCurve(740, [-20, 470], [240, 430], [540, 480], [840, 440], [1300, 480]), ink.brick);
  drawTreeCrown(svg, [70, 250], 230, ink.plum, ink.brick, ink.night, 3);
  // The tree trunks reach y 600, and the road filled from y 560 hides their lower ends.
  svg.fill(rect(56, 300, 40, 300), ink.night);
  drawTreeCrown(svg, [1200, 210], 250, ink.plum, ink.brick, ink.night, 8);
  svg.fill(rect(1200, 300, 48, 300), ink.night);
  const road = rect(-20, 560, 1320, 130);
  svg.fill(road, ink.plum);
  svg.shade(road, ink.night, [0, 690], [0, 560], 1.2);
  svg.fill(rect(-20, 552, 1320, 12), ink.clay);
  repeat(8, (i) =>
    svg.fill(polygon([i * 180 - 30, 622], [i * 180 + 66, 622], [i * 180 + 58, 634], [i * 180 - 40, 634]), ink.marigold),
  );
  svg.fill(rect(-20, 690, 1320, 60), ink.plum);
  // The headlight beam grows from 40 high at x 1120 to 90 high at x 760. It precedes the vehicle,
  // whose body starts at x 1110 and covers the beam's narrow end.
  svg.shade(polygon([1120, 520], [1120, 560], [760, 680], [760, 590]), ink.paper, [1120, 540], [790, 630], 0.9);
  svg.fill(roundedRect(1110, 410, 230, 170, 14), ink.teal);
  svg.fill(rect(1126, 430, 90, 56), ink.rose);
  svg.fill(ellipse(1124, 540, 12), ink.paper);
  svg.fill(ellipse(1190, 584, 30), ink.night);
  svg.fill(ellipse(610, 652, 330, 18), ink.night, { opacity: 0.7 });
  drawElephant(svg, [610, 656], 440, ink.indigo, ink.rose);
  // The calf comes last because its trunk reaches x 438 and overlaps the adult's hind part, which
  // starts near x 311.
  drawElephant(svg, [270, 668], 210, ink.denim, ink.rose, true);
}

export function villageSchool(svg: SvgDrawing) {
  const random = createRandom(14);
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 1280, 460), ink.paper, [0, 440], [500, 100]);
  svg.fill(areaBelowCurve(740, [-20, 400], [300, 380], [800, 410], [1300, 376]), ink.sand);
  svg.fill(rect(60, 312, 170, 92), ink.paper);
  svg.fill(polygon([40, 316], [80, 262], [216, 262], [250, 316]), ink.vermilion);
  svg.fill(rect(130, 344, 34, 60), ink.teal);
  svg.fill(ellipse(720, 600, 660, 150), ink.brick);
  svg.shade(ellipse(720, 600, 660, 150), ink.plum, [820, 560], [200, 620]);
  const trunk = blob(
    [790, 640],
    [880, 560],
    [884, 380],
    [800, 220],
    [1130, 200],
    [1060, 380],
    [1070, 560],
    [1180, 640],
    [1080, 620],
    [980, 650],
    [900, 620],
  );
  svg.fill(trunk, ink.umber);
  svg.shade(trunk, ink.night, [1120, 500], [900, 470]);
  const leaves = blob(
    [200, 180],
    [240, 60],
    [420, -60],
    [1300, -80],
    [1340, 200],
    [1240, 300],
    [1130, 250],
    [1020, 310],
    [900, 250],
    [780, 300],
    [660, 240],
    [540, 290],
    [430, 230],
    [300, 270],
  );
  svg.fill(leaves, ink.teal);
  svg.shade(leaves, ink.night, [900, 330], [800, 60]);
  svg.shade(leaves, ink.sea, [240, 40], [520, 190], 0.9);
  repeat(46, () => {
    // Each leaf is two mirrored curves, 2a wide and 0.7a high: an a of 20 gives 40 by 14.
    const [x, y, a] = [random.between(270, 1260), random.between(0, 235), random.between(8, 20)];
    svg.fill(
      `M${x} ${y}q${a} ${-a * 0.7} ${a * 2} 0q${-a} ${a * 0.7} ${-a * 2} 0Z`,
      random.pick([ink.sea, ink.night, ink.marigold]),
    );
  });
  // The hanging roots end at y 360, 410 or 460 in turn. They must precede the blackboard, which
  // covers the ends of roots 1 to 3.
  repeat(9, (i) =>
    svg.line(curve([560 + i * 82, 250], [556 + i * 82, 330], [562 + i * 82, 360 + (i % 3) * 50]), ink.umber, 5),
  );
  svg.fill(polygon([596, 352], [820, 352], [820, 500], [596, 500]), ink.clay);
  svg.fill(rect(608, 364, 200, 124), ink.night);
  svg.line(curve([634, 452], [660, 400], [690, 444], [720, 396], [780, 430]), ink.paper, 6);
  svg.line(polyline([622, 500], [600, 580]), ink.clay, 9);
  svg.line(polyline([794, 500], [816, 580]), ink.clay, 9);
  drawFigure(svg, {
    x: 520,
    y: 596,
    size: 330,
    mainColour: ink.vermilion,
    secondColour: ink.paper,
    headStyle: "bun",
    hands: [
      [30, -74],
      [8, -50],
    ],
  });
  const children: [number, number, string, "short" | "braid" | "cap"][] = [
    [190, 640, ink.paper, "short"],
    [330, 676, ink.teal, "braid"],
    [690, 690, ink.marigold, "short"],
    [850, 676, ink.paper, "braid"],
    [1010, 700, ink.teal, "short"],
  ];
  // The list order carries meaning: children 0 and 1 sit left of the board, and the later ones are
  // flipped to face it from the right. The book follows the same test with mirrored offsets, so
  // its top edge runs from x + 30 to x + 84 for the first two and from x - 84 to x - 30 for the
  // rest.
  children.forEach(([x, y, mainColour, headStyle], i) => {
    const child = {
      x,
      y,
      size: 300,
      dress: "shirt" as const,
      mainColour,
      lowerColour: ink.indigo,
      headStyle,
      isSitting: true,
      flip: i > 1,
      hands: [
        [16, -16],
        [20, -14],
      ] as [Point, Point],
    };
    // The shadow uses the same options as the figure, so both keep one pose, and it goes first to
    // lie underneath.
    if (i < 2) drawFigureShadow(svg, child, [-0.5, 0.1], ink.plum);
    drawFigure(svg, child);
    svg.fill(
      polygon(
        [x + (i > 1 ? -84 : 30), y - 46],
        [x + (i > 1 ? -30 : 84), y - 46],
        [x + (i > 1 ? -24 : 78), y - 30],
        [x + (i > 1 ? -78 : 24), y - 30],
      ),
      ink.paper,
    );
  });
}
