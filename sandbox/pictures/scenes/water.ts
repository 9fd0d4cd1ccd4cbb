import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  createRandom,
  curve,
  ellipse,
  areaBelowCurve,
  interpolate,
  polygon,
  rect,
  polyline,
  repeat,
  type Point,
} from "../kit/path";
import { drawBird, drawGlints, drawPot } from "../kit/things";

function drawBoat(svg: SvgDrawing, x: number, y: number, size: number, [hull, band, inside]: [string, string, string]) {
  const at = (px: number, py: number): Point => [x + px * size, y + py * size];
  const joinPoints = (...p: Point[]) => p.map(([a, b]) => `${a} ${b}`).join(" ");
  svg.fill(blob(at(-0.3, 0.02), at(0.5, -0.03), at(1.3, 0.02), at(0.6, 0.09)), ink.plum, { opacity: 0.6 });
  svg.fill(
    `M${joinPoints(at(0, -0.62))}Q${joinPoints(at(0.5, -0.2), at(1.2, -0.36))}L${joinPoints(at(1.14, -0.28))}Q${joinPoints(at(0.5, -0.1), at(0, -0.62))}Z`,
    inside,
  );
  const hullSide = `M${joinPoints(at(0, -0.64))}Q${joinPoints(at(0.45, -0.14), at(1.2, -0.34))}Q${joinPoints(at(1.16, -0.08), at(0.98, 0.02))}L${joinPoints(at(0.32, 0.03))}Q${joinPoints(at(0.08, -0.14), at(0, -0.64))}Z`;
  svg.fill(hullSide, hull);
  svg.clip(hullSide, () => {
    svg.line(`M${joinPoints(at(-0.02, -0.56))}Q${joinPoints(at(0.42, -0.04), at(1.22, -0.25))}`, band, size * 0.055);
    svg.line(`M${joinPoints(at(-0.02, -0.46))}Q${joinPoints(at(0.4, 0.04), at(1.22, -0.17))}`, ink.paper, size * 0.02);
  });
  svg.shade(hullSide, ink.night, at(0.7, 0.12), at(0.55, -0.22), 0.9);
}

export function fishingBoats(svg: SvgDrawing) {
  svg.background(ink.paper);
  svg.shade(rect(0, 0, 1280, 250), ink.rose, [1280, 0], [640, 210]);
  svg.fill(rect(-20, 205, 1320, 190), ink.sea);
  svg.shade(rect(-20, 205, 1320, 190), ink.teal, [100, 205], [400, 390]);
  drawGlints(svg, [0, 225], [1280, 90], 22, ink.paper, 8, 120);
  svg.fill(areaBelowCurve(740, [-20, 330], [300, 306], [640, 340], [960, 300], [1300, 330]), ink.paper);
  const sand = areaBelowCurve(740, [-20, 350], [300, 326], [640, 362], [960, 318], [1300, 350]);
  svg.fill(sand, ink.sand);
  svg.shade(sand, ink.clay, [300, 760], [700, 420], 0.9);
  drawBoat(svg, 770, 410, 420, [ink.marigold, ink.brick, ink.umber]);
  drawBoat(svg, 500, 500, 520, [ink.teal, ink.marigold, ink.night]);
  const man: Figure = {
    x: 1130,
    y: 610,
    size: 290,
    dress: "shirt",
    mainColour: ink.paper,
    lowerColour: ink.indigo,
    secondColour: ink.vermilion,
    headStyle: "turban",
    flip: true,
    lean: 22,
    hands: [
      [30, -44],
      [26, -40],
    ],
  };
  drawFigureShadow(svg, man, [0.7, 0.2], ink.plum);
  drawFigure(svg, man);
  drawBoat(svg, 90, 650, 780, [ink.vermilion, ink.paper, ink.plum]);
  svg.line(curve([1050, 500], [1000, 560], [930, 610], [900, 660]), ink.night, 4);
  drawBird(svg, [250, 96], 30, ink.indigo);
  drawBird(svg, [340, 130], 20, ink.indigo);
}

export function seaWall(svg: SvgDrawing) {
  const random = createRandom(6);
  svg.background(ink.denim);
  svg.shade(rect(0, 0, 1280, 560), ink.night, [1280, -20], [300, 330]);
  svg.shade(rect(0, 0, 640, 600), ink.rose, [0, 560], [260, 200], 0.9);
  const houses: [number, number, number, string][] = [
    [-20, 420, 150, ink.brick],
    [120, 450, 120, ink.marigold],
    [230, 432, 130, ink.clay],
    [350, 466, 100, ink.brick],
  ];
  houses.forEach(([x, y, w, colour]) => {
    svg.fill(rect(x, y, w, 200), colour);
    svg.fill(polygon([x - 12, y], [x + w / 2, y - 52], [x + w + 12, y]), ink.plum);
    svg.fill(rect(x + w * 0.3, y + 40, 28, 40), colour === ink.clay ? ink.paper : ink.night);
  });
  const wave =
    "M1300 740L1300 330C1240 250 1170 196 1060 150C960 84 800 40 680 92C590 130 548 210 566 300C604 236 668 220 730 250C800 290 800 380 760 470C736 530 690 600 560 740Z";
  svg.fill(wave, ink.teal);
  svg.shade(wave, ink.night, [1220, 720], [840, 250]);
  svg.clip(wave, () =>
    repeat(6, (i) =>
      svg.line(
        curve([1320, 420 + i * 62], [1120, 250 + i * 60], [920, 170 + i * 66], [790 + i * 8, 210 + i * 88]),
        i % 2 ? ink.sea : ink.mist,
        13 - i,
      ),
    ),
  );
  svg.fill(
    "M566 300C540 210 590 118 690 84C800 40 960 80 1060 150C960 112 830 92 740 128C660 156 640 200 632 236C600 246 580 270 566 300Z",
    ink.paper,
  );
  repeat(34, () => {
    const a = random.between(2.7, 4.6);
    const d = random.between(160, 270);
    svg.fill(ellipse(730 + Math.cos(a) * d, 250 + Math.sin(a) * d * 0.86, random.between(3, 15)), ink.paper);
  });
  // spray where the wave hits the wall
  const createSplash = (scale: number) => {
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
    return areaBelowCurve(
      780,
      [500, 760],
      ...tips.map(([x, y]): Point => [720 + (x - 720) * scale, 760 + (y - 760) * scale]),
      [990, 780],
    );
  };
  svg.fill(createSplash(1), ink.paper);
  svg.fill(createSplash(0.66), ink.sea);
  svg.fill(polygon([-20, 570], [560, 610], [600, 740], [-20, 740]), ink.night);
  svg.fill(polygon([-20, 556], [566, 598], [566, 622], [-20, 584]), ink.sand);
  drawFigure(svg, {
    x: 486,
    y: 596,
    size: 180,
    dress: "kurta",
    mainColour: ink.vermilion,
    lowerColour: ink.paper,
    secondColour: ink.marigold,
    headStyle: "short",
    lean: -10,
    step: 10,
    hands: [
      [12, -70],
      [18, -84],
    ],
  });
}

export function waterQueue(svg: SvgDrawing) {
  svg.background(ink.sand);
  const wall = rect(-20, -20, 1320, 360);
  svg.fill(wall, ink.teal);
  svg.shade(wall, ink.night, [-20, 0], [760, 260]);
  svg.fill(polygon([900, -20], [1300, -20], [1300, 340], [1040, 340]), ink.sea);
  svg.fill(rect(-20, 322, 1320, 22), ink.brick);
  const ground = rect(-20, 344, 1320, 400);
  svg.shade(ground, ink.marigold, [200, 760], [900, 360]);
  svg.line(curve([1180, 344], [1180, 214], [1150, 196], [1110, 200], [1104, 232]), ink.night, 15);
  svg.line(polyline([1150, 196], [1150, 172]), ink.night, 9);
  svg.line(polyline([1130, 170], [1170, 170]), ink.vermilion, 12);
  svg.line(polyline([1104, 246], [1104, 318]), ink.paper, 7);
  const women: Figure[] = [
    {
      x: 980,
      y: 392,
      size: 250,
      mainColour: ink.vermilion,
      secondColour: ink.paper,
      headStyle: "scarf",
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
      mainColour: ink.marigold,
      secondColour: ink.brick,
      headStyle: "bun",
      hands: [
        [10, -50],
        [-12, -56],
      ],
    },
    {
      x: 600,
      y: 414,
      size: 290,
      mainColour: ink.plum,
      secondColour: ink.rose,
      headStyle: "scarf",
      hands: [
        [12, -52],
        [9, -50],
      ],
    },
    {
      x: 360,
      y: 440,
      size: 330,
      mainColour: ink.paper,
      secondColour: ink.vermilion,
      headStyle: "grey",
      hands: [
        [14, -54],
        [-13, -58],
      ],
    },
  ];
  for (const her of women) {
    drawFigureShadow(svg, her, [-0.8, 0.24], ink.plum, 0.5);
    drawFigure(svg, her);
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
    const size = interpolate(215, 66, t);
    const at: Point = [interpolate(70, 1104, t), interpolate(712, 390, t)];
    svg.fill(ellipse(at[0] - size * 0.5, at[1] - size * 0.04, size * 0.66, size * 0.12), ink.plum, { opacity: 0.55 });
    drawPot(svg, at, size, colour, ink.night);
  });
}

export function dam(svg: SvgDrawing) {
  const random = createRandom(2);
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 1280, 300), ink.vermilion, [0, -40], [500, 200]);
  svg.fill(polygon([-20, 120], [130, 60], [330, 190], [330, 740], [-20, 740]), ink.plum);
  svg.fill(polygon([1300, 20], [1180, 60], [1000, 190], [1000, 740], [1300, 740]), ink.night);
  const wall = "M190 190Q640 250 1110 190L1010 740L300 740Z";
  svg.fill(wall, ink.sand);
  svg.shade(wall, ink.brick, [1100, 460], [480, 400], 0.95);
  svg.line("M170 186Q640 248 1130 186", ink.night, 22);
  svg.line("M170 170Q640 232 1130 170", ink.paper, 7);
  repeat(4, (i) => {
    const x = 366 + i * 164;
    svg.fill(rect(x, 266 + (i === 1 || i === 2 ? 10 : 0), 92, 92), ink.night);
    const jet = `M${x + 8} ${330}Q${x + 46} 300 ${x + 84} 330C${x + 104} 440 ${x + 122} 560 ${x + 134} 760L${x - 42} 760C${x - 30} 560 ${x - 12} 440 ${x + 8} 330Z`;
    svg.fill(jet, ink.paper);
    svg.shade(jet, ink.teal, [x + 130, 500], [x + 20, 470], 0.9);
    svg.clip(jet, () =>
      repeat(4, (k) =>
        svg.line(curve([x + 20 + k * 17, 340], [x + 8 + k * 24, 500], [x - 20 + k * 42, 740]), ink.sea, 5),
      ),
    );
  });
  const foam = Array.from({ length: 13 }, (_, i): Point => [
    -140 + i * 124,
    640 + (i % 2 ? -34 : 20) + random.between(-14, 14),
  ]);
  svg.fill(areaBelowCurve(760, ...foam), ink.paper);
  svg.fill(areaBelowCurve(760, ...foam.map(([x, y]): Point => [x + 60, y + 46])), ink.sea);
  drawFigure(svg, {
    x: 800,
    y: 206,
    size: 82,
    dress: "shirt",
    mainColour: ink.vermilion,
    lowerColour: ink.night,
    headStyle: "cap",
    secondColour: ink.paper,
  });
}

export function lighthouse(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.shade(rect(0, 0, 900, 900), ink.night, [450, -100], [450, 640]);
  const lamp: Point = [520, 306];
  for (const beam of [polygon(lamp, [-40, 60], [-40, 330]), polygon(lamp, [940, 300], [940, 460])]) {
    svg.shade(beam, ink.marigold, lamp, [beam.includes("-40") ? -240 : 1160, 260], 1.5);
  }
  svg.fill(rect(-20, 780, 940, 440), ink.teal);
  svg.shade(rect(-20, 780, 940, 440), ink.night, [0, 1240], [300, 820]);
  drawGlints(svg, [0, 800], [900, 260], 26, ink.marigold, 11, 130);
  svg.fill(polygon([90, 790], [210, 790], [196, 812], [108, 812]), ink.night);
  svg.fill(polygon([150, 786], [150, 726], [192, 786]), ink.rose);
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
  svg.fill(rock, ink.plum);
  svg.shade(rock, ink.night, [900, 1200], [440, 930]);
  const tower = polygon([464, 360], [576, 360], [622, 930], [418, 930]);
  svg.fill(tower, ink.paper);
  svg.clip(tower, () =>
    repeat(3, (i) =>
      svg.fill(
        polygon([380, 450 + i * 170], [660, 420 + i * 170], [660, 505 + i * 170], [380, 535 + i * 170]),
        ink.vermilion,
      ),
    ),
  );
  svg.shade(tower, ink.night, [640, 700], [470, 660], 0.95);
  svg.fill(rect(440, 344, 160, 20), ink.night);
  svg.glow(ellipse(520, 306, 190), ink.marigold, lamp, 190);
  svg.fill(rect(482, 264, 76, 82), ink.paper);
  svg.line(polyline([508, 264], [508, 346]), ink.night, 5);
  svg.line(polyline([534, 264], [534, 346]), ink.night, 5);
  svg.fill("M468 266Q520 190 572 266Z", ink.vermilion);
  svg.line(polyline([520, 222], [520, 186]), ink.vermilion, 7);
  svg.fill(rect(500, 850, 42, 78), ink.night);
  repeat(10, (i) =>
    svg.line(
      polyline([500 - i * 9 - i * i * 1.2, 952 + i * 25], [550 - i * 5 - i * i * 1.2, 952 + i * 25]),
      ink.sand,
      5 + i * 0.7,
    ),
  );
}
