import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure, shadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  createRandom,
  curve,
  ellipse,
  land,
  plane,
  poly,
  rect,
  round,
  stroke,
  times,
  type Point,
} from "../kit/path";
import { bird, crown, glints, pot } from "../kit/things";

const drawSheet = (s: SvgDrawing) => rect(0, 0, s.width, s.height);

/** Draws a lorry that drives to the right, with its wheels on the point. */
function lorry(s: SvgDrawing, [x, y]: Point, size: number, cab: string, load: string) {
  s.place({ x, y, scale: size / 100 }, () => {
    s.fill(ellipse(70, 2, 96, 7), ink.night, { opacity: 0.6 });
    s.fill(blob([0, -52], [20, -72], [46, -84], [74, -74], [92, -52], [46, -46]), load);
    s.shade(blob([0, -52], [20, -72], [46, -84], [74, -74], [92, -52]), ink.umber, [90, -50], [30, -74]);
    s.fill(poly([-6, -54], [96, -54], [92, -18], [-2, -18]), cab);
    times(5, (i) => s.line(stroke([8 + i * 19, -52], [8 + i * 18.4, -20]), ink.night, 2, { opacity: 0.5 }));
    s.fill(poly([100, -18], [100, -64], [128, -64], [140, -42], [142, -18]), cab);
    s.fill(poly([110, -58], [126, -58], [134, -42], [110, -42]), ink.marigold);
    s.fill(rect(-4, -20, 148, 7), ink.night);
    for (const wheel of [18, 40, 122]) {
      s.fill(ellipse(wheel, -10, 12), ink.night);
      s.fill(ellipse(wheel, -10, 5), ink.denim);
    }
  });
}

export function sandTrucks(s: SvgDrawing) {
  s.background(ink.indigo);
  s.shade(drawSheet(s), ink.night, [200, 0], [900, 520]);
  s.lamp([1010, 130], 58, ink.paper, ink.mist, 230, 0.5);
  s.fill(land(740, [-20, 300], [260, 262], [560, 292], [900, 250], [1300, 300]), ink.night);
  s.fill(land(740, [-20, 350], [400, 336], [900, 350], [1300, 330]), ink.denim);
  glints(s, [40, 366], [1200, 60], 24, ink.mist, 4, 130);
  const bed = land(740, [-20, 440], [360, 420], [800, 446], [1300, 412]);
  s.fill(bed, ink.sand);
  s.shade(bed, ink.plum, [640, 760], [560, 400], 1.2);
  for (const [x, y, size, cab] of [
    [90, 470, 150, ink.teal],
    [390, 520, 210, ink.brick],
    [790, 620, 300, ink.vermilion],
  ] as const) {
    const lamps: Point = [x + size * 1.42, y - size * 0.26];
    const light = poly(lamps, [lamps[0] + size * 1.5, y - size * 0.24], [lamps[0] + size * 1.4, y + size * 0.2]);
    s.shade(light, ink.marigold, lamps, [lamps[0] + size * 1.4, y], 1.3);
    lorry(s, [x, y], size, cab, ink.clay);
  }
  // rest of the river bank
  s.fill(blob([-60, 740], [-20, 600], [90, 560], [210, 620], [330, 740]), ink.umber);
  s.shade(blob([-60, 740], [-20, 600], [90, 560], [210, 620], [330, 740]), ink.clay, [40, 560], [160, 720], 0.8);
  figure(s, {
    x: 118,
    y: 592,
    size: 170,
    dress: "sari",
    main: ink.marigold,
    second: ink.brick,
    head: "scarf",
    hands: [
      [10, -56],
      [14, -62],
    ],
  });
}

export function roadThatEnds(s: SvgDrawing) {
  s.background(ink.mist);
  s.shade(rect(0, 0, 1280, 330), ink.marigold, [980, 320], [620, 30], 1.1);
  s.fill(land(740, [-20, 270], [240, 190], [520, 262], [820, 170], [1300, 260]), ink.sea);
  s.fill(land(740, [-20, 320], [420, 284], [840, 322], [1300, 292]), ink.teal);
  const field = land(740, [-20, 372], [460, 356], [900, 376], [1300, 350]);
  s.fill(field, ink.marigold);
  s.shade(field, ink.clay, [1200, 740], [500, 380]);
  const r = createRandom(12);
  times(150, () => {
    const [x, y] = [r.between(0, 1280), r.between(392, 720)];
    s.line(stroke([x, y], [x + r.between(-5, 5), y - (y - 360) * 0.09]), ink.brick, 3, { opacity: 0.5 });
  });
  const road = poly([250, 740], [1000, 740], [742, 452], [716, 462], [690, 446], [664, 464], [634, 450], [604, 462]);
  s.fill(road, ink.plum);
  s.shade(road, ink.denim, [330, 740], [760, 520], 0.7);
  times(4, (i) =>
    s.fill(
      poly(
        [626 + i * 4, 700 - i * 64],
        [650 + i * 2, 700 - i * 64],
        [652 + i * 3, 664 - i * 60],
        [634 + i * 5, 664 - i * 60],
      ),
      ink.paper,
    ),
  );
  s.fill(round(1010, 500, 96, 150, 44), ink.paper);
  s.fill(round(1010, 500, 96, 56, 28), ink.vermilion);
  s.shade(round(1010, 500, 96, 150, 44), ink.plum, [1110, 640], [1030, 540], 0.9);
  times(3, (i) => s.line(stroke([1030, 580 + i * 20], [1086 - i * 12, 580 + i * 20]), ink.night, 5));
  const walker: Figure = {
    x: 690,
    y: 500,
    size: 190,
    dress: "kurta",
    main: ink.paper,
    second: ink.vermilion,
    lower: ink.paper,
    head: "turban",
    hands: [
      [8, -50],
      [13, -86],
    ],
  };
  shadow(s, walker, [-1, 0.3], ink.plum);
  figure(s, walker);
}

export function nightAmbulance(s: SvgDrawing) {
  s.background(ink.night);
  s.shade(rect(0, 0, 1280, 420), ink.indigo, [400, 420], [640, 40]);
  const r = createRandom(31);
  times(46, () => s.fill(ellipse(r.between(0, 1280), r.between(0, 260), r.between(1, 3)), ink.paper));
  s.fill(land(740, [-20, 320], [300, 230], [620, 300], [980, 200], [1300, 290]), ink.plum);
  for (const [x, y] of [
    [150, 330],
    [238, 352],
    [960, 300],
  ] as const)
    s.lamp([x, y], 5, ink.marigold, ink.marigold, 34, 0.9);
  s.fill(land(740, [-20, 430], [640, 410], [1300, 430]), ink.teal);
  s.shade(rect(0, 410, 1280, 330), ink.night, [200, 740], [500, 420], 1.5);
  s.fill(poly([-20, 560], [1300, 520], [1300, 680], [-20, 740]), ink.indigo);
  times(6, (i) =>
    s.fill(
      poly(
        [20 + i * 230, 640 - i * 8],
        [130 + i * 230, 636 - i * 8],
        [128 + i * 230, 648 - i * 8],
        [14 + i * 230, 652 - i * 8],
      ),
      ink.sand,
    ),
  );
  s.shade(poly([880, 530], [1300, 420], [1300, 700]), ink.marigold, [880, 530], [1290, 560], 1.5);
  s.fill(ellipse(600, 622, 330, 20), ink.night, { opacity: 0.7 });
  const van = "M300 600L300 388Q304 362 334 360L724 356Q752 358 768 384L820 462L884 486Q902 496 900 524L900 600Z";
  s.fill(van, ink.paper);
  s.shade(van, ink.denim, [340, 620], [560, 380], 1.1);
  s.fill(poly([656, 388], [728, 386], [784, 464], [656, 466]), ink.indigo);
  s.fill(rect(300, 500, 590, 26), ink.vermilion);
  s.fill(rect(450, 404, 26, 82), ink.vermilion);
  s.fill(rect(422, 432, 82, 26), ink.vermilion);
  s.fill(ellipse(888, 522, 12, 20), ink.marigold);
  s.lamp([566, 344], 18, ink.vermilion, ink.vermilion, 170, 1);
  s.fill(rect(536, 346, 60, 14), ink.night);
  for (const x of [410, 786]) {
    s.fill(ellipse(x, 602, 52), ink.night);
    s.fill(ellipse(x, 602, 22), ink.mist);
  }
}

export function stepwell(s: SvgDrawing) {
  s.background(ink.sand);
  const tones = [ink.sand, ink.marigold, ink.clay, ink.brick, ink.umber, ink.plum] as const;
  // each storey is a frame of steps, smaller and darker towards the water
  times(6, (i) => {
    const at = i / 6;
    const [left, top] = [-60 + at * 560, -40 + at * 330];
    const [w, h] = [1400 - at * 1080, 800 - at * 620];
    const tone = tones[i] ?? ink.plum;
    s.fill(rect(left, top, w, h), tone);
    s.shade(rect(left, top, w * 0.5, h), ink.plum, [left, top + h], [left + w * 0.5, top], 0.8);
    const steps = 9 - i;
    times(steps, (k) => {
      const x = left + (w / steps) * (k + 0.5);
      const size = w / steps / 2.6;
      const foot = top + h - 4;
      s.fill(
        poly(
          [x - size, foot],
          [x - size * 0.5, foot - size * 0.6],
          [x, foot - size * 1.15],
          [x + size * 0.5, foot - size * 0.6],
          [x + size, foot],
        ),
        ink.paper,
        { opacity: 0.75 - i * 0.08 },
      );
      s.fill(poly([x, foot - size * 1.15], [x + size, foot], [x, foot]), ink.plum, { opacity: 0.4 });
    });
  });
  s.fill(rect(520, 316, 262, 108), ink.teal);
  s.shade(rect(520, 316, 262, 108), ink.night, [520, 420], [700, 320]);
  glints(s, [540, 330], [220, 80], 9, ink.mist, 3, 60);
  const carrier: Figure = {
    x: 1010,
    y: 664,
    size: 330,
    dress: "sari",
    main: ink.vermilion,
    second: ink.teal,
    head: "scarf",
    flip: true,
    step: 10,
    hands: [
      [9, -52],
      [10, -98],
    ],
  };
  shadow(s, carrier, [0.9, 0.24], ink.plum);
  figure(s, carrier);
  pot(s, [1002, 506], 86, ink.denim, ink.night);
}

export function honeyCliff(s: SvgDrawing) {
  s.background(ink.mist);
  s.shade(drawSheet(s), ink.sea, [200, 720], [400, 120]);
  times(3, (i) =>
    s.fill(
      land(740, [-20, 420 + i * 90], [220, 380 + i * 96], [480, 430 + i * 84], [760, 400 + i * 100]),
      [ink.sea, ink.teal, ink.night][i] as string,
      { opacity: 0.85 },
    ),
  );
  const cliff = "M1300 -20L560 -20C600 80 540 130 580 210C640 300 570 380 610 470C640 560 590 640 640 740L1300 740Z";
  s.fill(cliff, ink.clay);
  s.shade(cliff, ink.plum, [1280, 700], [640, 160], 1.1);
  s.clip(cliff, () =>
    times(9, (i) =>
      s.line(curve([540, 60 + i * 84], [800, 30 + i * 88], [1300, 90 + i * 80]), ink.brick, 6, { opacity: 0.7 }),
    ),
  );
  for (const [x, y, w] of [
    [700, 150, 92],
    [860, 240, 116],
    [1040, 150, 84],
  ] as const) {
    const comb = blob(
      [x - w, y - 16],
      [x, y - 30],
      [x + w, y - 16],
      [x + w * 0.74, y + w * 0.6],
      [x, y + w],
      [x - w * 0.74, y + w * 0.6],
    );
    s.fill(comb, ink.marigold);
    s.shade(comb, ink.umber, [x + w * 0.3, y + w], [x - w * 0.2, y - 10], 1.1);
  }
  for (const x of [626, 672]) s.line(curve([x + 40, -20], [x + 8, 240], [x, 560], [x + 10, 740]), ink.paper, 6);
  times(17, (i) => s.line(stroke([640 + 26 / (i + 1), 20 + i * 44], [684 + 30 / (i + 1), 18 + i * 44]), ink.paper, 6));
  figure(s, {
    x: 662,
    y: 470,
    size: 290,
    dress: "shirt",
    main: ink.paper,
    second: ink.vermilion,
    lower: ink.indigo,
    head: "turban",
    step: 12,
    lean: 6,
    hands: [
      [42, -88],
      [8, -88],
    ],
  });
  const r = createRandom(9);
  times(60, () => {
    const [x, y] = [r.between(540, 1180), r.between(90, 460)];
    s.fill(ellipse(x, y, r.between(2.5, 5), 2.4), ink.night);
  });
  bird(s, [180, 130], 34, ink.indigo);
  bird(s, [290, 90], 22, ink.indigo);
}

export function herdOnTheHighway(s: SvgDrawing) {
  s.background(ink.rose);
  s.shade(rect(0, 0, 1280, 330), ink.marigold, [260, 330], [700, 20], 1.1);
  s.fill(land(740, [-20, 260], [340, 214], [700, 268], [1300, 210]), ink.clay);
  s.fill(rect(-20, 310, 1320, 440), ink.plum);
  s.shade(rect(-20, 310, 1320, 440), ink.denim, [640, 320], [640, 720], 0.8);
  times(5, (i) =>
    s.fill(poly([30 + i * 290, 420], [160 + i * 290, 420], [156 + i * 290, 432], [24 + i * 290, 432]), ink.paper),
  );
  lorry(s, [-40, 404], 190, ink.teal, ink.sand);
  const r = createRandom(77);
  const flock = Array.from({ length: 34 }, (): Point => [r.between(340, 1290), r.between(400, 700)]);
  flock.sort((a, b) => a[1] - b[1]);
  for (const [x, y] of flock) {
    const size = 20 + (y - 380) * 0.14;
    const wool = r.pick([ink.paper, ink.paper, ink.sand, ink.umber]);
    for (const leg of [-0.7, -0.3, 0.4, 0.8])
      s.line(stroke([x + leg * size, y - size], [x + leg * size, y]), ink.night, size * 0.16);
    const body = blob(
      [x - size * 1.3, y - size * 1.2],
      [x - size * 0.4, y - size * 2],
      [x + size, y - size * 1.8],
      [x + size * 1.3, y - size],
      [x, y - size * 0.6],
    );
    s.fill(body, wool);
    s.shade(body, ink.plum, [x, y - size * 0.5], [x - size * 0.3, y - size * 1.6], 0.9);
    s.fill(
      blob(
        [x + size * 1, y - size * 2],
        [x + size * 1.7, y - size * 1.9],
        [x + size * 2, y - size * 1.3],
        [x + size * 1.3, y - size * 1.2],
      ),
      ink.umber,
    );
  }
  const herder: Figure = {
    x: 300,
    y: 668,
    size: 400,
    dress: "kurta",
    main: ink.paper,
    second: ink.vermilion,
    lower: ink.paper,
    head: "turban",
    step: 14,
    hands: [
      [30, -70],
      [16, -60],
    ],
  };
  shadow(s, herder, [0.9, 0.22], ink.night);
  s.line(stroke([424, 300], [404, 672]), ink.umber, 9);
  figure(s, herder);
}

export function schoolBoat(s: SvgDrawing) {
  s.background(ink.paper);
  s.shade(rect(0, 0, 1280, 330), ink.rose, [1100, 330], [560, 40], 1.2);
  s.lamp([980, 190], 50, ink.vermilion, ink.marigold, 190, 0.8);
  s.fill(land(740, [-20, 300], [420, 272], [900, 306], [1300, 276]), ink.teal);
  for (const [x, y, h] of [
    [120, 300, 230],
    [232, 296, 180],
    [1150, 290, 210],
  ] as const) {
    s.line(curve([x, y], [x + 12, y - h * 0.5], [x + 30, y - h]), ink.umber, 11);
    times(7, (i) => {
      const a = -Math.PI * 1.05 + (i / 6) * Math.PI * 1.1;
      const tip: Point = [x + 30 + Math.cos(a) * 92, y - h + Math.sin(a) * 58 + 26];
      s.line(curve([x + 30, y - h], [x + 30 + Math.cos(a) * 52, y - h + Math.sin(a) * 58 - 8], tip), ink.teal, 13);
    });
  }
  s.fill(rect(-20, 330, 1320, 420), ink.sea);
  s.shade(rect(-20, 330, 1320, 420), ink.indigo, [300, 740], [600, 340], 1.1);
  glints(s, [0, 350], [1280, 370], 44, ink.paper, 14, 150);
  s.fill(ellipse(640, 612, 500, 24), ink.night, { opacity: 0.4 });
  const pupils = [
    [330, ink.night, "braid"],
    [448, ink.umber, "short"],
    [566, ink.night, "braid"],
    [684, ink.night, "cap"],
    [802, ink.night, "short"],
  ] as const;
  pupils.forEach(([x, hair, head], i) => {
    figure(s, {
      x,
      y: 640 - (i % 2) * 8,
      size: 250,
      dress: "shirt",
      main: ink.paper,
      second: ink.vermilion,
      lower: ink.indigo,
      hair,
      head,
      skin: i % 2 ? ink.wheat : ink.skin,
    });
    s.fill(round(x - 42, 490, 34, 62, 10), [ink.vermilion, ink.marigold, ink.teal][i % 3] as string);
  });
  s.line(stroke([1050, 250], [1010, 690]), ink.umber, 9);
  figure(s, {
    x: 964,
    y: 626,
    size: 340,
    dress: "sari",
    main: ink.marigold,
    second: ink.brick,
    hands: [
      [24, -70],
      [22, -56],
    ],
  });
  const hull = "M110 520Q180 570 320 572L960 572Q1110 566 1190 500Q1150 640 1000 652L300 652Q160 640 110 520Z";
  s.fill(hull, ink.vermilion);
  s.shade(hull, ink.plum, [640, 670], [620, 540], 1.2);
  s.line("M122 540Q190 584 320 588L960 588Q1100 584 1178 524", ink.paper, 9);
}

export function saltPans(s: SvgDrawing) {
  s.background(ink.mist);
  s.shade(rect(0, 0, 1280, 280), ink.rose, [300, 280], [700, 20], 1.2);
  s.lamp([300, 196], 44, ink.paper, ink.marigold, 200, 0.9);
  s.fill(rect(-20, 262, 1320, 500), ink.clay);
  const pans = plane([-420, 760], [1700, 760], [1080, 268], [200, 268], 3.4);
  const r = createRandom(5);
  times(6, (row) =>
    times(7, (column) => {
      const pan = pans.patch(column / 7 + 0.008, row / 6 + 0.012, 1 / 7 - 0.016, 1 / 6 - 0.03);
      s.fill(pan, r.pick([ink.paper, ink.paper, ink.mist, ink.rose, ink.sea]));
      const [x, y] = pans.at((column + 0.5) / 7, (row + 0.5) / 6);
      s.shade(pan, ink.denim, [x + 120, y + 60], [x - 40, y - 20], 0.6);
    }),
  );
  times(7, (i) => {
    const [x, y] = pans.at(0.2 + i * 0.1, 0.36);
    const size = 34 + (i % 3) * 8;
    s.fill(poly([x - size, y], [x, y - size], [x + size, y]), ink.paper);
    s.fill(poly([x, y - size], [x + size, y], [x + size * 0.1, y]), ink.denim, { opacity: 0.5 });
  });
  const worker: Figure = {
    x: 800,
    y: 676,
    size: 430,
    dress: "sari",
    main: ink.vermilion,
    second: ink.marigold,
    head: "scarf",
    lean: 24,
    flip: true,
    hands: [
      [40, -58],
      [26, -50],
    ],
  };
  shadow(s, worker, [1, 0.2], ink.plum);
  s.line(stroke([740, 420], [430, 668]), ink.umber, 10);
  s.line(stroke([392, 644], [470, 696]), ink.umber, 16);
  figure(s, worker);
}

export function reporterAndFiles(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(drawSheet(s), ink.night, [1280, 0], [300, 560], 1.1);
  s.fill(rect(-20, 620, 1320, 130), ink.umber);
  const r = createRandom(21);
  for (const [x, w, count] of [
    [640, 190, 17],
    [850, 210, 25],
    [1080, 200, 21],
  ] as const) {
    times(count, (i) => {
      const [left, y] = [x + r.between(-14, 14), 622 - (i + 1) * 24];
      s.fill(rect(left, y, w, 21), r.pick([ink.sand, ink.paper, ink.rose, ink.brick, ink.clay]));
      s.fill(rect(left + w * 0.62, y, 12, 21), ink.vermilion);
      s.shade(rect(left, y, w, 21), ink.plum, [left + w, y], [left + w * 0.3, y], 0.9);
    });
  }
  s.shade(poly([210, -20], [330, -20], [620, 640], [20, 640]), ink.marigold, [270, -20], [330, 700], 1.1);
  const reporter: Figure = {
    x: 330,
    y: 664,
    size: 420,
    dress: "kurta",
    main: ink.vermilion,
    second: ink.marigold,
    lower: ink.indigo,
    head: "braid",
    nod: -8,
    hands: [
      [20, -62],
      [17, -58],
    ],
  };
  shadow(s, reporter, [-0.8, 0.18], ink.night);
  figure(s, reporter);
  s.fill(poly([392, 408], [442, 396], [450, 446], [400, 458]), ink.paper);
  times(3, (i) => s.line(stroke([404, 418 + i * 11], [436, 411 + i * 11]), ink.denim, 3));
}

export function cameraInTheDock(s: SvgDrawing) {
  s.background(ink.marigold);
  s.shade(drawSheet(s), ink.brick, [1280, 720], [260, 60], 1.1);
  const light = poly([150, -20], [420, -20], [980, 640], [300, 640]);
  s.shade(light, ink.paper, [280, -20], [600, 700], 1.1);
  s.fill(rect(-20, 610, 1320, 140), ink.brick);
  for (const x of [430, 640, 850]) s.line(stroke([640, 380], [x, 700]), ink.night, 17);
  const body = round(440, 210, 400, 230, 26);
  s.fill(round(540, 160, 170, 80, 20), ink.night);
  s.fill(body, ink.night);
  s.shade(body, ink.denim, [450, 210], [720, 420], 0.9);
  s.fill(rect(440, 270, 400, 20), ink.vermilion);
  s.fill(ellipse(650, 340, 116), ink.indigo);
  s.fill(ellipse(650, 340, 88), ink.night);
  s.glow(ellipse(650, 340, 88), ink.sea, [620, 306], 88, 1.1);
  s.fill(ellipse(616, 304, 20, 14), ink.paper);
  s.fill(round(752, 184, 54, 28, 8), ink.vermilion);
  // rail of the dock
  times(12, (i) => s.fill(rect(40 + i * 108, 520, 30, 220), ink.umber));
  s.fill(rect(-20, 496, 1320, 36), ink.clay);
  s.shade(rect(-20, 496, 1320, 36), ink.plum, [1280, 520], [300, 500]);
}

export function cartoonistsDesk(s: SvgDrawing) {
  s.background(ink.brick);
  s.shade(drawSheet(s), ink.plum, [0, 0], [760, 460], 1.2);
  s.glow(drawSheet(s), ink.marigold, [760, 360], 560, 0.9);
  const paper = poly([330, 120], [980, 70], [1060, 610], [390, 670]);
  s.fill(poly([350, 140], [1000, 90], [1080, 634], [410, 694]), ink.night, { opacity: 0.5 });
  s.fill(paper, ink.paper);
  // a minister as a balloon, and a small person with a pin
  const balloon = blob([560, 230], [700, 170], [850, 220], [880, 340], [790, 450], [650, 460], [546, 370]);
  s.fill(balloon, ink.vermilion);
  s.shade(balloon, ink.brick, [860, 450], [620, 240]);
  s.line(balloon, ink.night, 7);
  s.fill(blob([640, 180], [700, 120], [770, 130], [810, 184], [720, 196]), ink.paper);
  s.line(blob([640, 180], [700, 120], [770, 130], [810, 184], [720, 196]), ink.night, 6);
  for (const x of [672, 766]) s.fill(ellipse(x, 290, 11, 15), ink.night);
  s.line(curve([640, 352], [690, 326], [724, 348], [760, 326], [806, 346]), ink.night, 15);
  s.line(curve([716, 458], [700, 510], [730, 550], [712, 600]), ink.night, 5);
  s.line(stroke([476, 600], [476, 530]), ink.night, 8);
  s.fill(ellipse(476, 508, 20), ink.night);
  s.line(stroke([476, 552], [528, 508], [546, 470]), ink.night, 6);
  s.fill(round(110, 420, 150, 160, 22), ink.night);
  s.fill(rect(140, 380, 90, 50), ink.denim);
  s.fill(rect(124, 470, 122, 60), ink.paper);
  s.line(stroke([1230, 250], [934, 520]), ink.night, 26);
  s.line(stroke([1230, 250], [1000, 460]), ink.marigold, 20);
  s.fill(poly([960, 474], [984, 500], [906, 548]), ink.denim);
}

export function umbrellaOfReaders(s: SvgDrawing) {
  s.background(ink.indigo);
  s.shade(drawSheet(s), ink.night, [640, 0], [640, 620], 1.1);
  const r = createRandom(41);
  // falling summonses
  times(46, () => {
    const [x, y, turn] = [r.between(-20, 1280), r.between(-20, 600), r.between(-40, 40)];
    s.place({ x, y, turn, scale: r.between(0.6, 1.2) }, () => {
      s.fill(rect(-20, -28, 40, 56), r.pick([ink.paper, ink.mist, ink.sand]));
      times(4, (i) => s.line(stroke([-12, -16 + i * 10], [12 - (i % 2) * 8, -16 + i * 10]), ink.denim, 3));
      s.fill(ellipse(10, 20, 5), ink.vermilion);
    });
  });
  s.fill(rect(-20, 640, 1320, 110), ink.teal);
  s.fill(poly([150, 330], [1130, 330], [1000, 660], [280, 660]), ink.indigo);
  s.line(stroke([640, 130], [640, 560]), ink.sand, 12);
  const people: Partial<Figure>[] = [
    { dress: "kurta", main: ink.paper, second: ink.marigold, head: "grey" },
    { dress: "sari", main: ink.marigold, second: ink.brick, head: "bun" },
    { dress: "shirt", main: ink.sea, head: "short", lower: ink.night },
    { dress: "sari", main: ink.rose, second: ink.plum, head: "scarf" },
    { dress: "kurta", main: ink.clay, second: ink.paper, head: "turban" },
  ];
  people.forEach((one, i) =>
    figure(s, {
      x: 350 + i * 145,
      y: 680,
      size: 300 + (i % 2) * 24,
      flip: i > 2,
      ...one,
      hands: [
        [14, -82],
        [10, -58],
      ],
    }),
  );
  const cloth =
    "M120 350C150 160 380 70 640 70C900 70 1130 160 1160 350C1090 306 1010 306 950 350C890 306 790 306 742 350C700 312 590 312 540 350C480 306 390 306 330 350C280 306 190 306 120 350Z";
  s.fill(cloth, ink.vermilion);
  s.clip(cloth, () => {
    s.fill("M640 60C500 120 420 230 330 360L540 360C560 240 590 130 640 60Z", ink.marigold);
    s.fill("M640 60C780 120 860 230 950 360L742 360C720 240 690 130 640 60Z", ink.marigold);
  });
  s.shade(cloth, ink.plum, [1150, 350], [420, 110], 0.9);
  s.line(stroke([640, 44], [640, 76]), ink.sand, 12);
  crown(s, [60, 650], 90, ink.teal, ink.sea, ink.night, 2);
  crown(s, [1230, 650], 90, ink.teal, ink.sea, ink.night, 7);
}
