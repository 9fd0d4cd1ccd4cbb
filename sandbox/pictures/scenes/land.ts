import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, createRandom, curve, ellipse, land, poly, rect, round, stroke, times, type Point } from "../kit/path";
import { glints } from "../kit/things";

export function riverDelta(s: SvgDrawing) {
  const r = createRandom(12);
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
  s.background(ink.teal);
  s.shade(rect(0, 0, 1280, 720), ink.night, [1280, 300], [940, 360]);
  s.line(coast, ink.sea, 46);
  s.line(coast, ink.paper, 16);
  s.fill(coast, ink.marigold);
  s.clip(coast, () => {
    times(13, (i) =>
      times(9, (j) => {
        const [x, y] = [i * 92 - 60 + j * 22, j * 92 - 60 - i * 12];
        const field = poly([x, y], [x + 86, y - 11], [x + 107, y + 74], [x + 21, y + 85]);
        const colour = r.pick([ink.marigold, ink.sand, ink.clay, ink.sea, ink.sand, ink.teal]);
        s.fill(field, colour);
        if (r.between(0, 1) > 0.55)
          times(4, (k) =>
            s.line(stroke([x + 10 + k * 20, y + 6], [x + 26 + k * 20, y + 70]), ink.brick, 2.4, { opacity: 0.4 }),
          );
      }),
    );
  });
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
  s.clip(coast, () => {
    for (const [width, points] of arms) s.line(curve(...points), ink.paper, width + 20);
    for (const [width, points] of arms) s.line(curve(...points), ink.teal, width);
    for (const [width, points] of arms)
      s.line(curve(...points.map(([x, y]): Point => [x - 2, y - width * 0.22])), ink.sea, width * 0.2);
  });
  s.place({ x: 196, y: 236, turn: -4 }, () => {
    s.line("M-96 -14L-30 0L-96 14", ink.mist, 4);
    s.fill("M-44 -13Q20 -22 56 0Q20 22 -44 13Z", ink.night);
    s.fill("M-36 -8Q14 -14 40 0Q14 14 -36 8Z", ink.vermilion);
    s.fill(rect(-20, -9, 26, 18), ink.paper);
  });
}

export function teaGarden(s: SvgDrawing) {
  s.background(ink.mist);
  s.shade(rect(0, 0, 1280, 300), ink.rose, [200, 0], [420, 260], 0.9);
  s.fill(land(740, [-20, 190], [200, 90], [420, 170], [640, 110], [900, 200], [1300, 130]), ink.sea);
  s.fill(land(740, [-20, 250], [260, 190], [560, 260], [900, 170], [1300, 240]), ink.teal);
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
  times(9, (i) => {
    const width = 22 + i * 9;
    if (i === 6)
      figure(s, {
        x: 800,
        y: 756,
        size: 470,
        main: ink.vermilion,
        second: ink.marigold,
        head: "scarf",
        flip: true,
        lean: 12,
        hands: [
          [30, -48],
          [27, -42],
        ],
      });
    if (i === 6) {
      const basket = poly([838, 350], [940, 340], [926, 500], [862, 504]);
      s.fill(basket, ink.clay);
      s.shade(basket, ink.umber, [940, 480], [850, 400]);
      times(4, (k) => s.line(stroke([846 + k * 4, 380 + k * 34], [936 - k * 2, 372 + k * 34]), ink.sand, 4));
      s.fill(blob([836, 352], [860, 322], [900, 316], [942, 340], [890, 356]), ink.sea);
      s.line(curve([842, 360], [800, 320], [770, 296]), ink.sand, 6);
    }
    s.line(curve(...row(i).map(([x, y]): Point => [x, y + width * 0.5])), ink.night, width * 1.1);
    s.line(curve(...row(i)), ink.teal, width);
    s.line(curve(...row(i).map(([x, y]): Point => [x, y - width * 0.28])), ink.sea, width * 0.36, {
      dash: `${width * 0.7} ${width * 0.42}`,
    });
  });
}

export function paddyField(s: SvgDrawing) {
  const r = createRandom(9);
  s.background(ink.rose);
  s.shade(rect(0, 0, 1280, 260), ink.vermilion, [640, -10], [640, 170], 1.3);
  s.lamp([940, 216], 62, ink.paper, ink.marigold, 330, 0.9);
  s.fill(land(262, [-20, 200], [160, 170], [380, 220], [620, 196], [860, 236], [1100, 190], [1300, 210]), ink.plum);
  const water = rect(-20, 258, 1320, 480);
  s.fill(water, ink.marigold);
  s.shade(water, ink.indigo, [430, 800], [560, 560], 1.3);
  times(13, (i) =>
    s.line(
      stroke(
        [940 - 58 + i * 3 + r.between(-14, 14), 270 + i * 13],
        [940 + 58 - i * 3 + r.between(-14, 14), 270 + i * 13],
      ),
      ink.paper,
      6,
    ),
  );
  s.line(curve([-20, 330], [500, 318], [1300, 342]), ink.plum, 9);
  times(9, (i) => {
    const y = 352 + i * 14 + i * i * 4;
    const size = 9 + i * 5;
    for (let x = -20 + (i % 2) * size; x < 1300; x += size * 2.3 + 8) {
      const top: Point = [x + r.between(-2, 2), y];
      for (const lean of [-0.4, 0, 0.45]) s.line(stroke(top, [x + lean * size, y - size]), ink.teal, 1.6 + i * 0.5);
    }
  });
  const women = [
    { x: 330, y: 470, size: 250, main: ink.teal, second: ink.paper },
    { x: 1010, y: 440, size: 210, main: ink.plum, second: ink.vermilion },
    { x: 640, y: 590, size: 380, main: ink.vermilion, second: ink.marigold },
  ];
  for (const w of women) {
    const her = {
      ...w,
      head: "scarf" as const,
      lean: 84,
      step: 12,
      hands: [
        [38, -14],
        [30, -10],
      ] as [Point, Point],
    };
    s.cast([w.x, w.y], [0, 0.5], 0.5, () =>
      figure(s, { ...her, x: 0, y: 0, main: ink.brick, second: ink.brick, skin: ink.brick, dark: ink.brick }),
    );
    figure(s, her);
    times(3, (i) =>
      s.line(
        stroke([w.x + w.size * 0.34, w.y - w.size * 0.02], [w.x + w.size * (0.3 + i * 0.05), w.y - w.size * 0.16]),
        ink.sea,
        w.size * 0.012,
      ),
    );
  }
  glints(s, [0, 420], [1280, 280], 16, ink.sand, 3, 120);
}

export function mountainRoad(s: SvgDrawing) {
  s.background(ink.sand);
  s.shade(rect(0, 0, 1280, 400), ink.rose, [1280, 0], [500, 260]);
  const snow = poly(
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
  s.fill(snow, ink.denim);
  s.fill(
    poly([420, 30], [330, 108], [380, 150], [410, 120], [440, 200], [480, 140], [530, 190], [560, 160]),
    ink.paper,
  );
  s.fill(poly([150, 150], [80, 214], [140, 220], [170, 196], [200, 230], [230, 190]), ink.paper);
  s.shade(snow, ink.mist, [300, 460], [340, 260]);
  const far = poly([-20, 380], [260, 330], [520, 420], [700, 300], [1300, 480], [1300, 740], [-20, 740]);
  s.fill(far, ink.teal);
  const hill = poly([240, 740], [520, 520], [700, 400], [840, 190], [960, 100], [1110, 30], [1300, -20], [1300, 740]);
  s.fill(hill, ink.brick);
  s.shade(hill, ink.plum, [1240, 700], [640, 330]);
  s.shade(hill, ink.clay, [860, 150], [1010, 390], 0.9);
  s.fill(poly([-20, 600], [210, 560], [480, 740], [-20, 740]), ink.night);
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
  const parts: [number, number, number][] = [
    [0, 4, 46],
    [3, 8, 34],
    [7, 12, 24],
    [11, 17, 15],
  ];
  for (const [from, to, width] of parts)
    s.line(curve(...bends.slice(from, to + 1).map(([x, y]): Point => [x, y + width * 0.42])), ink.night, width, {
      opacity: 0.55,
    });
  for (const [from, to, width] of parts) s.line(curve(...bends.slice(from, to + 1)), ink.paper, width);
  s.place({ x: 840, y: 492, turn: 5 }, () => {
    s.fill(round(-92, -70, 190, 76, 12), ink.vermilion);
    s.fill(rect(-92, -26, 190, 12), ink.paper);
    times(5, (i) => s.fill(rect(-80 + i * 35, -58, 26, 24), i === 0 ? ink.paper : ink.marigold));
    s.fill(rect(-50, -82, 120, 12), ink.indigo);
    s.fill(ellipse(-52, 8, 15), ink.night);
    s.fill(ellipse(58, 8, 15), ink.night);
  });
}

export function glacier(s: SvgDrawing) {
  const r = createRandom(3);
  s.background(ink.rose);
  s.shade(rect(0, 0, 1280, 320), ink.marigold, [1280, 300], [560, 120]);
  const peaks = poly(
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
  s.fill(peaks, ink.indigo);
  s.fill(poly([470, 30], [690, 210], [700, 300], [560, 220], [500, 130]), ink.denim);
  s.fill(poly([1160, 60], [1300, 170], [1300, 260], [1210, 170]), ink.denim);
  s.fill(poly([150, 70], [280, 180], [300, 260], [190, 160]), ink.denim);
  let [x, top] = [-50, 290];
  while (x < 1300) {
    const [width, next] = [r.between(58, 120), r.between(225, 315)];
    const ridge: Point = [x + width * r.between(0.4, 0.65), Math.min(top, next) - r.between(6, 40)];
    const foot = ridge[0] + r.between(-16, 16);
    s.fill(poly([x, top], ridge, [foot, 640], [x, 640]), ink.paper);
    s.fill(
      poly(ridge, [x + width + 1, next], [x + width + 1, 640], [foot, 640]),
      r.pick([ink.mist, ink.mist, ink.sea]),
    );
    x += width;
    top = next;
  }
  s.shade(rect(-20, 220, 1320, 420), ink.denim, [640, 650], [640, 420]);
  s.fill(
    poly([560, 640], [584, 520], [640, 452], [676, 462], [742, 404], [800, 436], [846, 520], [900, 560], [930, 640]),
    ink.teal,
  );
  s.fill(
    poly([600, 640], [622, 548], [668, 498], [704, 506], [748, 452], [786, 478], [816, 556], [852, 640]),
    ink.night,
  );
  const ground = land(740, [-20, 590], [240, 620], [480, 604], [800, 606], [1060, 622], [1300, 580]);
  s.fill(ground, ink.plum);
  s.shade(ground, ink.night, [640, 760], [640, 620]);
  s.fill(blob([650, 600], [800, 600], [850, 636], [820, 670], [980, 790], [560, 790], [640, 690], [700, 640]), ink.sea);
  for (const [x, y, w] of [
    [724, 622, 50],
    [776, 650, 40],
    [700, 684, 70],
    [790, 704, 60],
  ] as const)
    s.line(stroke([x, y], [x + w, y]), ink.paper, 5);
  figure(s, {
    x: 396,
    y: 664,
    size: 200,
    dress: "shirt",
    main: ink.vermilion,
    lower: ink.night,
    head: "cap",
    second: ink.marigold,
    hands: [
      [16, -60],
      [24, -40],
    ],
  });
  s.line(stroke([444, 566], [454, 666]), ink.marigold, 5);
  figure(s, {
    x: 306,
    y: 672,
    size: 188,
    dress: "shirt",
    main: ink.marigold,
    lower: ink.night,
    head: "braid",
    step: 10,
  });
}
