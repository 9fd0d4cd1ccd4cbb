/*
 * Paints landscapes 1280 units wide, layer upon layer from sky to foreground. Depth comes from
 * formulas in which rows, gaps and line widths grow towards the viewer, and from figures drawn at
 * the right moment between the layers. Rivers, tea rows and the road are lists of points stroked
 * several times with different widths and offsets, so one list shapes the edge, the surface and
 * the highlight together.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure } from "../kit/figure";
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
import { drawGlints } from "../kit/things";

export function riverDelta(svg: SvgDrawing) {
  const random = createRandom(12);
  const coast = blob(
    [-60, -60],
    [1020, -60],
    [960, 60],
    [1040, 170],
    [950, 280],
    [1060, 400],
    [930, 520],
    [980, 640],
    [860, 800],
    [-60, 800],
  );
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 720), ink.night, [1280, 300], [940, 360]);
  // A stroke is centred on the outline and the fill then covers its inner half. What remains is 8
  // units of pale shore with 15 units of shallow water outside it.
  svg.line(coast, ink.sea, 46);
  svg.line(coast, ink.paper, 16);
  svg.fill(coast, ink.marigold);
  svg.clip(coast, () => {
    repeat(13, (i) =>
      repeat(9, (j) => {
        // The grid is skewed: a step in i moves by (92, -12) and a step in j by (22, 92). Field i
        // 2, j 1 starts at (146, 8). The field's own edges are a little shorter than the steps,
        // which leaves thin gaps between neighbours.
        const [x, y] = [i * 92 - 60 + j * 22, j * 92 - 60 - i * 12];
        const field = polygon([x, y], [x + 86, y - 11], [x + 107, y + 74], [x + 21, y + 85]);
        // Sand is listed twice, so it is twice as likely as each of the other colours.
        const colour = random.pick([ink.marigold, ink.sand, ink.clay, ink.sea, ink.sand, ink.teal]);
        svg.fill(field, colour);
        if (random.between(0, 1) > 0.55)
          repeat(4, (k) =>
            svg.line(polyline([x + 10 + k * 20, y + 6], [x + 26 + k * 20, y + 70]), ink.brick, 2.4, { opacity: 0.4 }),
          );
      }),
    );
  });
  // Each entry is a width followed by the course of one arm. Branches begin on points of other
  // arms: the first ends at [400, 320], where the next two start, so a junction has to be moved in
  // every arm that uses it. The seaward ends lie beyond the coast, and the clip cuts them off
  // there.
  const arms: [number, Point[]][] = [
    [
      64,
      [
        [-40, 190],
        [130, 250],
        [260, 220],
        [400, 320],
      ],
    ],
    [
      44,
      [
        [400, 320],
        [560, 300],
        [660, 190],
        [820, 200],
        [1070, 110],
      ],
    ],
    [
      50,
      [
        [400, 320],
        [560, 390],
        [700, 350],
        [860, 400],
        [1110, 350],
      ],
    ],
    [
      34,
      [
        [520, 372],
        [620, 480],
        [780, 500],
        [1030, 580],
      ],
    ],
    [
      28,
      [
        [470, 350],
        [500, 500],
        [620, 600],
        [700, 780],
      ],
    ],
    [
      24,
      [
        [660, 190],
        [720, 90],
        [860, 70],
        [1060, -20],
      ],
    ],
    [
      22,
      [
        [700, 350],
        [790, 300],
        [900, 300],
        [1090, 250],
      ],
    ],
  ];
  svg.clip(coast, () => {
    // Three passes are needed because the arms meet. If each arm were finished in turn, the pale
    // bank of a later one would cross the water of an earlier one. An arm of width 64 gets a bank
    // of 84, which shows 10 on each side.
    for (const [width, points] of arms) svg.line(curve(...points), ink.paper, width + 20);
    for (const [width, points] of arms) svg.line(curve(...points), ink.teal, width);
    // The highlight sits above the centre line in proportion to the width: 64 gives an upward
    // shift of about 14 and a line about 13 wide.
    for (const [width, points] of arms)
      svg.line(curve(...points.map(([x, y]): Point => [x - 2, y - width * 0.22])), ink.sea, width * 0.2);
  });
  svg.place({ x: 196, y: 236, rotation: -4 }, () => {
    svg.line("M-96 -14L-30 0L-96 14", ink.mist, 4);
    svg.fill("M-44 -13Q20 -22 56 0Q20 22 -44 13Z", ink.night);
    svg.fill("M-36 -8Q14 -14 40 0Q14 14 -36 8Z", ink.vermilion);
    svg.fill(rect(-20, -9, 26, 18), ink.paper);
  });
}

export function teaGarden(svg: SvgDrawing) {
  svg.background(ink.mist);
  svg.shade(rect(0, 0, 1280, 300), ink.rose, [200, 0], [420, 260], 0.9);
  svg.fill(areaBelowCurve(740, [-20, 190], [200, 90], [420, 170], [640, 110], [900, 200], [1300, 130]), ink.sea);
  svg.fill(areaBelowCurve(740, [-20, 250], [260, 190], [560, 260], [900, 170], [1300, 240]), ink.teal);
  // Returns the course of row i. The square term widens the spacing towards the viewer: the base y
  // is 235 for row 0, 266.4 for row 1 and 788.6 for row 8, so the steps grow from 31.4 to 107.
  const row = (i: number): Point[] => {
    const y = 235 + i * 26 + i * i * 5.4;
    return [
      [-60, y + 70 - i * 3],
      [240, y - 10],
      [560, y + 26 + i * 6],
      [880, y - 20],
      [1340, y + 50],
    ];
  };
  repeat(9, (i) => {
    const width = 22 + i * 9;
    // The picker is drawn inside the loop just before row 6. Rows 0 to 5 therefore lie behind her,
    // while rows 6 to 8 hide her lower body.
    if (i === 6)
      drawFigure(svg, {
        x: 800,
        y: 756,
        size: 470,
        mainColour: ink.vermilion,
        secondColour: ink.marigold,
        headStyle: "scarf",
        flip: true,
        lean: 12,
        hands: [
          [30, -48],
          [27, -42],
        ],
      });
    // The basket follows the figure so that it hangs in front of her, yet still precedes the row
    // that covers what is below.
    if (i === 6) {
      const basket = polygon([838, 350], [940, 340], [926, 500], [862, 504]);
      svg.fill(basket, ink.clay);
      svg.shade(basket, ink.umber, [940, 480], [850, 400]);
      repeat(4, (k) => svg.line(polyline([846 + k * 4, 380 + k * 34], [936 - k * 2, 372 + k * 34]), ink.sand, 4));
      svg.fill(blob([836, 352], [860, 322], [900, 316], [942, 340], [890, 356]), ink.sea);
      svg.line(curve([842, 360], [800, 320], [770, 296]), ink.sand, 6);
    }
    // Three strokes give the hedge its volume: a dark one shifted down, the leaf colour, and a
    // dashed light one shifted up. For row 6 the width is 76, so the dark stroke lies 38 lower and
    // the light one about 21 higher.
    svg.line(curve(...row(i).map(([x, y]): Point => [x, y + width * 0.5])), ink.night, width * 1.1);
    svg.line(curve(...row(i)), ink.teal, width);
    svg.line(curve(...row(i).map(([x, y]): Point => [x, y - width * 0.28])), ink.sea, width * 0.36, {
      dash: `${width * 0.7} ${width * 0.42}`,
    });
  });
}

export function paddyField(svg: SvgDrawing) {
  const random = createRandom(9);
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 260), ink.vermilion, [640, -10], [640, 170], 1.3);
  svg.lamp([940, 216], 62, ink.paper, ink.marigold, 330, 0.9);
  // The hills end at y 262 and the water starts at y 258, so no gap shows between them. Both come
  // after the sun and cover its lower part.
  svg.fill(
    areaBelowCurve(262, [-20, 200], [160, 170], [380, 220], [620, 196], [860, 236], [1100, 190], [1300, 210]),
    ink.plum,
  );
  const water = rect(-20, 258, 1320, 480);
  svg.fill(water, ink.marigold);
  svg.shade(water, ink.indigo, [430, 800], [560, 560], 1.3);
  // The sun's reflection narrows from 116 to 44 as it nears the viewer. Each end shifts by at most
  // 14 on its own, so even the shortest stroke keeps a length of 16 and its ends cannot swap.
  repeat(13, (i) =>
    svg.line(
      polyline(
        [940 - 58 + i * 3 + random.between(-14, 14), 270 + i * 13],
        [940 + 58 - i * 3 + random.between(-14, 14), 270 + i * 13],
      ),
      ink.paper,
      6,
    ),
  );
  svg.line(curve([-20, 330], [500, 318], [1300, 342]), ink.plum, 9);
  // Rows of seedlings grow and spread towards the viewer: size goes from 9 to 49 and the step in x
  // from 28.7 to 120.7. Odd rows start one size further right, so the tufts do not line up in
  // columns.
  repeat(9, (i) => {
    const y = 352 + i * 14 + i * i * 4;
    const size = 9 + i * 5;
    for (let x = -20 + (i % 2) * size; x < 1300; x += size * 2.3 + 8) {
      const top: Point = [x + random.between(-2, 2), y];
      // All three blades start at the point `top` and rise from it, ending `size` units higher.
      for (const lean of [-0.4, 0, 0.45]) svg.line(polyline(top, [x + lean * size, y - size]), ink.teal, 1.6 + i * 0.5);
    }
  });
  // The largest and nearest woman is last in the list because the list order is the painting
  // order.
  const women = [
    { x: 330, y: 470, size: 250, mainColour: ink.teal, secondColour: ink.paper },
    { x: 1010, y: 440, size: 210, mainColour: ink.plum, secondColour: ink.vermilion },
    { x: 640, y: 590, size: 380, mainColour: ink.vermilion, secondColour: ink.marigold },
  ];
  for (const woman of women) {
    const figure = {
      ...woman,
      headStyle: "scarf" as const,
      lean: 84,
      step: 12,
      hands: [
        [38, -14],
        [30, -10],
      ] as [Point, Point],
    };
    // The reflection is the same figure with all the listed colours set to brick. The callback
    // works around the anchor, so x and y must be reset to 0, and these overrides must stay after
    // the spread or the woman's own values would win.
    svg.castShadow([woman.x, woman.y], [0, 0.5], 0.5, () =>
      drawFigure(svg, {
        ...figure,
        x: 0,
        y: 0,
        mainColour: ink.brick,
        secondColour: ink.brick,
        skin: ink.brick,
        shadowColour: ink.brick,
      }),
    );
    drawFigure(svg, figure);
    // The seedlings scale with the woman and fan out from one point. For the size of 380 they
    // start at about (769, 582) and end near y 529.
    repeat(3, (i) =>
      svg.line(
        polyline(
          [woman.x + woman.size * 0.34, woman.y - woman.size * 0.02],
          [woman.x + woman.size * (0.3 + i * 0.05), woman.y - woman.size * 0.16],
        ),
        ink.sea,
        woman.size * 0.012,
      ),
    );
  }
  drawGlints(svg, [0, 420], [1280, 280], 16, ink.sand, 3, 120);
}

export function mountainRoad(svg: SvgDrawing) {
  svg.background(ink.sand);
  svg.shade(rect(0, 0, 1280, 400), ink.rose, [1280, 0], [500, 260]);
  const snow = polygon(
    [-20, 300],
    [150, 150],
    [230, 190],
    [420, 30],
    [560, 160],
    [640, 130],
    [860, 330],
    [860, 460],
    [-20, 460],
  );
  svg.fill(snow, ink.denim);
  // The snow cap reuses the ridge points [420, 30] and [560, 160], so a change to the ridge must
  // be made here too.
  svg.fill(
    polygon([420, 30], [330, 108], [380, 150], [410, 120], [440, 200], [480, 140], [530, 190], [560, 160]),
    ink.paper,
  );
  svg.fill(polygon([150, 150], [80, 214], [140, 220], [170, 196], [200, 230], [230, 190]), ink.paper);
  svg.shade(snow, ink.mist, [300, 460], [340, 260]);
  const far = polygon([-20, 380], [260, 330], [520, 420], [700, 300], [1300, 480], [1300, 740], [-20, 740]);
  svg.fill(far, ink.teal);
  const hill = polygon(
    [240, 740],
    [520, 520],
    [700, 400],
    [840, 190],
    [960, 100],
    [1110, 30],
    [1300, -20],
    [1300, 740],
  );
  svg.fill(hill, ink.brick);
  svg.shade(hill, ink.plum, [1240, 700], [640, 330]);
  svg.shade(hill, ink.clay, [860, 150], [1010, 390], 0.9);
  svg.fill(polygon([-20, 600], [210, 560], [480, 740], [-20, 740]), ink.night);
  // The bends run from the foreground up to the pass, and `parts` refers to them by index.
  // Inserting a bend shifts the ranges after it.
  const bends: Point[] = [
    [360, 760],
    [1130, 640],
    [1180, 596],
    [1110, 570],
    [650, 520],
    [610, 486],
    [668, 462],
    [1120, 420],
    [1150, 390],
    [1100, 368],
    [806, 330],
    [784, 306],
    [824, 290],
    [1110, 256],
    [1130, 234],
    [1090, 220],
    [920, 190],
    [1300, 120],
  ];
  // Each part is a first bend, a last bend (inclusive) and a width, narrowing from 46 to 15 with
  // distance. Neighbouring parts share two bends, so they overlap where the width changes.
  const parts: [number, number, number][] = [
    [0, 4, 46],
    [3, 8, 34],
    [7, 12, 24],
    [11, 17, 15],
  ];
  // The road's dark edge is the same course moved down by 0.42 of the width, about 19 for the
  // nearest part. It has its own loop so that no edge falls on a finished stretch of road.
  for (const [from, to, width] of parts)
    svg.line(curve(...bends.slice(from, to + 1).map(([x, y]): Point => [x, y + width * 0.42])), ink.night, width, {
      opacity: 0.55,
    });
  for (const [from, to, width] of parts) svg.line(curve(...bends.slice(from, to + 1)), ink.paper, width);
  // The tilt of 5 follows the road between [650, 520] and [1110, 570], which drops 50 over 460, or
  // about 6 degrees.
  svg.place({ x: 840, y: 492, rotation: 5 }, () => {
    svg.fill(roundedRect(-92, -70, 190, 76, 12), ink.vermilion);
    svg.fill(rect(-92, -26, 190, 12), ink.paper);
    repeat(5, (i) => svg.fill(rect(-80 + i * 35, -58, 26, 24), i === 0 ? ink.paper : ink.marigold));
    svg.fill(rect(-50, -82, 120, 12), ink.indigo);
    svg.fill(ellipse(-52, 8, 15), ink.night);
    svg.fill(ellipse(58, 8, 15), ink.night);
  });
}

export function glacier(svg: SvgDrawing) {
  const random = createRandom(3);
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 320), ink.marigold, [1280, 300], [560, 120]);
  const peaks = polygon(
    [-20, 210],
    [150, 70],
    [280, 180],
    [470, 30],
    [690, 210],
    [860, 110],
    [1010, 220],
    [1160, 60],
    [1300, 170],
    [1300, 400],
    [-20, 400],
  );
  svg.fill(peaks, ink.indigo);
  svg.fill(polygon([470, 30], [690, 210], [700, 300], [560, 220], [500, 130]), ink.denim);
  svg.fill(polygon([1160, 60], [1300, 170], [1300, 260], [1210, 170]), ink.denim);
  svg.fill(polygon([150, 70], [280, 180], [300, 260], [190, 160]), ink.denim);
  let [x, top] = [-50, 290];
  // Builds the ice wall from left to right, one block per pass. `top` carries the right edge
  // height of one block into the next, so their corners meet, and a width of at least 58 makes
  // sure the loop ends.
  while (x < 1300) {
    const [width, next] = [random.between(58, 120), random.between(225, 315)];
    // The ridge rises 6 to 40 above the higher of the two edges. From x -50 and top 290, a width
    // of 100 and a next of 250 put it between x -10 and 15 and between y 210 and 244.
    const ridge: Point = [x + width * random.between(0.4, 0.65), Math.min(top, next) - random.between(6, 40)];
    const foot = ridge[0] + random.between(-16, 16);
    svg.fill(polygon([x, top], ridge, [foot, 640], [x, 640]), ink.paper);
    // The side face extends 1 unit under the following block, which closes the seam between them.
    svg.fill(
      polygon(ridge, [x + width + 1, next], [x + width + 1, 640], [foot, 640]),
      random.pick([ink.mist, ink.mist, ink.sea]),
    );
    x += width;
    top = next;
  }
  svg.shade(rect(-20, 220, 1320, 420), ink.denim, [640, 650], [640, 420]);
  svg.fill(
    polygon([560, 640], [584, 520], [640, 452], [676, 462], [742, 404], [800, 436], [846, 520], [900, 560], [930, 640]),
    ink.teal,
  );
  svg.fill(
    polygon([600, 640], [622, 548], [668, 498], [704, 506], [748, 452], [786, 478], [816, 556], [852, 640]),
    ink.night,
  );
  // The ground rises above y 640 and is filled after the ice and the cave, so it hides their flat
  // lower edges.
  const ground = areaBelowCurve(740, [-20, 590], [240, 620], [480, 604], [800, 606], [1060, 622], [1300, 580]);
  svg.fill(ground, ink.plum);
  svg.shade(ground, ink.night, [640, 760], [640, 620]);
  svg.fill(
    blob([650, 600], [800, 600], [850, 636], [820, 670], [980, 790], [560, 790], [640, 690], [700, 640]),
    ink.sea,
  );
  for (const [x, y, w] of [
    [724, 622, 50],
    [776, 650, 40],
    [700, 684, 70],
    [790, 704, 60],
  ] as const)
    svg.line(polyline([x, y], [x + w, y]), ink.paper, 5);
  drawFigure(svg, {
    x: 396,
    y: 664,
    size: 200,
    dress: "shirt",
    mainColour: ink.vermilion,
    lowerColour: ink.night,
    headStyle: "cap",
    secondColour: ink.marigold,
    hands: [
      [16, -60],
      [24, -40],
    ],
  });
  svg.line(polyline([444, 566], [454, 666]), ink.marigold, 5);
  drawFigure(svg, {
    x: 306,
    y: 672,
    size: 188,
    dress: "shirt",
    mainColour: ink.marigold,
    lowerColour: ink.night,
    headStyle: "braid",
    step: 10,
  });
}
