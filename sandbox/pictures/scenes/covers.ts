/*
 * Twelve square cover pictures, 800 units on a side, are built from plain shapes, gradients and
 * strokes. The functions take the drawing and work from the background forwards, so a later call
 * paints over an earlier one, and several pieces rely on that to hide their loose ends. Wavy,
 * tangled or receding forms are computed from an index instead of being listed point by point.
 * Scattered stars and raindrops come from a generator created inside the function with a fixed
 * number. The only thing shared at file level is one face outline, which is used twice.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { ink } from "../kit/inks";
import {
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

export function podcastRiver(svg: SvgDrawing) {
  svg.background(ink.marigold);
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
  // A sine wave under a bell curve: the swing is full at x 420, falls to about 37 percent at 210
  // and 630, and is under 2 percent at x 0, so the river enters and leaves almost flat. The 33
  // points run from -60 to 868, past both edges.
  const wave = (y: number, size: number) =>
    curve(
      ...Array.from({ length: 33 }, (_, i): Point => {
        const x = -60 + i * 29;
        const voice = Math.exp(-(((x - 420) / 210) ** 2));
        return [x, y + Math.sin(x / 36) * voice * size];
      }),
    );
  // The loop has to count down, because the strokes share a centre line and narrow from 840 to 84;
  // counting up would bury the thin ones. The swing grows from 100 to 145 on the way in, so the
  // outer bands are calmer.
  for (let i = 10; i >= 1; i--) {
    svg.line(wave(400, 150 - i * 5), colours[i] as string, i * 84);
    // A faint edge between bands. At i = 5 this stroke is 342 wide and the next band covers 336,
    // leaving about 3 units on either side.
    svg.line(wave(400, 150 - i * 5), ink.plum, i * 84 - 78, { opacity: 0.12 });
  }
  svg.line(wave(400, 150), ink.paper, 78);
  svg.line(wave(400, 150), ink.indigo, 56);
  svg.line(wave(392, 150), ink.sea, 7);
  svg.shade(rect(0, 0, 800, 800), ink.brick, [800, 820], [420, 480], 0.8);
  svg.fill("M84 392L172 392Q158 420 128 420Q98 420 84 392Z", ink.vermilion);
  svg.fill(polygon([126, 386], [126, 316], [166, 386]), ink.paper);
}

export function podcastLamp(svg: SvgDrawing) {
  svg.background(ink.night);
  const rings = [ink.plum, ink.brick, ink.vermilion, ink.clay, ink.marigold, ink.sand];
  // Radii shrink from 560 to 120 in steps of 88, so the largest disc must come first. The shading
  // weakens from 0.85 to 0.35, which leaves the rings nearest the flame brightest.
  rings.forEach((colour, i) => {
    const radius = 560 - i * 88;
    svg.fill(ellipse(400, 400, radius), colour);
    svg.shade(ellipse(400, 400, radius), ink.night, [400, 400 + radius], [400, 400 - radius * 0.2], 0.85 - i * 0.1);
  });
  svg.fill(
    "M400 190C470 300 492 360 476 430C464 490 436 510 400 510C364 510 336 490 324 430C308 360 340 320 400 190Z",
    ink.vermilion,
  );
  svg.fill(
    "M404 300C440 370 450 400 442 446C436 486 420 500 400 500C380 500 364 486 358 446C352 400 384 370 404 300Z",
    ink.paper,
  );
  svg.fill("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.teal);
  svg.shade("M150 520Q400 470 650 520Q620 700 400 704Q180 700 150 520Z", ink.night, [640, 720], [340, 540]);
  // This dark oval reaches up to y 486 and so covers the rounded bottoms of both flames, at 510
  // and 500. The wick is drawn after it to stay visible.
  svg.fill(ellipse(400, 516, 246, 30), ink.night);
  svg.fill(rect(390, 480, 20, 42), ink.plum);
}

export function podcastFinger(svg: SvgDrawing) {
  svg.background(ink.vermilion);
  svg.shade(rect(0, 0, 800, 800), ink.brick, [800, 800], [260, 260]);
  const print = "M400 70C560 70 640 210 640 400C640 600 550 730 400 730C250 730 160 600 160 400C160 210 240 70 400 70Z";
  svg.fill(print, ink.paper);
  svg.shade(print, ink.rose, [640, 720], [360, 320]);
  // The largest ring has half axes of 282 and 380, more than the print's 240 and 330, so clipping
  // is what stops the outer ridges at the edge of the finger.
  svg.clip(print, () =>
    repeat(11, (i) => {
      const [w, h] = [12 + i * 27, 20 + i * 36];
      // One ring in three is unbroken, since its dash is undefined. The others get a long dash and
      // a short gap, such as 230 and 26 for i = 1. The dash grows with the ring, so the breaks do
      // not line up.
      const gap = { 0: undefined, 1: `${170 + i * 60} 26`, 2: `${110 + i * 90} 24` }[i % 3];
      // The tilt falls from 14 at the centre to 0 at the outermost ring, giving the ridges a
      // slight twist.
      svg.place({ x: 398, y: 396, rotation: 14 - i * 1.4 }, () =>
        svg.line(ellipse(0, 0, w, h), ink.indigo, 14, { dash: gap }),
      );
    }),
  );
}

/**
 * One head in profile, looking right, in its own coordinates. It runs down to y 830 so that the
 * shoulders leave the picture instead of ending inside it.
 */
const profile =
  "M-60 330C-60 150 60 80 170 86C240 92 276 140 282 196Q286 222 274 242Q296 292 342 322Q350 342 322 346L296 350Q324 362 318 378L294 386Q318 396 310 412Q290 422 288 430Q308 456 290 486Q262 514 206 502Q180 540 196 610C230 690 320 700 350 830L-160 830L-120 560Z";

export function podcastFaces(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 800, 800), ink.paper, [400, 620], [400, 60]);
  // The origins 16 and 784 add up to 800, so the flipped copy mirrors the first about the middle
  // and the two faces look at each other. Change one and the other must follow.
  for (const [x, flip, colour, dark] of [
    [16, false, ink.vermilion, ink.brick],
    [784, true, ink.teal, ink.night],
  ] as const) {
    svg.place({ x, flip }, () => {
      svg.fill(profile, colour);
      svg.shade(profile, dark, [-60, 700], [260, 260]);
      svg.line("M206 246Q232 266 258 254", ink.paper, 8);
      svg.line("M66 300C40 250 110 220 118 270C122 310 90 320 88 350", ink.paper, 8);
    });
  }
}

export function podcastThread(svg: SvgDrawing) {
  svg.background(ink.mist);
  svg.shade(rect(0, 0, 800, 800), ink.sea, [0, 860], [560, 200]);
  // The tangle is a path circling (330, 370) about seven times, 0.74 radians per point. The
  // absolute sine keeps the radius between 70 and 235, so the loops never cross the exact centre
  // and leave a small hollow there. The extra sine term shifts the loops sideways so they do not
  // look regular.
  const knot = Array.from({ length: 64 }, (_, i): Point => {
    const a = i * 0.74;
    const d = 70 + 165 * Math.abs(Math.sin(i * 0.31 + 0.4));
    return [330 + Math.cos(a) * d + 26 * Math.sin(i * 0.9), 370 + Math.sin(a) * d * 0.92];
  });
  // The five added points lead the thread out of the tangle and on to x 860, beyond the right
  // edge, so no loose end shows.
  const thread = curve(...knot, [360, 600], [520, 560], [600, 402], [700, 400], [860, 400]);
  svg.place({ x: 10, y: 16 }, () => svg.line(thread, ink.teal, 19, { opacity: 0.55 }));
  svg.line(thread, ink.vermilion, 19);
  // Twenty of the knot's points are drawn again in a darker colour on top, which makes that
  // stretch seem to pass over the rest.
  svg.line(curve(...knot.slice(14, 34)), ink.brick, 19);
}

export function podcastMoon(svg: SvgDrawing) {
  // The generator is used in sequence, three values per star in the order x, y, radius. An extra
  // call or a new order would move the stars that follow.
  const random = createRandom(8);
  svg.background(ink.indigo);
  svg.shade(rect(0, 0, 800, 800), ink.night, [400, -60], [400, 640]);
  repeat(26, () => svg.fill(ellipse(random.between(20, 780), random.between(20, 300), random.between(2, 5)), ink.sand));
  // The aerial starts at y 260, inside the radio, whose top is at 250; drawing the box afterwards
  // hides its foot.
  svg.line(polyline([560, 260], [690, 60]), ink.marigold, 9);
  svg.fill(ellipse(690, 60, 14), ink.marigold);
  const box = roundedRect(90, 250, 620, 400, 54);
  svg.fill(box, ink.vermilion);
  svg.shade(box, ink.plum, [720, 680], [300, 330]);
  for (const x of [170, 590]) svg.fill(rect(x, 648, 50, 26), ink.night);
  svg.fill(rect(-20, 672, 840, 150), ink.teal);
  svg.shade(rect(-20, 672, 840, 150), ink.night, [800, 800], [240, 680]);
  repeat(9, (i) => svg.line(polyline([140, 322 + i * 32], [316, 322 + i * 32]), ink.plum, 12));
  svg.glow(ellipse(520, 446, 190), ink.marigold, [520, 446], 190, 1);
  svg.fill(ellipse(520, 446, 142), ink.paper);
  svg.shade(ellipse(520, 446, 142), ink.denim, [650, 560], [500, 430], 0.8);
  // No clipping is needed for these craters: the one reaching farthest ends about 96 from the
  // dial's centre, well inside its radius of 142. Keep that in mind when adding larger ones.
  for (const [x, y, size] of [
    [470, 400, 26],
    [560, 480, 34],
    [500, 520, 15],
    [570, 380, 13],
  ] as const)
    svg.fill(ellipse(x, y, size), ink.mist);
  svg.line(polyline([520, 446], [598, 356]), ink.vermilion, 9);
  svg.fill(ellipse(520, 446, 14), ink.vermilion);
}

export function podcastScales(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 800, 800), ink.night, [800, 800], [240, 240]);
  // Everything in this block is placed relative to the middle of the page and turns with it, so
  // the scales stay aligned with the ruled lines.
  svg.place({ x: 400, y: 420, rotation: -5 }, () => {
    // The shadow is the page rectangle moved by 18 in both directions and has to be resized with
    // it.
    svg.fill(roundedRect(-262, -318, 540, 690, 18), ink.night, { opacity: 0.4 });
    const page = roundedRect(-280, -336, 540, 690, 18);
    svg.fill(page, ink.paper);
    svg.shade(page, ink.sand, [260, 354], [-40, -60]);
    repeat(13, (i) => svg.line(polyline([-250, -210 + i * 42], [230, -210 + i * 42]), ink.sea, 3, { opacity: 0.6 }));
    svg.line(polyline([-190, -300], [-190, 350]), ink.rose, 4);
    repeat(11, (i) => {
      svg.fill(ellipse(-250 + i * 48, -300, 9), ink.night);
      svg.line(curve([-250 + i * 48, -300], [-262 + i * 48, -352], [-244 + i * 48, -372]), ink.denim, 8);
    });
    const post = curve([14, -170], [18, -20], [12, 130], [16, 252]);
    svg.line(post, ink.indigo, 22);
    svg.line(curve([-90, 262], [10, 250], [118, 260]), ink.indigo, 24);
    svg.fill(ellipse(14, -184, 22), ink.vermilion);
    svg.line(curve([-170, -78], [14, -136], [196, -190]), ink.indigo, 20);
    // These two points are also the ends of the beam drawn just above, so the pans hang from it
    // only while both places agree. The loaded side has the larger y and therefore sits lower.
    for (const [x, y, heavy] of [
      [-170, -78, true],
      [196, -190, false],
    ] as const) {
      svg.line(polyline([x - 66, y + 176], [x, y], [x + 66, y + 176]), ink.indigo, 7);
      // The rim is 168 wide, from x - 84 to x + 84, and the bowl drops 62 below it. For the heavy
      // pan at y -78 the rim lies at 98 and the bottom at 160. The strings meet the rim 66 from
      // the middle, inside its ends.
      const pan = `M${x - 84} ${y + 176}h168Q${x + 60} ${y + 238} ${x} ${y + 238}Q${x - 60} ${y + 238} ${x - 84} ${y + 176}Z`;
      svg.fill(pan, heavy ? ink.vermilion : ink.marigold);
      svg.shade(pan, heavy ? ink.brick : ink.clay, [x + 80, y + 240], [x - 30, y + 180]);
      // The weight's lower edge is at y + 150 + 26, exactly the rim's y + 176, so it rests on the
      // pan.
      if (heavy) svg.fill(ellipse(x, y + 150, 34, 26), ink.plum);
    }
  });
  svg.place({ x: 664, y: 600, rotation: 38 }, () => {
    svg.fill(rect(-22, -270, 44, 330), ink.marigold);
    svg.shade(rect(-22, -270, 44, 330), ink.clay, [24, 0], [-16, 0]);
    svg.fill(rect(-22, -300, 44, 34), ink.rose);
    svg.fill(polygon([-22, 60], [22, 60], [0, 124]), ink.sand);
    // The cone narrows from 22 to 0 over 64 units, so at y 100 it is about 8 wide on either side
    // of the middle. That is where the lead starts, which keeps the two slopes in line.
    svg.fill(polygon([-8, 100], [8, 100], [0, 124]), ink.night);
  });
}

export function podcastReel(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 800, 800), ink.vermilion, [400, -40], [400, 620], 1.3);
  const strip = "M470 520C560 600 600 660 590 860L90 860C160 700 240 610 330 520Z";
  svg.fill(strip, ink.night);
  repeat(7, (i) => {
    // Frames move apart as they come closer: the first tops are 562, 585, 618 and 661, while
    // height grows by 6 per frame. The last begins at 850, below the picture, so the strip appears
    // to carry on.
    const y = 562 + i * i * 5 + i * 18;
    const [half, height] = [56 + i * 24, 12 + i * 6];
    const x = 402 - i * 12;
    svg.fill(
      polygon([x - half, y], [x + half, y], [x + half * 1.08, y + height], [x - half * 1.08, y + height]),
      ink.marigold,
    );
    for (const side of [-1, 1])
      svg.fill(rect(x + side * half * 1.42 - 5 - i, y + 2, 10 + i * 2, height * 0.7), ink.paper);
  });
  svg.glow(ellipse(400, 330, 380), ink.marigold, [400, 330], 380, 1.4);
  svg.fill(ellipse(412, 344, 262), ink.plum, { opacity: 0.5 });
  svg.fill(ellipse(400, 330, 262), ink.indigo);
  svg.shade(ellipse(400, 330, 262), ink.night, [560, 560], [280, 220]);
  svg.line(ellipse(400, 330, 250), ink.sea, 8);
  repeat(5, (i) => {
    // Taking off a quarter turn puts the first opening at the top, at (400, 184), with the others
    // 72 degrees apart. At radius 66 they end 212 from the centre, inside the rim at 250, and stay
    // clear of one another and of the hub.
    const angle = (i / 5) * Math.PI * 2 - Math.PI / 2;
    const [x, y] = [400 + Math.cos(angle) * 146, 330 + Math.sin(angle) * 146];
    svg.fill(ellipse(x, y, 66), ink.marigold);
    svg.shade(ellipse(x, y, 66), ink.vermilion, [x + 50, y + 60], [x - 20, y - 30]);
  });
  svg.fill(ellipse(400, 330, 40), ink.paper);
  svg.fill(ellipse(400, 330, 14), ink.night);
}

export function podcastLedger(svg: SvgDrawing) {
  svg.background(ink.denim);
  svg.shade(rect(0, 0, 800, 800), ink.indigo, [400, -60], [400, 700], 1.4);
  const random = createRandom(21);
  // A drop takes four values in turn, position and length first and then opacity, so the order of
  // these calls fixes the pattern of the rain. The start range goes 40 past the left edge and 60
  // past the right because drops slant: a length of 100 shifts the lower end 28 to the left.
  repeat(46, () => {
    const [x, y, long] = [random.between(-40, 860), random.between(-40, 800), random.between(40, 110)];
    svg.line(polyline([x, y], [x - long * 0.28, y + long]), ink.mist, 6, { opacity: random.between(0.5, 1) });
  });
  svg.fill(areaBelowCurve(820, [-20, 690], [200, 672], [420, 694], [640, 676], [820, 692]), ink.teal);
  svg.shade(rect(0, 660, 800, 160), ink.night, [400, 820], [400, 660]);
  // The roof is defined here but painted after the page. Its underside at (400, 292) lies below
  // the page's peak at 284, so the overlap hides the joint.
  const roof = polygon([400, 196], [742, 420], [700, 486], [400, 292], [100, 486], [58, 420]);
  svg.fill(polygon([400, 284], [668, 460], [668, 692], [132, 692], [132, 460]), ink.paper);
  svg.shade(
    polygon([400, 284], [668, 460], [668, 692], [132, 692], [132, 460]),
    ink.marigold,
    [400, 700],
    [400, 330],
    0.8,
  );
  repeat(5, (i) => svg.line(polyline([166, 496 + i * 42], [634, 496 + i * 42]), ink.clay, 4, { opacity: 0.6 }));
  // The entries start 12 above the ruled lines, both stepping by 42, so the two spacings must
  // change together. The end at 316 + i * 12 makes the rows differ in length.
  repeat(4, (i) => {
    svg.line(
      curve([190, 484 + i * 42], [230, 474 + i * 42], [270, 486 + i * 42], [316 + i * 12, 478 + i * 42]),
      ink.indigo,
      9,
    );
    svg.line(curve([540, 484 + i * 42], [566, 474 + i * 42], [600, 484 + i * 42]), ink.indigo, 9);
  });
  svg.line(polyline([500, 470], [500, 690]), ink.vermilion, 5);
  svg.fill(roof, ink.vermilion);
  svg.shade(roof, ink.brick, [740, 480], [240, 280]);
  svg.line(polyline([86, 436], [400, 230], [714, 436]), ink.marigold, 7, { dash: "20 16", hasFlatEnds: true });
  svg.line(curve([400, 214], [356, 150], [420, 110], [470, 148], [420, 206]), ink.marigold, 11);
}

export function podcastField(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 800, 500), ink.vermilion, [400, -80], [400, 460]);
  svg.fill(ellipse(610, 250, 104), ink.paper);
  svg.fill(areaBelowCurve(820, [-20, 430], [220, 404], [480, 424], [820, 396]), ink.teal);
  // Fifteen furrows fan out from the horizon. At the top they are 24 apart and 11 wide, at the
  // bottom 215 apart and 110 wide, which gives the depth. Number 7 runs almost straight down, from
  // x 400 to 405, while number 0 goes from 232 to -1100.
  repeat(15, (i) => {
    const x = -1100 + i * 215;
    svg.fill(
      polygon([400 + (i - 7) * 24, 414], [400 + (i - 7) * 24 + 11, 414], [x + 110, 820], [x, 820]),
      i % 2 ? ink.sea : ink.mist,
    );
  });
  svg.shade(rect(0, 400, 800, 420), ink.night, [760, 860], [300, 480], 0.9);
  svg.line(polyline([392, 330], [400, 790]), ink.umber, 26);
  svg.line(curve([196, 430], [390, 412], [600, 446]), ink.umber, 20);
  for (const [x, side] of [
    [196, -1],
    [600, 1],
  ] as const)
    repeat(4, (i) => svg.line(polyline([x, 436], [x + side * (8 + i * 15), 492 - i * 16]), ink.sand, 7));
  const cloth = polygon([270, 404], [520, 410], [566, 466], [494, 484], [486, 640], [300, 632], [302, 478], [226, 462]);
  svg.fill(cloth, ink.vermilion);
  svg.shade(cloth, ink.brick, [540, 640], [320, 430]);
  const head = roundedRect(318, 176, 152, 226, 76);
  svg.fill(head, ink.night);
  // The mesh lines are deliberately longer than the head, from 300 to 490 across a shape spanning
  // 318 to 470, and the clip cuts them to its rounded outline. The marigold band further down is
  // outside the clip and sticks out by 6 on both sides.
  svg.clip(head, () => {
    repeat(9, (i) => svg.line(polyline([300, 196 + i * 26], [490, 196 + i * 26]), ink.denim, 5));
    repeat(7, (i) => svg.line(polyline([322 + i * 26, 170], [322 + i * 26, 410]), ink.denim, 5));
  });
  svg.shade(head, ink.night, [480, 400], [350, 230]);
  svg.line(polyline([312, 322], [476, 322]), ink.marigold, 15);
  svg.fill("M226 214Q394 152 566 222Q394 262 226 214Z", ink.sand);
  svg.fill("M316 200Q324 96 398 92Q474 98 480 204Q394 226 316 200Z", ink.sand);
  svg.shade("M226 214Q394 152 566 222Q394 262 226 214Z", ink.clay, [566, 240], [320, 190]);
  svg.line(curve([318, 190], [396, 212], [478, 194]), ink.vermilion, 15);
}

export function podcastBench(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 800, 800), ink.night, [60, 0], [600, 560], 0.9);
  svg.line(curve([322, 214], [350, 116], [470, 92], [540, 170], [500, 262], [426, 312], [420, 386]), ink.paper, 34);
  svg.fill(ellipse(420, 456, 22), ink.paper);
  // Draws a raised arm from the bottom up, given its position, the height of the hand and two
  // colours. The sleeve goes over the forearm, then palm and fingers follow. Finger roots use 0.8
  // of the sideways offset and tips the full offset, so the hand spreads: with x 170 and top 330
  // the first finger runs from (162, 376) to (158, 334).
  const arm = (x: number, top: number, sleeve: string, skin: string) => {
    svg.line(polyline([x, 640], [x + 6, top + 70]), skin, 46);
    svg.line(polyline([x - 2, 660], [x + 4, top + 190]), sleeve, 66);
    svg.fill(ellipse(x + 8, top + 52, 33, 38), skin);
    for (const [dx, dy] of [
      [-20, 4],
      [-4, -12],
      [14, -10],
      [30, 6],
    ] as const)
      svg.line(polyline([x + 8 + dx * 0.8, top + 46], [x + 8 + dx, top + dy]), skin, 14);
  };
  arm(170, 330, ink.marigold, ink.skin);
  arm(660, 270, ink.rose, ink.umber);
  for (const [x, hair] of [
    [246, ink.night],
    [412, ink.umber],
    [566, ink.night],
  ] as const) {
    svg.fill(ellipse(x, 584, 62, 68), hair);
    svg.fill(roundedRect(x - 82, 632, 164, 120, 50), ink.mist);
    svg.shade(roundedRect(x - 82, 632, 164, 120, 50), ink.denim, [x + 80, 740], [x - 30, 650]);
  }
  // The plait starts inside the middle head and has the same umber, so it joins that hair without
  // a seam; recolour both together.
  svg.line(curve([366, 560], [340, 620], [350, 680]), ink.umber, 22);
  // The bench comes after the sitters and covers their backs from y 690 down, since the bodies run
  // on to 752.
  svg.fill(rect(-20, 690, 840, 46), ink.clay);
  svg.shade(rect(-20, 690, 840, 46), ink.brick, [800, 740], [200, 690]);
  svg.fill(rect(-20, 736, 840, 90), ink.brick);
  for (const x of [96, 690]) svg.fill(rect(x, 736, 34, 90), ink.umber);
}

export function podcastPlatform(svg: SvgDrawing) {
  svg.background(ink.plum);
  svg.shade(rect(0, 0, 800, 520), ink.vermilion, [400, 520], [400, 120], 1.2);
  svg.lamp([560, 430], 62, ink.marigold, ink.rose, 260);
  svg.fill(areaBelowCurve(820, [-20, 486], [300, 470], [560, 480], [820, 462]), ink.indigo);
  svg.shade(rect(0, 460, 800, 360), ink.night, [400, 820], [400, 480], 1.2);
  repeat(9, (i) => {
    const t = i / 9;
    // Squaring t crowds the sleepers together near the horizon and spreads them towards the
    // viewer: y goes from 484 to about 753 for i = 8. Their ends widen with the same square, which
    // keeps them reaching past the rails drawn afterwards.
    const y = 484 + t * t * 340;
    svg.line(polyline([566 - t * t * 120 - 12, y], [566 + t * t * 190 + 12, y]), ink.umber, 4 + t * 22, {
      hasFlatEnds: true,
    });
  });
  svg.line(polyline([558, 478], [474, 820]), ink.mist, 11);
  svg.line(polyline([572, 478], [716, 820]), ink.mist, 11);
  const floor = polygon([-20, 560], [470, 486], [514, 486], [340, 820], [-20, 820]);
  svg.fill(floor, ink.clay);
  svg.shade(floor, ink.plum, [0, 820], [460, 490]);
  svg.line(polyline([502, 490], [318, 820]), ink.paper, 12);
  // The posts stand on a platform that recedes to the right, so the farther one ends higher: y 690
  // at x 128, but about 622 at x 356. The board is painted later and hides their upper parts.
  for (const x of [128, 356]) svg.line(polyline([x, 250], [x, 690 - (x - 128) * 0.3]), ink.night, 20);
  const board = roundedRect(72, 214, 340, 190, 20);
  svg.fill(board, ink.marigold);
  svg.shade(board, ink.clay, [412, 404], [160, 240]);
  svg.line(roundedRect(90, 232, 304, 154, 12), ink.night, 7);
  svg.line(curve([132, 278], [184, 268], [240, 282], [352, 272]), ink.night, 22);
  svg.line(curve([152, 330], [220, 322], [330, 334]), ink.night, 15);
  svg.line(polyline([640, 480], [640, 170]), ink.night, 15);
  svg.line(polyline([640, 186], [560, 186]), ink.night, 11);
  svg.glow(ellipse(560, 232, 120), ink.marigold, [560, 232], 120, 1.2);
  svg.fill(polygon([530, 204], [590, 204], [604, 262], [516, 262]), ink.paper);
  // The cap overlaps the glass by 4, from y 204 to 208, and is drawn last to close the joint.
  svg.fill(polygon([526, 186], [594, 186], [602, 208], [518, 208]), ink.night);
}
