import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, createRandom, curve, ellipse, land, poly, rect, round, stroke, times, type Point } from "../kit/path";
import { pot, windows } from "../kit/things";

export function monsoonStreet(s: SvgDrawing) {
  const r = createRandom(4);
  s.background(ink.sea);
  s.shade(rect(0, 0, 1280, 420), ink.mist, [560, 420], [560, 60]);
  s.fill(poly([300, 130], [420, 130], [420, 170], [480, 170], [480, 420], [300, 420]), ink.denim);
  s.fill(poly([640, 210], [730, 210], [730, 250], [800, 250], [800, 420], [640, 420]), ink.denim);
  const left = poly([-20, -20], [250, -20], [250, 40], [350, 90], [350, 440], [-20, 500]);
  const right = poly([1300, -20], [960, -20], [960, 60], [830, 130], [830, 430], [1300, 510]);
  s.fill(left, ink.teal);
  s.fill(right, ink.indigo);
  s.shade(left, ink.night, [-20, 100], [330, 200]);
  s.shade(right, ink.night, [1300, 100], [850, 200]);
  times(3, (i) =>
    s.fill(
      poly(
        [30 + i * 100, 90 + i * 28],
        [90 + i * 94, 106 + i * 26],
        [90 + i * 94, 215 + i * 14],
        [30 + i * 100, 208 + i * 14],
      ),
      i === 1 ? ink.marigold : ink.night,
    ),
  );
  times(3, (i) =>
    s.fill(
      poly(
        [1240 - i * 130, 90 + i * 30],
        [1160 - i * 124, 108 + i * 30],
        [1160 - i * 124, 225 + i * 14],
        [1240 - i * 130, 220 + i * 14],
      ),
      i === 0 ? ink.marigold : ink.night,
    ),
  );
  s.fill(poly([-20, 270], [370, 285], [350, 335], [-20, 345]), ink.brick);
  s.fill(poly([1300, 270], [810, 290], [836, 336], [1300, 350]), ink.clay);
  const road = rect(-20, 425, 1320, 320);
  s.fill(road, ink.teal);
  s.shade(road, ink.night, [640, 760], [640, 440], 0.95);
  s.shade(rect(330, 425, 520, 300), ink.mist, [580, 425], [580, 620], 0.9);
  // an autorickshaw waits with its light on
  s.fill(round(392, 300, 150, 140, 34), ink.night);
  s.fill(round(412, 318, 110, 52, 14), ink.denim);
  s.fill(rect(392, 372, 150, 14), ink.marigold);
  s.lamp([466, 404], 13, ink.paper, ink.marigold, 110, 0.9);
  s.fill(rect(454, 446, 24, 120), ink.marigold, { opacity: 0.7 });
  const her: Figure = {
    x: 756,
    y: 676,
    size: 420,
    main: ink.marigold,
    second: ink.brick,
    flip: true,
    step: 14,
    hands: [
      [10, -56],
      [14, -76],
    ],
  };
  s.glow(ellipse(740, 690, 250, 44), ink.vermilion, [740, 690], 250, 0.9);
  s.cast([756, 676], [0, 0.4], 0.5, () => figure(s, { ...her, x: 0, y: 0 }));
  const umbrella =
    "M456 262C466 112 600 40 700 36C810 40 936 108 950 260Q908 228 868 260Q826 226 784 258Q742 226 700 258Q656 226 616 260Q576 226 536 260Q496 232 456 262Z";
  s.fill("M470 254Q700 170 940 254L868 262L700 266L536 262Z", ink.plum);
  figure(s, her);
  s.line(stroke([700, 22], [698, 372]), ink.night, 7);
  s.fill(umbrella, ink.vermilion);
  s.shade(umbrella, ink.brick, [960, 200], [650, 90]);
  s.fill("M700 36C644 72 612 152 616 260Q656 226 700 258Z", ink.rose, { opacity: 0.55 });
  times(90, () => {
    const [x, y, l] = [r.between(-20, 1280), r.between(-20, 640), r.between(26, 76)];
    s.line(stroke([x, y], [x - l * 0.28, y + l]), ink.paper, r.pick([1.6, 2.4]), { opacity: 0.7 });
  });
  times(26, () => {
    const [x, y] = [r.between(20, 1260), r.between(470, 710)];
    s.line(blob([x - 15, y], [x, y - 3.5], [x + 15, y], [x, y + 3.5]), ink.mist, 1.8, { opacity: 0.7 });
  });
}

/** Draws a shallow basket of fruit or vegetables. */
function heap(s: SvgDrawing, x: number, y: number, width: number, colour: string, dark: string, seed: number) {
  const r = createRandom(seed);
  const size = width * 0.085;
  for (let row = 5; row >= 0; row--) {
    const across = 7 - row;
    times(across, (i) => {
      const at: Point = [
        x + (i - (across - 1) / 2) * size * 1.7 + r.between(-3, 3),
        y - row * size * 1.15 - size * 0.4,
      ];
      s.fill(ellipse(...at, size * 1.08), dark);
      s.fill(ellipse(at[0] - size * 0.12, at[1] - size * 0.14, size * 0.92), colour);
    });
  }
  const basket = `M${x - width * 0.54} ${y - size}L${x + width * 0.54} ${y - size}Q${x + width * 0.48} ${y + width * 0.24} ${x + width * 0.32} ${y + width * 0.26}L${x - width * 0.32} ${y + width * 0.26}Q${x - width * 0.48} ${y + width * 0.24} ${x - width * 0.54} ${y - size}Z`;
  s.fill(basket, ink.sand);
  s.clip(basket, () =>
    times(4, (i) =>
      s.line(stroke([x - width, y + i * width * 0.075], [x + width, y + i * width * 0.075]), ink.clay, width * 0.022, {
        dash: `${width * 0.07} ${width * 0.035}`,
      }),
    ),
  );
  s.shade(basket, ink.umber, [x + width * 0.6, y + width * 0.2], [x - width * 0.1, y]);
}

export function farmerMarket(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(rect(0, 0, 1280, 720), ink.night, [1280, 300], [420, 300]);
  s.shade(poly([-20, 150], [500, 150], [760, 560], [-20, 560]), ink.sea, [0, 200], [620, 420], 0.9);
  figure(s, {
    x: 620,
    y: 585,
    size: 620,
    main: ink.marigold,
    second: ink.brick,
    head: "scarf",
    sits: true,
    flip: true,
    hands: [
      [30, -26],
      [26, -22],
    ],
  });
  s.line(stroke([1010, 120], [1010, 230]), ink.sand, 5);
  s.line(stroke([900, 236], [1120, 222]), ink.sand, 9);
  for (const [x, y] of [
    [906, 236],
    [1114, 222],
  ] as const) {
    s.line(stroke([x - 60, y + 130], [x, y], [x + 60, y + 130]), ink.sand, 3);
    s.fill(`M${x - 68} ${y + 128}Q${x} ${y + 186} ${x + 68} ${y + 128}Z`, ink.clay);
  }
  s.fill(rect(-20, 520, 1320, 220), ink.plum);
  heap(s, 130, 520, 270, ink.sea, ink.teal, 1);
  heap(s, 1150, 520, 270, ink.paper, ink.sand, 2);
  heap(s, 870, 536, 260, ink.marigold, ink.clay, 5);
  heap(s, 390, 610, 320, ink.vermilion, ink.brick, 3);
  heap(s, 720, 650, 300, ink.plum, ink.night, 4);
  heap(s, 1050, 660, 300, ink.vermilion, ink.brick, 6);
  times(12, (i) => {
    const [x, w] = [-30 + i * 114, 114];
    s.fill(
      `M${x + 20} -20L${x + w + 20} -20L${x + w} 110Q${x + w / 2} 168 ${x} 110Z`,
      i % 2 ? ink.paper : ink.vermilion,
    );
  });
  s.shade(rect(-20, -20, 1320, 170), ink.plum, [1300, 60], [560, 40], 0.8);
}

export function bookStall(s: SvgDrawing) {
  const r = createRandom(17);
  s.background(ink.night);
  const bulb: Point = [650, 150];
  s.glow(rect(0, 0, 1280, 720), ink.teal, [650, 260], 500, 2.2);
  s.glow(rect(0, 0, 1280, 720), ink.marigold, bulb, 190, 0.8);
  s.fill(rect(-20, 660, 1320, 80), ink.plum);
  const inks = [ink.vermilion, ink.marigold, ink.paper, ink.sea, ink.clay, ink.denim, ink.rose, ink.brick, ink.sand];
  const stack = (x: number, width: number, top: number) => {
    for (let y = 680; y > top;) {
      const [h, w, shift] = [r.between(17, 36), width * r.between(0.8, 1), r.between(-9, 9)];
      const book = rect(x - w / 2 + shift, y - h, w, h - 2);
      s.fill(book, r.pick(inks));
      s.fill(rect(x - w / 2 + shift + w * 0.1, y - h, w * 0.05, h - 2), ink.night, { opacity: 0.5 });
      s.fill(rect(x + w * 0.12 + shift, y - h * 0.62, w * 0.22, h * 0.2), ink.night, { opacity: 0.5 });
      y -= h;
    }
  };
  for (const [x, w, top] of [
    [70, 190, 170],
    [250, 168, 300],
    [410, 150, 420],
    [880, 160, 400],
    [1050, 180, 260],
    [1220, 180, 120],
  ] as const)
    stack(x, w, top);
  s.shade(rect(-20, 100, 380, 600), ink.night, [-20, 400], [190, 400], 0.8);
  s.shade(rect(960, 60, 340, 640), ink.night, [1300, 400], [1110, 400], 0.8);
  s.line(stroke([650, -20], bulb), ink.paper, 4);
  s.fill(ellipse(bulb[0], bulb[1] + 12, 22, 27), ink.paper);
  s.fill(rect(638, 122, 24, 22), ink.clay);
  figure(s, {
    x: 650,
    y: 690,
    size: 470,
    dress: "kurta",
    main: ink.vermilion,
    second: ink.marigold,
    lower: ink.paper,
    head: "short",
    lean: 4,
    nod: 20,
    hands: [
      [24, -66],
      [20, -64],
    ],
  });
  s.fill(poly([730, 376], [772, 350], [780, 384], [738, 408]), ink.paper);
  s.fill(poly([772, 350], [822, 356], [826, 390], [780, 384]), ink.sand);
}

export function streetFood(s: SvgDrawing) {
  const r = createRandom(40);
  s.background(ink.night);
  s.shade(rect(0, 0, 1280, 720), ink.indigo, [0, 0], [900, 400]);
  windows(s, [30, 60], [250, 330], [4, 5], [ink.night, ink.indigo, ink.denim, ink.marigold], 6);
  s.glow(rect(0, 0, 1280, 720), ink.brick, [720, 380], 560, 1.1);
  s.line(curve([-20, 60], [300, 130], [640, 60], [980, 130], [1300, 50]), ink.plum, 5);
  for (const [x, y] of [
    [140, 104],
    [310, 130],
    [480, 106],
    [800, 100],
    [970, 130],
    [1140, 108],
  ] as const)
    s.lamp([x, y + 18], 13, ink.paper, ink.marigold, 60, 0.8);
  figure(s, {
    x: 440,
    y: 770,
    size: 640,
    dress: "shirt",
    main: ink.teal,
    lower: ink.night,
    second: ink.paper,
    head: "cap",
    lean: 8,
    hands: [
      [32, -58],
      [28, -54],
    ],
  });
  const flame =
    "M610 470C560 380 640 330 640 230C700 280 690 330 720 350C730 290 780 250 770 170C850 250 830 330 850 360C870 330 880 310 880 280C930 360 910 430 870 470Z";
  s.fill(flame, ink.vermilion);
  s.fill(
    "M650 470C620 410 680 380 680 320C730 360 720 390 745 400C760 360 780 340 776 290C830 350 810 400 820 420C840 410 845 390 846 380C870 420 860 450 840 470Z",
    ink.marigold,
  );
  s.fill("M700 470C690 430 725 420 730 400C750 430 760 420 772 390C800 430 800 450 790 470Z", ink.paper);
  s.fill("M580 418L940 418Q900 520 760 520Q620 520 580 418Z", ink.night);
  s.line(stroke([580, 420], [940, 420]), ink.denim, 9);
  s.line(stroke([600, 430], [500, 412]), ink.clay, 17);
  times(18, (i) => {
    const a = r.between(0.12, 0.88);
    const at: Point = [600 + a * 400, 420 - Math.sin(a * Math.PI) * r.between(150, 330)];
    s.place({ x: at[0], y: at[1], turn: r.between(0, 180) }, () =>
      s.fill(blob([-12, -4], [0, -8], [12, -3], [8, 6], [-8, 6]), [ink.paper, ink.marigold, ink.sea][i % 3] as string),
    );
  });
  s.fill(rect(330, 520, 970, 220), ink.vermilion);
  s.shade(rect(330, 520, 970, 220), ink.plum, [1280, 740], [760, 530]);
  s.fill(rect(310, 506, 1010, 22), ink.sand);
  times(8, (i) =>
    s.fill(
      poly([400 + i * 116, 574], [444 + i * 116, 630], [400 + i * 116, 686], [356 + i * 116, 630]),
      i % 2 ? ink.marigold : ink.teal,
    ),
  );
  pot(s, [1080, 508], 130, ink.clay, ink.umber);
  times(4, (i) => s.fill(rect(1168, 486 - i * 13, 84, 9), i % 2 ? ink.paper : ink.mist));
}

export function housingTowers(s: SvgDrawing) {
  const r = createRandom(25);
  s.background(ink.clay);
  s.shade(rect(0, 0, 900, 1200), ink.marigold, [0, 0], [560, 620], 1.7);
  s.shade(rect(0, 0, 900, 1200), ink.plum, [900, 1240], [420, 700], 1.7);
  const cloth = [ink.vermilion, ink.paper, ink.sea, ink.marigold, ink.rose, ink.denim];
  times(6, (row) =>
    times(3, (column) => {
      const [x, y] = [54 + column * 280, 30 + row * 206];
      const lit = (row * 5 + column * 3) % 7 < 3;
      s.fill(rect(x, y, 232, 158), lit ? ink.marigold : ink.night);
      if (lit) s.shade(rect(x, y, 232, 158), ink.paper, [x + 60, y + 20], [x + 190, y + 150], 0.9);
      else s.fill(poly([x, y], [x + 90, y], [x, y + 110]), ink.indigo);
      s.line(stroke([x + 116, y], [x + 116, y + 150]), lit ? ink.clay : ink.teal, 6);
      const her = row === 2 && column === 1;
      if (her)
        s.clip(rect(x, y, 232, 158), () =>
          figure(s, {
            x: x + 96,
            y: y + 232,
            size: 216,
            main: ink.vermilion,
            second: ink.teal,
            head: "bun",
            hands: [
              [24, -52],
              [20, -50],
            ],
          }),
        );
      else if ((row + column) % 2) {
        s.line(curve([x - 6, y + 30], [x + 116, y + 42], [x + 238, y + 30]), ink.paper, 3);
        for (let at = x + 8; at < x + 190;) {
          const w = r.between(26, 52);
          s.fill(
            poly(
              [at, y + 37],
              [at + w, y + 38],
              [at + w - 3, y + r.between(84, 122)],
              [at + 3, y + r.between(84, 122)],
            ),
            r.pick(cloth),
          );
          at += w + 9;
        }
      }
      s.fill(rect(x - 16, y + 124, 264, 52), ink.rose);
      s.fill(rect(x - 16, y + 160, 264, 16), ink.brick);
      times(11, (i) => s.fill(rect(x - 4 + i * 22, y + 134, 8, 30), ink.plum));
      if ((row * 2 + column) % 4 === 1) {
        s.fill(poly([x + 176, y + 96], [x + 218, y + 96], [x + 212, y + 126], [x + 182, y + 126]), ink.vermilion);
        for (const lean of [-24, -8, 10, 26])
          s.line(curve([x + 197, y + 96], [x + 197 + lean * 0.4, y + 70], [x + 197 + lean, y + 56]), ink.sea, 7);
      }
    }),
  );
  s.shade(land(1220, [-20, 1100], [900, 900]), ink.night, [900, 1240], [600, 900], 0.6);
}
