import type { SvgDrawing } from "../kit/SvgDrawing";
import { ink } from "../kit/inks";
import { createRandom, curve, ellipse, land, poly, rect, round, stroke, times, type Point } from "../kit/path";

export function podcastRiver(s: SvgDrawing) {
  s.background(ink.marigold);
  const colours = [
    ink.clay,
    ink.marigold,
    ink.sand,
    ink.sea,
    ink.marigold,
    ink.clay,
    ink.teal,
    ink.sand,
    ink.marigold,
    ink.brick,
    ink.sea,
  ];
  const wave = (y: number, size: number) =>
    curve(
      ...Array.from({ length: 33 }, (_, i): Point => {
        const x = -60 + i * 29;
        const voice = Math.exp(-(((x - 420) / 210) ** 2));
        return [x, y + Math.sin(x / 36) * voice * size];
      }),
    );
  for (let i = 10; i >= 1; i--) {
    s.line(wave(400, 150 - i * 5), colours[i] as string, i * 84);
    s.line(wave(400, 150 - i * 5), ink.plum, i * 84 - 78, { opacity: 0.12 });
  }
  s.line(wave(400, 150), ink.paper, 78);
  s.line(wave(400, 150), ink.indigo, 56);
  s.line(wave(392, 150), ink.sea, 7);
  s.shade(rect(0, 0, 800, 800), ink.brick, [800, 820], [420, 480], 0.8);
  s.fill("M84 392L172 392Q158 420 128 420Q98 420 84 392Z", ink.vermilion);
  s.fill(poly([126, 386], [126, 316], [166, 386]), ink.paper);
}

export function podcastLamp(s: SvgDrawing) {
  s.background(ink.night);
  const rings = [ink.plum, ink.brick, ink.vermilion, ink.clay, ink.marigold, ink.sand];
  rings.forEach((colour, i) => {
    const radius = 560 - i * 88;
    s.fill(ellipse(400, 400, radius), colour);
    s.shade(ellipse(400, 400, radius), ink.night, [400, 400 + radius], [400, 400 - radius * 0.2], 0.85 - i * 0.1);
  });
  s.fill(
    "M400 190C470 300 492 360 476 430C464 490 436 510 400 510C364 510 336 490 324 430C308 360 340 320 400 190Z",
    ink.vermilion,
  );
  s.fill(
    "M404 300C440 370 450 400 442 446C436 486 420 500 400 500C380 500 364 486 358 446C352 400 384 370 404 300Z",
    ink.paper,
  );
  s.fill("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.teal);
  s.shade("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.night, [640, 720], [340, 540]);
  s.fill(ellipse(400, 516, 246, 30), ink.night);
  s.fill(rect(390, 480, 20, 42), ink.plum);
}

export function podcastFinger(s: SvgDrawing) {
  s.background(ink.vermilion);
  s.shade(rect(0, 0, 800, 800), ink.brick, [800, 800], [260, 260]);
  const print = "M400 70C560 70 640 210 640 400C640 600 550 730 400 730C250 730 160 600 160 400C160 210 240 70 400 70Z";
  s.fill(print, ink.paper);
  s.shade(print, ink.rose, [640, 720], [360, 320]);
  s.clip(print, () =>
    times(11, (i) => {
      const [w, h] = [12 + i * 27, 20 + i * 36];
      const gap = { 0: undefined, 1: `${170 + i * 60} 26`, 2: `${110 + i * 90} 24` }[i % 3];
      s.place({ x: 398, y: 396, turn: 14 - i * 1.4 }, () => s.line(ellipse(0, 0, w, h), ink.indigo, 14, { dash: gap }));
    }),
  );
}

const profile =
  "M-60 330C-60 150 60 80 170 86C240 92 276 140 282 196Q286 222 274 242Q296 292 342 322Q350 342 322 346L296 350Q324 362 318 378L294 386Q318 396 310 412Q290 422 288 430Q308 456 290 486Q262 514 206 502Q180 540 196 610C230 690 320 700 350 830L-160 830L-120 560Z";

export function podcastFaces(s: SvgDrawing) {
  s.background(ink.marigold);
  s.shade(rect(0, 0, 800, 800), ink.paper, [400, 620], [400, 60]);
  for (const [x, flip, colour, dark] of [
    [16, false, ink.vermilion, ink.brick],
    [784, true, ink.teal, ink.night],
  ] as const) {
    s.place({ x, flip }, () => {
      s.fill(profile, colour);
      s.shade(profile, dark, [-60, 700], [260, 260]);
      s.line("M206 246Q232 266 258 254", ink.paper, 8);
      s.line("M66 300C40 250 110 220 118 270C122 310 90 320 88 350", ink.paper, 8);
    });
  }
}

export function podcastThread(s: SvgDrawing) {
  s.background(ink.mist);
  s.shade(rect(0, 0, 800, 800), ink.sea, [0, 860], [560, 200]);
  const knot = Array.from({ length: 64 }, (_, i): Point => {
    const a = i * 0.74;
    const d = 70 + 165 * Math.abs(Math.sin(i * 0.31 + 0.4));
    return [330 + Math.cos(a) * d + 26 * Math.sin(i * 0.9), 370 + Math.sin(a) * d * 0.92];
  });
  const thread = curve(...knot, [360, 600], [520, 560], [600, 402], [700, 400], [860, 400]);
  s.place({ x: 10, y: 16 }, () => s.line(thread, ink.teal, 19, { opacity: 0.55 }));
  s.line(thread, ink.vermilion, 19);
  s.line(curve(...knot.slice(14, 34)), ink.brick, 19);
}

export function podcastMoon(s: SvgDrawing) {
  const r = createRandom(8);
  s.background(ink.indigo);
  s.shade(rect(0, 0, 800, 800), ink.night, [400, -60], [400, 640]);
  times(26, () => s.fill(ellipse(r.between(20, 780), r.between(20, 300), r.between(2, 5)), ink.sand));
  s.line(stroke([560, 260], [690, 60]), ink.marigold, 9);
  s.fill(ellipse(690, 60, 14), ink.marigold);
  const box = round(90, 250, 620, 400, 54);
  s.fill(box, ink.vermilion);
  s.shade(box, ink.plum, [720, 680], [300, 330]);
  for (const x of [170, 590]) s.fill(rect(x, 648, 50, 26), ink.night);
  s.fill(rect(-20, 672, 840, 150), ink.teal);
  s.shade(rect(-20, 672, 840, 150), ink.night, [800, 800], [240, 680]);
  times(9, (i) => s.line(stroke([140, 322 + i * 32], [316, 322 + i * 32]), ink.plum, 12));
  s.glow(ellipse(520, 446, 190), ink.marigold, [520, 446], 190, 1);
  s.fill(ellipse(520, 446, 142), ink.paper);
  s.shade(ellipse(520, 446, 142), ink.denim, [650, 560], [500, 430], 0.8);
  for (const [x, y, size] of [
    [470, 400, 26],
    [560, 480, 34],
    [500, 520, 15],
    [570, 380, 13],
  ] as const)
    s.fill(ellipse(x, y, size), ink.mist);
  s.line(stroke([520, 446], [598, 356]), ink.vermilion, 9);
  s.fill(ellipse(520, 446, 14), ink.vermilion);
}

export function podcastScales(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(rect(0, 0, 800, 800), ink.night, [800, 800], [240, 240]);
  s.place({ x: 400, y: 420, turn: -5 }, () => {
    s.fill(round(-262, -318, 540, 690, 18), ink.night, { opacity: 0.4 });
    const page = round(-280, -336, 540, 690, 18);
    s.fill(page, ink.paper);
    s.shade(page, ink.sand, [260, 354], [-40, -60]);
    times(13, (i) => s.line(stroke([-250, -210 + i * 42], [230, -210 + i * 42]), ink.sea, 3, { opacity: 0.6 }));
    s.line(stroke([-190, -300], [-190, 350]), ink.rose, 4);
    times(11, (i) => {
      s.fill(ellipse(-250 + i * 48, -300, 9), ink.night);
      s.line(curve([-250 + i * 48, -300], [-262 + i * 48, -352], [-244 + i * 48, -372]), ink.denim, 8);
    });
    const post = curve([14, -170], [18, -20], [12, 130], [16, 252]);
    s.line(post, ink.indigo, 22);
    s.line(curve([-90, 262], [10, 250], [118, 260]), ink.indigo, 24);
    s.fill(ellipse(14, -184, 22), ink.vermilion);
    s.line(curve([-170, -78], [14, -136], [196, -190]), ink.indigo, 20);
    for (const [x, y, heavy] of [
      [-170, -78, true],
      [196, -190, false],
    ] as const) {
      s.line(stroke([x - 66, y + 176], [x, y], [x + 66, y + 176]), ink.indigo, 7);
      const pan = `M${x - 84} ${y + 176}h168Q${x + 60} ${y + 238} ${x} ${y + 238}Q${x - 60} ${y + 238} ${x - 84} ${y + 176}Z`;
      s.fill(pan, heavy ? ink.vermilion : ink.marigold);
      s.shade(pan, heavy ? ink.brick : ink.clay, [x + 80, y + 240], [x - 30, y + 180]);
      if (heavy) s.fill(ellipse(x, y + 150, 34, 26), ink.plum);
    }
  });
  s.place({ x: 664, y: 600, turn: 38 }, () => {
    s.fill(rect(-22, -270, 44, 330), ink.marigold);
    s.shade(rect(-22, -270, 44, 330), ink.clay, [24, 0], [-16, 0]);
    s.fill(rect(-22, -300, 44, 34), ink.rose);
    s.fill(poly([-22, 60], [22, 60], [0, 124]), ink.sand);
    s.fill(poly([-8, 100], [8, 100], [0, 124]), ink.night);
  });
}

export function podcastReel(s: SvgDrawing) {
  s.background(ink.rose);
  s.shade(rect(0, 0, 800, 800), ink.vermilion, [400, -40], [400, 620], 1.3);
  const strip = "M470 520C560 600 600 660 590 860L90 860C160 700 240 610 330 520Z";
  s.fill(strip, ink.night);
  times(7, (i) => {
    const y = 562 + i * i * 5 + i * 18;
    const [half, height] = [56 + i * 24, 12 + i * 6];
    const x = 402 - i * 12;
    s.fill(
      poly([x - half, y], [x + half, y], [x + half * 1.08, y + height], [x - half * 1.08, y + height]),
      ink.marigold,
    );
    for (const side of [-1, 1])
      s.fill(rect(x + side * half * 1.42 - 5 - i, y + 2, 10 + i * 2, height * 0.7), ink.paper);
  });
  s.glow(ellipse(400, 330, 380), ink.marigold, [400, 330], 380, 1.4);
  s.fill(ellipse(412, 344, 262), ink.plum, { opacity: 0.5 });
  s.fill(ellipse(400, 330, 262), ink.indigo);
  s.shade(ellipse(400, 330, 262), ink.night, [560, 560], [280, 220]);
  s.line(ellipse(400, 330, 250), ink.sea, 8);
  times(5, (i) => {
    const turn = (i / 5) * Math.PI * 2 - Math.PI / 2;
    const [x, y] = [400 + Math.cos(turn) * 146, 330 + Math.sin(turn) * 146];
    s.fill(ellipse(x, y, 66), ink.marigold);
    s.shade(ellipse(x, y, 66), ink.vermilion, [x + 50, y + 60], [x - 20, y - 30]);
  });
  s.fill(ellipse(400, 330, 40), ink.paper);
  s.fill(ellipse(400, 330, 14), ink.night);
}

export function podcastLedger(s: SvgDrawing) {
  s.background(ink.denim);
  s.shade(rect(0, 0, 800, 800), ink.indigo, [400, -60], [400, 700], 1.4);
  const r = createRandom(21);
  times(46, () => {
    const [x, y, long] = [r.between(-40, 860), r.between(-40, 800), r.between(40, 110)];
    s.line(stroke([x, y], [x - long * 0.28, y + long]), ink.mist, 6, { opacity: r.between(0.5, 1) });
  });
  s.fill(land(820, [-20, 690], [200, 672], [420, 694], [640, 676], [820, 692]), ink.teal);
  s.shade(rect(0, 660, 800, 160), ink.night, [400, 820], [400, 660]);
  const roof = poly([400, 196], [742, 420], [700, 486], [400, 292], [100, 486], [58, 420]);
  s.fill(poly([400, 284], [668, 460], [668, 692], [132, 692], [132, 460]), ink.paper);
  s.shade(poly([400, 284], [668, 460], [668, 692], [132, 692], [132, 460]), ink.marigold, [400, 700], [400, 330], 0.8);
  times(5, (i) => s.line(stroke([166, 496 + i * 42], [634, 496 + i * 42]), ink.clay, 4, { opacity: 0.6 }));
  times(4, (i) => {
    s.line(
      curve([190, 484 + i * 42], [230, 474 + i * 42], [270, 486 + i * 42], [316 + i * 12, 478 + i * 42]),
      ink.indigo,
      9,
    );
    s.line(curve([540, 484 + i * 42], [566, 474 + i * 42], [600, 484 + i * 42]), ink.indigo, 9);
  });
  s.line(stroke([500, 470], [500, 690]), ink.vermilion, 5);
  s.fill(roof, ink.vermilion);
  s.shade(roof, ink.brick, [740, 480], [240, 280]);
  s.line(stroke([86, 436], [400, 230], [714, 436]), ink.marigold, 7, { dash: "20 16", butt: true });
  s.line(curve([400, 214], [356, 150], [420, 110], [470, 148], [420, 206]), ink.marigold, 11);
}

export function podcastField(s: SvgDrawing) {
  s.background(ink.marigold);
  s.shade(rect(0, 0, 800, 500), ink.vermilion, [400, -80], [400, 460]);
  s.fill(ellipse(610, 250, 104), ink.paper);
  s.fill(land(820, [-20, 430], [220, 404], [480, 424], [820, 396]), ink.teal);
  times(15, (i) => {
    const x = -1100 + i * 215;
    s.fill(
      poly([400 + (i - 7) * 24, 414], [400 + (i - 7) * 24 + 11, 414], [x + 110, 820], [x, 820]),
      i % 2 ? ink.sea : ink.mist,
    );
  });
  s.shade(rect(0, 400, 800, 420), ink.night, [760, 860], [300, 480], 0.9);
  s.line(stroke([392, 330], [400, 790]), ink.umber, 26);
  s.line(curve([196, 430], [390, 412], [600, 446]), ink.umber, 20);
  for (const [x, side] of [
    [196, -1],
    [600, 1],
  ] as const)
    times(4, (i) => s.line(stroke([x, 436], [x + side * (8 + i * 15), 492 - i * 16]), ink.sand, 7));
  const cloth = poly([270, 404], [520, 410], [566, 466], [494, 484], [486, 640], [300, 632], [302, 478], [226, 462]);
  s.fill(cloth, ink.vermilion);
  s.shade(cloth, ink.brick, [540, 640], [320, 430]);
  const head = round(318, 176, 152, 226, 76);
  s.fill(head, ink.night);
  s.clip(head, () => {
    times(9, (i) => s.line(stroke([300, 196 + i * 26], [490, 196 + i * 26]), ink.denim, 5));
    times(7, (i) => s.line(stroke([322 + i * 26, 170], [322 + i * 26, 410]), ink.denim, 5));
  });
  s.shade(head, ink.night, [480, 400], [350, 230]);
  s.line(stroke([312, 322], [476, 322]), ink.marigold, 15);
  s.fill("M226 214Q394 152 566 222Q394 262 226 214Z", ink.sand);
  s.fill("M316 200Q324 96 398 92Q474 98 480 204Q394 226 316 200Z", ink.sand);
  s.shade("M226 214Q394 152 566 222Q394 262 226 214Z", ink.clay, [566, 240], [320, 190]);
  s.line(curve([318, 190], [396, 212], [478, 194]), ink.vermilion, 15);
}

export function podcastBench(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(rect(0, 0, 800, 800), ink.night, [60, 0], [600, 560], 0.9);
  s.line(curve([322, 214], [350, 116], [470, 92], [540, 170], [500, 262], [426, 312], [420, 386]), ink.paper, 34);
  s.fill(ellipse(420, 456, 22), ink.paper);
  const arm = (x: number, top: number, sleeve: string, skin: string) => {
    s.line(stroke([x, 640], [x + 6, top + 70]), skin, 46);
    s.line(stroke([x - 2, 660], [x + 4, top + 190]), sleeve, 66);
    s.fill(ellipse(x + 8, top + 52, 33, 38), skin);
    for (const [dx, dy] of [
      [-20, 4],
      [-4, -12],
      [14, -10],
      [30, 6],
    ] as const)
      s.line(stroke([x + 8 + dx * 0.8, top + 46], [x + 8 + dx, top + dy]), skin, 14);
  };
  arm(170, 330, ink.marigold, ink.skin);
  arm(660, 270, ink.rose, ink.umber);
  for (const [x, hair] of [
    [246, ink.night],
    [412, ink.umber],
    [566, ink.night],
  ] as const) {
    s.fill(ellipse(x, 584, 62, 68), hair);
    s.fill(round(x - 82, 632, 164, 120, 50), ink.mist);
    s.shade(round(x - 82, 632, 164, 120, 50), ink.denim, [x + 80, 740], [x - 30, 650]);
  }
  s.line(curve([366, 560], [340, 620], [350, 680]), ink.umber, 22);
  s.fill(rect(-20, 690, 840, 46), ink.clay);
  s.shade(rect(-20, 690, 840, 46), ink.brick, [800, 740], [200, 690]);
  s.fill(rect(-20, 736, 840, 90), ink.brick);
  for (const x of [96, 690]) s.fill(rect(x, 736, 34, 90), ink.umber);
}

export function podcastPlatform(s: SvgDrawing) {
  s.background(ink.plum);
  s.shade(rect(0, 0, 800, 520), ink.vermilion, [400, 520], [400, 120], 1.2);
  s.lamp([560, 430], 62, ink.marigold, ink.rose, 260);
  s.fill(land(820, [-20, 486], [300, 470], [560, 480], [820, 462]), ink.indigo);
  s.shade(rect(0, 460, 800, 360), ink.night, [400, 820], [400, 480], 1.2);
  times(9, (i) => {
    const t = i / 9;
    const y = 484 + t * t * 340;
    s.line(stroke([566 - t * t * 120 - 12, y], [566 + t * t * 190 + 12, y]), ink.umber, 4 + t * 22, { butt: true });
  });
  s.line(stroke([558, 478], [474, 820]), ink.mist, 11);
  s.line(stroke([572, 478], [716, 820]), ink.mist, 11);
  const floor = poly([-20, 560], [470, 486], [514, 486], [340, 820], [-20, 820]);
  s.fill(floor, ink.clay);
  s.shade(floor, ink.plum, [0, 820], [460, 490]);
  s.line(stroke([502, 490], [318, 820]), ink.paper, 12);
  for (const x of [128, 356]) s.line(stroke([x, 250], [x, 690 - (x - 128) * 0.3]), ink.night, 20);
  const board = round(72, 214, 340, 190, 20);
  s.fill(board, ink.marigold);
  s.shade(board, ink.clay, [412, 404], [160, 240]);
  s.line(round(90, 232, 304, 154, 12), ink.night, 7);
  s.line(curve([132, 278], [184, 268], [240, 282], [352, 272]), ink.night, 22);
  s.line(curve([152, 330], [220, 322], [330, 334]), ink.night, 15);
  s.line(stroke([640, 480], [640, 170]), ink.night, 15);
  s.line(stroke([640, 186], [560, 186]), ink.night, 11);
  s.glow(ellipse(560, 232, 120), ink.marigold, [560, 232], 120, 1.2);
  s.fill(poly([530, 204], [590, 204], [604, 262], [516, 262]), ink.paper);
  s.fill(poly([526, 186], [594, 186], [602, 208], [518, 208]), ink.night);
}
