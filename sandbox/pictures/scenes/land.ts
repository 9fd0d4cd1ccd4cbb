import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, chance, curve, ellipse, land, poly, rect, round, stroke, times, type Point } from "../kit/path";
import type { Sheet } from "../kit/sheet";
import { glints } from "../kit/things";

export function riverDelta(s: Sheet) {
  const r = chance(12);
  const coast = blob([-60, -60], [1020, -60], [960, 60], [1040, 170], [950, 280], [1060, 400], [930, 520], [980, 640], [860, 800], [-60, 800]);
  s.ground(ink.teal);
  s.shade(rect(0, 0, 1280, 720), ink.night, [1280, 300], [940, 360]);
  s.line(coast, ink.sea, 46);
  s.line(coast, ink.paper, 16);
  s.fill(coast, ink.marigold);
  s.clip(coast, () => {
    times(13, (i) => times(9, (j) => {
      const [x, y] = [i * 92 - 60 + j * 22, j * 92 - 60 - i * 12];
      const field = poly([x, y], [x + 86, y - 11], [x + 107, y + 74], [x + 21, y + 85]);
      const colour = r.pick([ink.marigold, ink.sand, ink.clay, ink.sea, ink.sand, ink.teal]);
      s.fill(field, colour);
      if (r.between(0, 1) > 0.55) times(4, (k) => s.line(stroke([x + 10 + k * 20, y + 6], [x + 26 + k * 20, y + 70]), ink.brick, 2.4, { opacity: 0.4 }));
    }));
  });
  const arms: [number, Point[]][] = [
    [64, [[-40, 190], [130, 250], [260, 220], [400, 320]]],
    [44, [[400, 320], [560, 300], [660, 190], [820, 200], [1070, 110]]],
    [50, [[400, 320], [560, 390], [700, 350], [860, 400], [1110, 350]]],
    [34, [[520, 372], [620, 480], [780, 500], [1030, 580]]],
    [28, [[470, 350], [500, 500], [620, 600], [700, 780]]],
    [24, [[660, 190], [720, 90], [860, 70], [1060, -20]]],
    [22, [[700, 350], [790, 300], [900, 300], [1090, 250]]],
  ];
  s.clip(coast, () => {
    for (const [width, points] of arms) s.line(curve(...points), ink.paper, width + 20);
  });
  for (const [width, points] of arms) s.line(curve(...points), ink.teal, width);
  s.clip(coast, () => {
    for (const [width, points] of arms) s.line(curve(...points.map(([x, y]): Point => [x - 2, y - width * 0.22])), ink.sea, width * 0.2);
  });
  s.fill(blob([716, 376], [746, 364], [790, 372], [752, 392]), ink.night, { opacity: 0.6 });
  s.fill(blob([700, 366], [730, 352], [778, 360], [736, 382]), ink.vermilion);
  s.line(stroke([716, 367], [758, 362]), ink.paper, 5);
}

export function teaGarden(s: Sheet) {
  s.ground(ink.mist);
  s.shade(rect(0, 0, 1280, 300), ink.rose, [200, 0], [420, 260], 0.9);
  s.fill(land(740, [-20, 190], [200, 90], [420, 170], [640, 110], [900, 200], [1300, 130]), ink.sea);
  s.fill(land(740, [-20, 250], [260, 190], [560, 260], [900, 170], [1300, 240]), ink.teal);
  const row = (i: number): Point[] => {
    const y = 235 + i * 26 + i * i * 5.4;
    return [[-60, y + 70 - i * 3], [240, y - 10], [560, y + 26 + i * 6], [880, y - 20], [1340, y + 50]];
  };
  times(9, (i) => {
    const width = 22 + i * 9;
    if (i === 6) figure(s, { x: 800, y: 735, size: 470, main: ink.vermilion, second: ink.marigold, head: "scarf", flip: true, lean: 12, hands: [[30, -48], [27, -42]] });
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
    s.line(curve(...row(i).map(([x, y]): Point => [x, y - width * 0.28])), ink.sea, width * 0.36, { dash: `${width * 0.7} ${width * 0.42}` });
  });
}

export function paddyField(s: Sheet) {
  const r = chance(9);
  s.ground(ink.rose);
  s.shade(rect(0, 0, 1280, 260), ink.vermilion, [640, -10], [640, 170], 1.3);
  s.lamp([940, 216], 62, ink.paper, ink.marigold, 330, 0.9);
  s.fill(land(262, [-20, 200], [160, 170], [380, 220], [620, 196], [860, 236], [1100, 190], [1300, 210]), ink.plum);
  const water = rect(-20, 258, 1320, 480);
  s.fill(water, ink.marigold);
  s.shade(water, ink.indigo, [430, 800], [560, 560], 1.3);
  times(13, (i) => s.line(stroke([940 - 58 + i * 3 + r.between(-14, 14), 270 + i * 13], [940 + 58 - i * 3 + r.between(-14, 14), 270 + i * 13]), ink.paper, 6));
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
    { x: 330, y: 470, size: 250, main: ink.teal, second: ink.paper }, { x: 1010, y: 440, size: 210, main: ink.plum, second: ink.vermilion },
    { x: 640, y: 590, size: 380, main: ink.vermilion, second: ink.marigold },
  ];
  for (const w of women) {
    const her = { ...w, head: "scarf" as const, lean: 84, step: 12, hands: [[38, -14], [30, -10]] as [Point, Point] };
    s.cast([w.x, w.y], [0, 0.5], 0.5, () => figure(s, { ...her, x: 0, y: 0, main: ink.brick, second: ink.brick, skin: ink.brick, dark: ink.brick }));
    figure(s, her);
    times(3, (i) => s.line(stroke([w.x + w.size * 0.34, w.y - w.size * 0.02], [w.x + w.size * (0.3 + i * 0.05), w.y - w.size * 0.16]), ink.sea, w.size * 0.012));
  }
  glints(s, [0, 420], [1280, 280], 16, ink.sand, 3, 120);
}

export function mountainRoad(s: Sheet) {
  s.ground(ink.sand);
  s.shade(rect(0, 0, 1280, 400), ink.rose, [1280, 0], [500, 260]);
  const snow = poly([-20, 300], [150, 150], [230, 190], [420, 30], [560, 160], [640, 130], [860, 330], [860, 460], [-20, 460]);
  s.fill(snow, ink.denim);
  s.fill(poly([420, 30], [330, 108], [380, 150], [410, 120], [440, 200], [480, 140], [530, 190], [560, 160]), ink.paper);
  s.fill(poly([150, 150], [80, 214], [140, 220], [170, 196], [200, 230], [230, 190]), ink.paper);
  s.shade(snow, ink.mist, [300, 460], [340, 260]);
  const far = poly([-20, 380], [260, 330], [520, 420], [700, 300], [1300, 480], [1300, 740], [-20, 740]);
  s.fill(far, ink.teal);
  const hill = poly([240, 740], [520, 520], [700, 400], [840, 190], [960, 100], [1110, 30], [1300, -20], [1300, 740]);
  s.fill(hill, ink.brick);
  s.shade(hill, ink.plum, [1240, 700], [640, 330]);
  s.shade(hill, ink.clay, [860, 150], [1010, 390], 0.9);
  s.fill(poly([-20, 600], [210, 560], [480, 740], [-20, 740]), ink.night);
  const bends: Point[] = [[360, 760], [1130, 640], [1180, 596], [1110, 570], [650, 520], [610, 486], [668, 462], [1120, 420], [1150, 390], [1100, 368], [806, 330], [784, 306], [824, 290], [1110, 256], [1130, 234], [1090, 220], [920, 190], [1300, 120]];
  const parts: [number, number, number][] = [[0, 4, 46], [3, 8, 34], [7, 12, 24], [11, 17, 15]];
  for (const [from, to, width] of parts) s.line(curve(...bends.slice(from, to + 1).map(([x, y]): Point => [x, y + width * 0.42])), ink.night, width, { opacity: 0.55 });
  for (const [from, to, width] of parts) s.line(curve(...bends.slice(from, to + 1)), ink.paper, width);
  const beam = poly([746, 482], [420, 420], [390, 560]);
  s.shade(beam, ink.marigold, [746, 482], [400, 490]);
  s.place({ x: 840, y: 492, turn: 5 }, () => {
    s.fill(round(-92, -70, 190, 76, 12), ink.vermilion);
    s.fill(rect(-92, -26, 190, 12), ink.paper);
    times(5, (i) => s.fill(rect(-80 + i * 35, -58, 26, 24), i === 0 ? ink.paper : ink.marigold));
    s.fill(rect(-50, -82, 120, 12), ink.indigo);
    s.fill(ellipse(-52, 8, 15), ink.night);
    s.fill(ellipse(58, 8, 15), ink.night);
  });
}

export function glacier(s: Sheet) {
  s.ground(ink.denim);
  s.shade(rect(0, 0, 1280, 360), ink.indigo, [640, -20], [640, 300]);
  s.fill(poly([380, 240], [560, 90], [640, 150], [740, 60], [960, 260], [960, 400], [380, 400]), ink.mist);
  s.fill(poly([740, 60], [700, 150], [760, 260], [960, 260]), ink.sea);
  const ice = blob([430, 220], [640, 250], [900, 215], [860, 330], [1010, 470], [1240, 640], [1100, 780], [100, 780], [60, 640], [330, 480], [470, 330]);
  s.fill(ice, ink.paper);
  s.shade(ice, ink.sea, [1100, 700], [560, 300], 0.9);
  s.clip(ice, () => times(13, (i) => {
    const y = 262 + i * 15 + i * i * 2.4;
    s.line(curve([120 + i * 4, y - 30], [480, y + 22 + i * 3], [700, y + 34 + i * 4], [1180, y - 26]), i % 3 ? ink.sea : ink.teal, 2 + i * 0.9);
  }));
  const left = poly([-20, 60], [130, 20], [240, 150], [330, 190], [450, 330], [350, 470], [210, 560], [80, 740], [-20, 740]);
  const right = poly([1300, -20], [1180, 40], [1080, 170], [980, 200], [846, 330], [1000, 480], [1180, 590], [1300, 740]);
  for (const [rock, light] of [[left, [-20, 100]], [right, [1300, 40]]] as [string, Point][]) {
    s.fill(rock, ink.indigo);
    s.shade(rock, ink.night, [light[0], 640], [light[0] < 0 ? 380 : 900, 240]);
  }
  s.fill(poly([130, 20], [240, 150], [200, 166], [176, 130], [150, 150]), ink.rose);
  s.fill(poly([1180, 40], [1080, 170], [1120, 180], [1136, 136], [1164, 150]), ink.rose);
  s.fill(land(740, [-20, 660], [300, 620], [620, 664], [900, 640], [1300, 690]), ink.night);
  figure(s, { x: 560, y: 650, size: 190, dress: "shirt", main: ink.vermilion, lower: ink.plum, head: "cap", second: ink.marigold, hands: [[16, -60], [24, -40]] });
  s.line(stroke([606, 560], [616, 652]), ink.marigold, 4);
  figure(s, { x: 690, y: 655, size: 176, dress: "shirt", main: ink.marigold, lower: ink.indigo, head: "braid", flip: true });
}
