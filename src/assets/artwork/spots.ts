import type { SvgDrawing } from "../../../sandbox/pictures/kit/SvgDrawing";
import { ink } from "../../../sandbox/pictures/kit/inks";
import {
  blob,
  curve,
  ellipse,
  polygon,
  rect,
  roundedRect,
  polyline,
  repeat,
  type Point,
} from "../../../sandbox/pictures/kit/path";

export const SPOT_SIZE = 600;
const disc = ellipse(300, 300, 236);

/** Fills a round background, which looks good on light and dark pages. */
function drawSky(svg: SvgDrawing, colour: string, corner: string) {
  svg.fill(disc, colour);
  svg.shade(disc, corner, [470, 560], [230, 210]);
}

/** For the empty queue: a kestrel waits on a wire. */
function queueState(svg: SvgDrawing) {
  drawSky(svg, ink.teal, ink.night);
  svg.lamp([214, 216], 78, ink.marigold, ink.sand, 170, 0.5);
  svg.clip(disc, () => {
    svg.fill(blob([40, 452], [180, 420], [330, 462], [470, 430], [580, 470], [560, 620], [40, 620]), ink.indigo);
    svg.fill(blob([40, 520], [230, 478], [400, 516], [580, 486], [560, 640], [40, 640]), ink.night);
  });
  svg.line(polyline([452, 168], [452, 560]), ink.brick, 17, { hasFlatEnds: true });
  svg.line(polyline([398, 214], [506, 214]), ink.brick, 13);
  for (const x of [410, 494]) svg.fill(roundedRect(x - 8, 188, 16, 24, 6), ink.paper);
  svg.line(curve([22, 330], [230, 356], [410, 204]), ink.rose, 5);
  svg.line(curve([494, 204], [540, 244], [582, 258]), ink.rose, 5);
  svg.place({ x: 246, y: 340 }, () => {
    svg.fill(polygon([18, -46], [78, 62], [58, 74], [2, -12]), ink.brick);
    const body = blob([-40, -128], [-62, -104], [-58, -60], [-36, -14], [6, 0], [32, -28], [28, -78], [0, -122]);
    svg.fill(body, ink.sand);
    svg.clip(body, () =>
      repeat(9, (i) => svg.fill(ellipse(-42 + (i % 3) * 17, -66 + Math.floor(i / 3) * 18, 3.6, 5.4), ink.umber)),
    );
    const wing = blob([-8, -108], [-20, -64], [2, -14], [54, 36], [48, -22], [34, -78], [14, -108]);
    svg.fill(wing, ink.vermilion);
    svg.shade(wing, ink.brick, [60, 40], [0, -80], 1.3);
    svg.fill(blob([-44, -164], [-64, -142], [-52, -112], [-20, -104], [8, -116], [10, -146], [-12, -166]), ink.denim);
    svg.fill(polygon([-60, -146], [-78, -130], [-58, -126]), ink.marigold);
    svg.fill(ellipse(-40, -140, 7.5), ink.night);
    svg.fill(ellipse(-42, -142.5, 2.4), ink.paper);
    svg.line(polyline([-44, -130], [-42, -116]), ink.night, 5);
    svg.line(polyline([-14, -4], [-14, 8]), ink.marigold, 7);
    svg.line(polyline([4, -4], [4, 5]), ink.marigold, 7);
  });
}

/** For guests: slippers in front of an open door. */
function loggedOut(svg: SvgDrawing) {
  drawSky(svg, ink.indigo, ink.night);
  svg.clip(disc, () => {
    svg.fill(rect(0, 452, 600, 160), ink.plum);
    svg.fill(polygon([232, 452], [384, 452], [500, 600], [150, 600]), ink.clay);
    svg.shade(polygon([232, 452], [384, 452], [500, 600], [150, 600]), ink.marigold, [310, 440], [320, 580], 1.5);
  });
  svg.fill(rect(214, 142, 188, 312), ink.brick);
  svg.fill(rect(232, 160, 152, 294), ink.marigold);
  svg.glow(rect(232, 160, 152, 294), ink.paper, [300, 300], 170, 1.1);
  const door = polygon([232, 160], [138, 130], [138, 490], [232, 454]);
  svg.fill(door, ink.vermilion);
  svg.shade(door, ink.brick, [120, 480], [240, 200]);
  for (const [top, bottom] of [
    [178, 276],
    [312, 430],
  ] as const)
    svg.line(polygon([214, top + 8], [158, top - 6], [158, bottom + 14], [214, bottom]), ink.brick, 6);
  svg.fill(ellipse(152, 306, 8), ink.marigold);
  // A garland of leaves and flowers over the frame.
  svg.line(curve([206, 146], [308, 182], [410, 146]), ink.teal, 5);
  repeat(9, (i) => {
    const [x, y]: Point = [212 + i * 24, 150 + 30 * (1 - ((i - 4) / 4) ** 2)];
    if (i % 2) svg.fill(polygon([x - 9, y], [x + 9, y], [x, y + 30]), ink.sea);
    else svg.fill(ellipse(x, y + 5, 11), i % 4 ? ink.vermilion : ink.paper);
  });
  for (const [x, rotation] of [
    [292, -7],
    [336, 6],
  ] as const)
    svg.place({ x, y: 530, rotation }, () => {
      svg.fill(blob([-15, -26], [-17, 0], [-13, 30], [0, 38], [13, 30], [15, 0], [13, -26], [0, -36]), ink.brick);
      svg.line("M-14 8Q-6 -14 0 -20Q6 -14 14 8", ink.rose, 7);
    });
}

/** For the offline screen: a kite has torn a telephone line. */
function offline(svg: SvgDrawing) {
  drawSky(svg, ink.plum, ink.night);
  svg.lamp([400, 188], 54, ink.paper, ink.rose, 130, 0.5);
  svg.clip(disc, () => {
    repeat(6, (i) => svg.fill(rect(60 + i * 84, 440 + ((i * 37) % 60), 80, 200), i % 2 ? ink.night : ink.indigo));
    repeat(7, (i) => svg.fill(rect(84 + i * 66, 488 + ((i * 29) % 44), 14, 18), i % 3 ? ink.marigold : ink.rose));
  });
  svg.line(polyline([128, 150], [128, 560]), ink.brick, 17, { hasFlatEnds: true });
  svg.line(polyline([76, 196], [180, 196]), ink.brick, 13);
  for (const x of [88, 168]) svg.fill(roundedRect(x - 8, 170, 16, 24, 6), ink.paper);
  svg.line(curve([168, 186], [276, 262], [340, 250]), ink.sea, 5);
  svg.line(curve([340, 250], [364, 268], [352, 306], [378, 336]), ink.sea, 5);
  svg.line(curve([586, 214], [520, 268], [494, 330], [506, 372]), ink.sea, 5);
  svg.line(polyline([18, 214], [88, 186]), ink.sea, 5);
  svg.place({ x: 300, y: 336, rotation: 16 }, () => {
    const kite = polygon([0, -104], [80, -10], [0, 92], [-80, -10]);
    svg.fill(kite, ink.vermilion);
    svg.fill(polygon([0, -104], [80, -10], [0, -10]), ink.marigold);
    svg.fill(polygon([0, 92], [-80, -10], [0, -10]), ink.paper);
    svg.shade(kite, ink.brick, [70, 90], [-20, -30]);
    svg.line(polyline([0, -104], [0, 92]), ink.night, 5);
    svg.line(curve([-80, -10], [0, -30], [80, -10]), ink.night, 5);
    svg.line(curve([0, 92], [-22, 132], [14, 160], [-8, 204]), ink.marigold, 8);
    for (const [x, y] of [
      [-15, 124],
      [6, 154],
      [-2, 188],
    ] as const)
      svg.fill(polygon([x - 18, y - 9], [x, y], [x - 18, y + 9], [x + 18, y + 9], [x, y], [x + 18, y - 9]), ink.sea);
  });
}

/** For an empty search: a magnifying glass shows a blank part of a newspaper. */
function nothingFound(svg: SvgDrawing) {
  drawSky(svg, ink.sea, ink.teal);
  svg.place({ x: 270, y: 304, rotation: -9 }, () => {
    svg.fill(rect(-138, -166, 276, 352), ink.night, { opacity: 0.3 });
    const page = rect(-150, -180, 276, 352);
    svg.fill(page, ink.paper);
    svg.shade(page, ink.sand, [130, 190], [-60, -40]);
    svg.fill(rect(-126, -156, 228, 26), ink.vermilion);
    repeat(3, (i) => svg.line(polyline([-124, -106 + i * 22], [i === 2 ? 20 : 100, -106 + i * 22]), ink.denim, 7));
    svg.fill(rect(-126, -30, 100, 84), ink.marigold);
    repeat(4, (i) => svg.line(polyline([-4, -22 + i * 22], [100, -22 + i * 22]), ink.denim, 7));
    repeat(3, (i) => svg.line(polyline([-124, 82 + i * 22], [i === 2 ? -20 : 100, 82 + i * 22]), ink.denim, 7));
  });
  svg.line(polyline([432, 424], [530, 530]), ink.night, 44);
  svg.line(polyline([452, 446], [530, 530]), ink.vermilion, 34);
  svg.fill(ellipse(360, 346, 112), ink.paper);
  svg.shade(ellipse(360, 346, 112), ink.mist, [450, 440], [300, 280], 1.2);
  svg.line(ellipse(360, 346, 112), ink.night, 20);
  svg.line("M292 318Q306 276 348 268", ink.paper, 12);
}

/** For notifications: a ringing temple bell. */
function notified(svg: SvgDrawing) {
  drawSky(svg, ink.marigold, ink.vermilion);
  svg.line(curve([300, 64], [312, 120], [306, 176]), ink.brick, 14);
  for (const [side, reach] of [
    [-1, 176],
    [-1, 216],
    [1, 176],
    [1, 216],
  ] as const)
    svg.line(
      curve([300 + side * (reach - 14), 236], [300 + side * reach, 312], [300 + side * (reach - 20), 386]),
      ink.paper,
      13,
    );
  svg.place({ x: 304, y: 176, rotation: 11 }, () => {
    svg.fill(ellipse(-2, 250, 34), ink.night);
    const bell = "M0 0C70 4 96 62 98 128C100 178 118 204 142 228L-142 228C-118 204 -100 178 -98 128C-96 62 -70 4 0 0Z";
    svg.fill(bell, ink.teal);
    svg.shade(bell, ink.night, [130, 240], [-40, 40], 1.2);
    svg.line(curve([-92, 150], [0, 164], [94, 150]), ink.marigold, 11);
    svg.line(curve([-60, 60], [-70, 92], [-74, 122]), ink.sea, 14);
    svg.fill(roundedRect(-150, 216, 300, 26, 13), ink.marigold);
    svg.fill(ellipse(0, 0, 18), ink.marigold);
  });
}

/** For gifts and invitations: a tin can telephone. */
function shareWithFriend(svg: SvgDrawing) {
  drawSky(svg, ink.sea, ink.indigo);
  svg.line(curve([208, 236], [300, 350], [330, 262], [404, 372]), ink.paper, 8);
  for (const [x, y, rotation, colour, dark] of [
    [156, 212, 24, ink.vermilion, ink.brick],
    [452, 396, 204, ink.marigold, ink.clay],
  ] as const)
    svg.place({ x, y, rotation }, () => {
      const tin = "M-66 -72L58 -58Q72 0 58 58L-66 72Q-92 0 -66 -72Z";
      svg.fill(tin, colour);
      svg.shade(tin, dark, [60, 90], [-30, -50], 1.2);
      svg.fill(ellipse(-68, 0, 24, 72), ink.night);
      svg.line(ellipse(-68, 0, 24, 72), ink.paper, 9);
      for (const rib of [-18, 20]) svg.line(curve([rib, -66], [rib + 15, 0], [rib, 66]), dark, 6);
      svg.fill(ellipse(62, 0, 9), ink.night);
    });
}

/** Replaces a missing podcast cover: a microphone in front of sound waves. */
function podcastCover(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.shade(rect(0, 0, SPOT_SIZE, SPOT_SIZE), ink.night, [SPOT_SIZE, SPOT_SIZE], [150, 150]);
  [ink.denim, ink.sea, ink.marigold].forEach((colour, i) => {
    const radius = 252 - i * 62;
    svg.line(ellipse(300, 250, radius), colour, 22, { dash: i % 2 ? "70 26" : "130 30" });
  });
  svg.line("M196 262Q196 376 300 376Q404 376 404 262", ink.paper, 22);
  svg.line(polyline([300, 376], [300, 470]), ink.paper, 22);
  svg.line(polyline([228, 474], [372, 474]), ink.paper, 24);
  const head = roundedRect(236, 130, 128, 204, 64);
  svg.fill(head, ink.vermilion);
  svg.shade(head, ink.brick, [370, 340], [250, 170]);
  repeat(3, (i) => svg.line(polyline([262, 192 + i * 34], [318, 192 + i * 34]), ink.paper, 10));
}

/** For stories without comments: two glasses of tea. */
function noComments(svg: SvgDrawing) {
  drawSky(svg, ink.marigold, ink.clay);
  svg.lamp([300, 150], 46, ink.paper, ink.vermilion, 150, 0.5);
  svg.clip(disc, () => {
    svg.fill(rect(0, 424, 600, 200), ink.teal);
    svg.shade(rect(0, 424, 600, 200), ink.night, [300, 600], [300, 400], 1.2);
    svg.line(polyline([40, 424], [560, 424]), ink.sea, 8);
  });
  for (const [x, y, rotation] of [
    [214, 396, -2],
    [386, 396, 2],
  ] as const) {
    svg.fill(ellipse(x, 470, 74, 13), ink.night, { opacity: 0.35 });
    svg.place({ x, y, rotation }, () => {
      const glass = polygon([-56, -96], [56, -96], [40, 76], [-40, 76]);
      const tea = polygon([-51, -46], [51, -46], [39, 70], [-39, 70]);
      svg.fill(glass, ink.paper, { opacity: 0.55 });
      svg.fill(tea, ink.clay);
      svg.shade(tea, ink.brick, [40, 70], [-30, -40]);
      svg.fill(ellipse(0, -46, 51, 9), ink.wheat);
      for (const edge of [-26, 0, 26])
        svg.line(polyline([edge * 1.5, -30], [edge, 66]), ink.paper, 3, { opacity: 0.45 });
      svg.line(glass, ink.paper, 6);
      svg.line(curve([-16, -122], [-30, -154], [-8, -184], [-22, -216]), ink.paper, 7, { opacity: 0.9 });
      svg.line(curve([18, -122], [4, -150], [26, -176], [12, -202]), ink.paper, 7, { opacity: 0.9 });
    });
  }
}

/** Drawings by file name. */
export const spots: Readonly<Record<string, (svg: SvgDrawing) => void>> = {
  queue_state: queueState,
  logged_out: loggedOut,
  offline,
  nothing_found: nothingFound,
  notified,
  share_f: shareWithFriend,
  "podcast-cover": podcastCover,
  no_comments: noComments,
};
