import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure, shadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, createRandom, curve, ellipse, land, mix, poly, rect, stroke, times, type Point } from "../kit/path";
import { bird, glints, pot } from "../kit/things";

function boat(s: SvgDrawing, x: number, y: number, size: number, [hull, band, inside]: [string, string, string]) {
  const at = (px: number, py: number): Point => [x + px * size, y + py * size];
  const q = (...p: Point[]) => p.map(([a, b]) => `${a} ${b}`).join(" ");
  s.fill(blob(at(-0.3, 0.02), at(0.5, -0.03), at(1.3, 0.02), at(0.6, 0.09)), ink.plum, { opacity: 0.6 });
  s.fill(
    `M${q(at(0, -0.62))}Q${q(at(0.5, -0.2), at(1.2, -0.36))}L${q(at(1.14, -0.28))}Q${q(at(0.5, -0.1), at(0, -0.62))}Z`,
    inside,
  );
  const side = `M${q(at(0, -0.64))}Q${q(at(0.45, -0.14), at(1.2, -0.34))}Q${q(at(1.16, -0.08), at(0.98, 0.02))}L${q(at(0.32, 0.03))}Q${q(at(0.08, -0.14), at(0, -0.64))}Z`;
  s.fill(side, hull);
  s.clip(side, () => {
    s.line(`M${q(at(-0.02, -0.56))}Q${q(at(0.42, -0.04), at(1.22, -0.25))}`, band, size * 0.055);
    s.line(`M${q(at(-0.02, -0.46))}Q${q(at(0.4, 0.04), at(1.22, -0.17))}`, ink.paper, size * 0.02);
  });
  s.shade(side, ink.night, at(0.7, 0.12), at(0.55, -0.22), 0.9);
}

export function fishingBoats(s: SvgDrawing) {
  s.background(ink.paper);
  s.shade(rect(0, 0, 1280, 250), ink.rose, [1280, 0], [640, 210]);
  s.fill(rect(-20, 205, 1320, 190), ink.sea);
  s.shade(rect(-20, 205, 1320, 190), ink.teal, [100, 205], [400, 390]);
  glints(s, [0, 225], [1280, 90], 22, ink.paper, 8, 120);
  s.fill(land(740, [-20, 330], [300, 306], [640, 340], [960, 300], [1300, 330]), ink.paper);
  const sand = land(740, [-20, 350], [300, 326], [640, 362], [960, 318], [1300, 350]);
  s.fill(sand, ink.sand);
  s.shade(sand, ink.clay, [300, 760], [700, 420], 0.9);
  boat(s, 770, 410, 420, [ink.marigold, ink.brick, ink.umber]);
  boat(s, 500, 500, 520, [ink.teal, ink.marigold, ink.night]);
  const man: Figure = {
    x: 1130,
    y: 610,
    size: 290,
    dress: "shirt",
    main: ink.paper,
    lower: ink.indigo,
    second: ink.vermilion,
    head: "turban",
    flip: true,
    lean: 22,
    hands: [
      [30, -44],
      [26, -40],
    ],
  };
  shadow(s, man, [0.7, 0.2], ink.plum);
  figure(s, man);
  boat(s, 90, 650, 780, [ink.vermilion, ink.paper, ink.plum]);
  s.line(curve([1050, 500], [1000, 560], [930, 610], [900, 660]), ink.night, 4);
  bird(s, [250, 96], 30, ink.indigo);
  bird(s, [340, 130], 20, ink.indigo);
}

export function seaWall(s: SvgDrawing) {
  const r = createRandom(6);
  s.background(ink.denim);
  s.shade(rect(0, 0, 1280, 560), ink.night, [1280, -20], [300, 330]);
  s.shade(rect(0, 0, 640, 600), ink.rose, [0, 560], [260, 200], 0.9);
  const houses: [number, number, number, string][] = [
    [-20, 420, 150, ink.brick],
    [120, 450, 120, ink.marigold],
    [230, 432, 130, ink.clay],
    [350, 466, 100, ink.brick],
  ];
  houses.forEach(([x, y, w, colour]) => {
    s.fill(rect(x, y, w, 200), colour);
    s.fill(poly([x - 12, y], [x + w / 2, y - 52], [x + w + 12, y]), ink.plum);
    s.fill(rect(x + w * 0.3, y + 40, 28, 40), colour === ink.clay ? ink.paper : ink.night);
  });
  const wave =
    "M1300 740L1300 330C1240 250 1170 196 1060 150C960 84 800 40 680 92C590 130 548 210 566 300C604 236 668 220 730 250C800 290 800 380 760 470C736 530 690 600 560 740Z";
  s.fill(wave, ink.teal);
  s.shade(wave, ink.night, [1220, 720], [840, 250]);
  s.clip(wave, () =>
    times(6, (i) =>
      s.line(
        curve([1320, 420 + i * 62], [1120, 250 + i * 60], [920, 170 + i * 66], [790 + i * 8, 210 + i * 88]),
        i % 2 ? ink.sea : ink.mist,
        13 - i,
      ),
    ),
  );
  s.fill(
    "M566 300C540 210 590 118 690 84C800 40 960 80 1060 150C960 112 830 92 740 128C660 156 640 200 632 236C600 246 580 270 566 300Z",
    ink.paper,
  );
  times(34, () => {
    const a = r.between(2.7, 4.6);
    const d = r.between(160, 270);
    s.fill(ellipse(730 + Math.cos(a) * d, 250 + Math.sin(a) * d * 0.86, r.between(3, 15)), ink.paper);
  });
  // spray where the wave hits the wall
  const splash = (grow: number) => {
    const tips: Point[] = [
      [556, 640],
      [590, 556],
      [622, 600],
      [660, 470],
      [690, 580],
      [742, 520],
      [770, 610],
      [836, 570],
      [862, 650],
      [930, 640],
      [960, 740],
    ];
    return land(
      780,
      [500, 760],
      ...tips.map(([x, y]): Point => [720 + (x - 720) * grow, 760 + (y - 760) * grow]),
      [990, 780],
    );
  };
  s.fill(splash(1), ink.paper);
  s.fill(splash(0.66), ink.sea);
  s.fill(poly([-20, 570], [560, 610], [600, 740], [-20, 740]), ink.night);
  s.fill(poly([-20, 556], [566, 598], [566, 622], [-20, 584]), ink.sand);
  figure(s, {
    x: 486,
    y: 596,
    size: 180,
    dress: "kurta",
    main: ink.vermilion,
    lower: ink.paper,
    second: ink.marigold,
    head: "short",
    lean: -10,
    step: 10,
    hands: [
      [12, -70],
      [18, -84],
    ],
  });
}

export function waterQueue(s: SvgDrawing) {
  s.background(ink.sand);
  const wall = rect(-20, -20, 1320, 360);
  s.fill(wall, ink.teal);
  s.shade(wall, ink.night, [-20, 0], [760, 260]);
  s.fill(poly([900, -20], [1300, -20], [1300, 340], [1040, 340]), ink.sea);
  s.fill(rect(-20, 322, 1320, 22), ink.brick);
  const ground = rect(-20, 344, 1320, 400);
  s.shade(ground, ink.marigold, [200, 760], [900, 360]);
  s.line(curve([1180, 344], [1180, 214], [1150, 196], [1110, 200], [1104, 232]), ink.night, 15);
  s.line(stroke([1150, 196], [1150, 172]), ink.night, 9);
  s.line(stroke([1130, 170], [1170, 170]), ink.vermilion, 12);
  s.line(stroke([1104, 246], [1104, 318]), ink.paper, 7);
  const women: Figure[] = [
    {
      x: 980,
      y: 392,
      size: 250,
      main: ink.vermilion,
      second: ink.paper,
      head: "scarf",
      lean: 16,
      hands: [
        [30, -34],
        [26, -30],
      ],
    },
    {
      x: 800,
      y: 400,
      size: 264,
      main: ink.marigold,
      second: ink.brick,
      head: "bun",
      hands: [
        [10, -50],
        [-12, -56],
      ],
    },
    {
      x: 600,
      y: 414,
      size: 290,
      main: ink.plum,
      second: ink.rose,
      head: "scarf",
      hands: [
        [12, -52],
        [9, -50],
      ],
    },
    {
      x: 360,
      y: 440,
      size: 330,
      main: ink.paper,
      second: ink.vermilion,
      head: "grey",
      hands: [
        [14, -54],
        [-13, -58],
      ],
    },
  ];
  for (const her of women) {
    shadow(s, her, [-0.8, 0.24], ink.plum, 0.5);
    figure(s, her);
  }
  const colours = [
    ink.clay,
    ink.vermilion,
    ink.indigo,
    ink.marigold,
    ink.clay,
    ink.teal,
    ink.vermilion,
    ink.clay,
    ink.indigo,
  ];
  colours.forEach((colour, i) => {
    const t = 1 - (i / 8.4) ** 0.62;
    const size = mix(215, 66, t);
    const at: Point = [mix(70, 1104, t), mix(712, 390, t)];
    s.fill(ellipse(at[0] - size * 0.5, at[1] - size * 0.04, size * 0.66, size * 0.12), ink.plum, { opacity: 0.55 });
    pot(s, at, size, colour, ink.night);
  });
}

export function dam(s: SvgDrawing) {
  const r = createRandom(2);
  s.background(ink.marigold);
  s.shade(rect(0, 0, 1280, 300), ink.vermilion, [0, -40], [500, 200]);
  s.fill(poly([-20, 120], [130, 60], [330, 190], [330, 740], [-20, 740]), ink.plum);
  s.fill(poly([1300, 20], [1180, 60], [1000, 190], [1000, 740], [1300, 740]), ink.night);
  const wall = "M190 190Q640 250 1110 190L1010 740L300 740Z";
  s.fill(wall, ink.sand);
  s.shade(wall, ink.brick, [1100, 460], [480, 400], 0.95);
  s.line("M170 186Q640 248 1130 186", ink.night, 22);
  s.line("M170 170Q640 232 1130 170", ink.paper, 7);
  times(4, (i) => {
    const x = 366 + i * 164;
    s.fill(rect(x, 266 + (i === 1 || i === 2 ? 10 : 0), 92, 92), ink.night);
    const jet = `M${x + 8} ${330}Q${x + 46} 300 ${x + 84} 330C${x + 104} 440 ${x + 122} 560 ${x + 134} 760L${x - 42} 760C${x - 30} 560 ${x - 12} 440 ${x + 8} 330Z`;
    s.fill(jet, ink.paper);
    s.shade(jet, ink.teal, [x + 130, 500], [x + 20, 470], 0.9);
    s.clip(jet, () =>
      times(4, (k) => s.line(curve([x + 20 + k * 17, 340], [x + 8 + k * 24, 500], [x - 20 + k * 42, 740]), ink.sea, 5)),
    );
  });
  const foam = Array.from({ length: 13 }, (_, i): Point => [
    -140 + i * 124,
    640 + (i % 2 ? -34 : 20) + r.between(-14, 14),
  ]);
  s.fill(land(760, ...foam), ink.paper);
  s.fill(land(760, ...foam.map(([x, y]): Point => [x + 60, y + 46])), ink.sea);
  figure(s, {
    x: 800,
    y: 206,
    size: 82,
    dress: "shirt",
    main: ink.vermilion,
    lower: ink.night,
    head: "cap",
    second: ink.paper,
  });
}

export function lighthouse(s: SvgDrawing) {
  s.background(ink.indigo);
  s.shade(rect(0, 0, 900, 900), ink.night, [450, -100], [450, 640]);
  const lamp: Point = [520, 306];
  for (const beam of [poly(lamp, [-40, 60], [-40, 330]), poly(lamp, [940, 300], [940, 460])]) {
    s.shade(beam, ink.marigold, lamp, [beam.includes("-40") ? -240 : 1160, 260], 1.5);
  }
  s.fill(rect(-20, 780, 940, 440), ink.teal);
  s.shade(rect(-20, 780, 940, 440), ink.night, [0, 1240], [300, 820]);
  glints(s, [0, 800], [900, 260], 26, ink.marigold, 11, 130);
  s.fill(poly([90, 790], [210, 790], [196, 812], [108, 812]), ink.night);
  s.fill(poly([150, 786], [150, 726], [192, 786]), ink.rose);
  const rock = blob(
    [250, 1240],
    [270, 1060],
    [340, 960],
    [430, 900],
    [620, 890],
    [730, 960],
    [840, 1000],
    [960, 1100],
    [960, 1260],
  );
  s.fill(rock, ink.plum);
  s.shade(rock, ink.night, [900, 1200], [440, 930]);
  const tower = poly([464, 360], [576, 360], [622, 930], [418, 930]);
  s.fill(tower, ink.paper);
  s.clip(tower, () =>
    times(3, (i) =>
      s.fill(
        poly([380, 450 + i * 170], [660, 420 + i * 170], [660, 505 + i * 170], [380, 535 + i * 170]),
        ink.vermilion,
      ),
    ),
  );
  s.shade(tower, ink.night, [640, 700], [470, 660], 0.95);
  s.fill(rect(440, 344, 160, 20), ink.night);
  s.glow(ellipse(520, 306, 190), ink.marigold, lamp, 190);
  s.fill(rect(482, 264, 76, 82), ink.paper);
  s.line(stroke([508, 264], [508, 346]), ink.night, 5);
  s.line(stroke([534, 264], [534, 346]), ink.night, 5);
  s.fill("M468 266Q520 190 572 266Z", ink.vermilion);
  s.line(stroke([520, 222], [520, 186]), ink.vermilion, 7);
  s.fill(rect(500, 850, 42, 78), ink.night);
  times(10, (i) =>
    s.line(
      stroke([500 - i * 9 - i * i * 1.2, 952 + i * 25], [550 - i * 5 - i * i * 1.2, 952 + i * 25]),
      ink.sand,
      5 + i * 0.7,
    ),
  );
}
