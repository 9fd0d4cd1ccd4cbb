/*
 * Paints a set of illustrated scenes, one exported function per picture, onto an SvgDrawing that
 * the caller hands in; nothing is returned. A scene works from back to front, starting with the
 * background and then sky, land, props and people, because later shapes cover earlier ones, so the
 * order of calls is part of the picture. Outlines come from the path helpers or are written as raw
 * path strings, and then go to fill, shade, line or clip. The scenes share no state with each
 * other: those that scatter things build their own random generator from a fixed number.
 * Coordinates are mostly literals for a picture 1280 wide, and many shapes run past the edges so
 * that their ends stay out of sight.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
  createRandom,
  curve,
  ellipse,
  areaBelowCurve,
  createPerspective,
  polygon,
  rect,
  roundedRect,
  polyline,
  repeat,
  type Point,
} from "../kit/path";
import { drawBird, drawTreeCrown, drawGlints, drawPot } from "../kit/things";

/**
 * Takes the size from the drawing itself, so a full-canvas shade or glow follows a change of width
 * or height. The literal coordinates in the scenes do not follow it.
 */
const getCanvasRect = (svg: SvgDrawing) => rect(0, 0, svg.width, svg.height);

/** Draws a lorry that drives to the right, with its wheels on the point. */
function drawLorry(svg: SvgDrawing, [x, y]: Point, size: number, cab: string, load: string) {
  // The lorry is written in units where 100 equals the given size, with the point at the origin
  // and negative y going up. At size 150 the scale is 1.5, so the chassis, which ends at 144,
  // reaches 216 to the right of the point.
  svg.place({ x, y, scale: size / 100 }, () => {
    svg.fill(ellipse(70, 2, 96, 7), ink.night, { opacity: 0.6 });
    svg.fill(blob([0, -52], [20, -72], [46, -84], [74, -74], [92, -52], [46, -46]), load);
    svg.shade(blob([0, -52], [20, -72], [46, -84], [74, -74], [92, -52]), ink.umber, [90, -50], [30, -74]);
    // Goes on after the load and starts at -54, which hides the lower edge of the load at -52 and
    // -46.
    svg.fill(polygon([-6, -54], [96, -54], [92, -18], [-2, -18]), cab);
    // The slats lean because the body narrows downwards: the step is 19 at the top and 18.4 at the
    // bottom, so the last one runs from 84 to 81.6.
    repeat(5, (i) => svg.line(polyline([8 + i * 19, -52], [8 + i * 18.4, -20]), ink.night, 2, { opacity: 0.5 }));
    svg.fill(polygon([100, -18], [100, -64], [128, -64], [140, -42], [142, -18]), cab);
    svg.fill(polygon([110, -58], [126, -58], [134, -42], [110, -42]), ink.marigold);
    // Covers the bottom edges of the body and the cab at -18 and bridges the gap between them, so
    // it has to come after both.
    svg.fill(rect(-4, -20, 148, 7), ink.night);
    for (const wheel of [18, 40, 122]) {
      svg.fill(ellipse(wheel, -10, 12), ink.night);
      svg.fill(ellipse(wheel, -10, 5), ink.denim);
    }
  });
}

export function sandTrucks(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.shade(getCanvasRect(svg), ink.night, [200, 0], [900, 520]);
  svg.lamp([1010, 130], 58, ink.paper, ink.mist, 230, 0.5);
  svg.fill(areaBelowCurve(740, [-20, 300], [260, 262], [560, 292], [900, 250], [1300, 300]), ink.night);
  svg.fill(areaBelowCurve(740, [-20, 350], [400, 336], [900, 350], [1300, 330]), ink.denim);
  drawGlints(svg, [40, 366], [1200, 60], 24, ink.mist, 4, 130);
  const bed = areaBelowCurve(740, [-20, 440], [360, 420], [800, 446], [1300, 412]);
  svg.fill(bed, ink.sand);
  svg.shade(bed, ink.plum, [640, 760], [560, 400], 1.2);
  // Listed from far to near. Each lorry is larger and lower than the one before, and is painted
  // later, so a near one covers a far one where they meet.
  for (const [x, y, size, cab] of [
    [90, 470, 150, ink.teal],
    [390, 520, 210, ink.brick],
    [790, 620, 300, ink.vermilion],
  ] as const) {
    // Matches the front of the cab in drawLorry, where 142 and -26 are local units. For the first
    // lorry this gives 90 + 213 = 303 and 470 - 39 = 431. A change to the shape of the cab needs
    // the same change here.
    const lamps: Point = [x + size * 1.42, y - size * 0.26];
    const light = polygon(lamps, [lamps[0] + size * 1.5, y - size * 0.24], [lamps[0] + size * 1.4, y + size * 0.2]);
    // The beam is laid down before its own lorry, so the cab covers the point where the light
    // starts.
    svg.shade(light, ink.marigold, lamps, [lamps[0] + size * 1.4, y], 1.3);
    drawLorry(svg, [x, y], size, cab, ink.clay);
  }
  // the river bank in front, with a woman who watches
  svg.fill(blob([-60, 740], [-20, 600], [90, 560], [210, 620], [330, 740]), ink.umber);
  svg.shade(blob([-60, 740], [-20, 600], [90, 560], [210, 620], [330, 740]), ink.clay, [40, 560], [160, 720], 0.8);
  drawFigure(svg, {
    x: 118,
    y: 592,
    size: 170,
    dress: "sari",
    mainColour: ink.marigold,
    secondColour: ink.brick,
    headStyle: "scarf",
    hands: [
      [10, -56],
      [14, -62],
    ],
  });
}

export function roadThatEnds(svg: SvgDrawing) {
  svg.background(ink.mist);
  svg.shade(rect(0, 0, 1280, 330), ink.marigold, [980, 320], [620, 30], 1.1);
  svg.fill(areaBelowCurve(740, [-20, 270], [240, 190], [520, 262], [820, 170], [1300, 260]), ink.sea);
  svg.fill(areaBelowCurve(740, [-20, 320], [420, 284], [840, 322], [1300, 292]), ink.teal);
  const field = areaBelowCurve(740, [-20, 372], [460, 356], [900, 376], [1300, 350]);
  svg.fill(field, ink.marigold);
  svg.shade(field, ink.clay, [1200, 740], [500, 380]);
  const random = createRandom(12);
  repeat(150, () => {
    // The strokes keep to y 392 and below, which is under the top edge of the field.
    const [x, y] = [random.between(0, 1280), random.between(392, 720)];
    // Stubble grows with nearness: the height is 9% of the distance below y 360, so a stroke at
    // 392 is about 3 high and one at 720 about 32.
    svg.line(polyline([x, y], [x + random.between(-5, 5), y - (y - 360) * 0.09]), ink.brick, 3, { opacity: 0.5 });
  });
  // The last six points zigzag between y 446 and 464, which gives the road a broken end. It
  // narrows from 750 wide at the bottom to 138 there.
  const road = polygon([250, 740], [1000, 740], [742, 452], [716, 462], [690, 446], [664, 464], [634, 450], [604, 462]);
  svg.fill(road, ink.plum);
  svg.shade(road, ink.denim, [330, 740], [760, 520], 0.7);
  // The lower edge climbs by 64 a step and the upper edge by 60, so the dashes shrink with
  // distance: the first is 36 high, from 700 to 664, and the fourth is 24, from 508 to 484.
  repeat(4, (i) =>
    svg.fill(
      polygon(
        [626 + i * 4, 700 - i * 64],
        [650 + i * 2, 700 - i * 64],
        [652 + i * 3, 664 - i * 60],
        [634 + i * 5, 664 - i * 60],
      ),
      ink.paper,
    ),
  );
  svg.fill(roundedRect(1010, 500, 96, 150, 44), ink.paper);
  svg.fill(roundedRect(1010, 500, 96, 56, 28), ink.vermilion);
  // Reuses the outline of the whole stone after the cap is on, so that one shadow runs across both
  // colours.
  svg.shade(roundedRect(1010, 500, 96, 150, 44), ink.plum, [1110, 640], [1030, 540], 0.9);
  repeat(3, (i) => svg.line(polyline([1030, 580 + i * 20], [1086 - i * 12, 580 + i * 20]), ink.night, 5));
  // Kept in a const because the shadow and the figure must be given the same pose and position.
  const walker: Figure = {
    x: 690,
    y: 500,
    size: 190,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    lowerColour: ink.paper,
    headStyle: "turban",
    hands: [
      [8, -50],
      [13, -86],
    ],
  };
  // Comes before the figure, so that the feet stand on top of the shadow.
  drawFigureShadow(svg, walker, [-1, 0.3], ink.plum);
  drawFigure(svg, walker);
}

export function nightAmbulance(svg: SvgDrawing) {
  svg.background(ink.night);
  svg.shade(rect(0, 0, 1280, 420), ink.indigo, [400, 420], [640, 40]);
  const random = createRandom(31);
  // Stars may fall as low as y 260. The hills come next and cover those that land behind a crest,
  // so these two steps cannot be swapped.
  repeat(46, () => svg.fill(ellipse(random.between(0, 1280), random.between(0, 260), random.between(1, 3)), ink.paper));
  svg.fill(areaBelowCurve(740, [-20, 320], [300, 230], [620, 300], [980, 200], [1300, 290]), ink.plum);
  for (const [x, y] of [
    [150, 330],
    [238, 352],
    [960, 300],
  ] as const)
    svg.lamp([x, y], 5, ink.marigold, ink.marigold, 34, 0.9);
  svg.fill(areaBelowCurve(740, [-20, 430], [640, 410], [1300, 430]), ink.teal);
  svg.shade(rect(0, 410, 1280, 330), ink.night, [200, 740], [500, 420], 1.5);
  svg.fill(polygon([-20, 560], [1300, 520], [1300, 680], [-20, 740]), ink.indigo);
  // Each dash moves 230 to the right and 8 up, a slope between those of the road's two edges. The
  // sixth starts at x 1170 and y 600.
  repeat(6, (i) =>
    svg.fill(
      polygon(
        [20 + i * 230, 640 - i * 8],
        [130 + i * 230, 636 - i * 8],
        [128 + i * 230, 648 - i * 8],
        [14 + i * 230, 652 - i * 8],
      ),
      ink.sand,
    ),
  );
  // The beam widens from a point at x 880 to the right edge. The van is painted afterwards and its
  // nose reaches 900, which hides that point.
  svg.shade(polygon([880, 530], [1300, 420], [1300, 700]), ink.marigold, [880, 530], [1290, 560], 1.5);
  svg.fill(ellipse(600, 622, 330, 20), ink.night, { opacity: 0.7 });
  const van = "M300 600L300 388Q304 362 334 360L724 356Q752 358 768 384L820 462L884 486Q902 496 900 524L900 600Z";
  svg.fill(van, ink.paper);
  svg.shade(van, ink.denim, [340, 620], [560, 380], 1.1);
  svg.fill(polygon([656, 388], [728, 386], [784, 464], [656, 466]), ink.indigo);
  svg.fill(rect(300, 500, 590, 26), ink.vermilion);
  // The two bars form a cross because they share the centre 463, 445: 450 + 13 and 404 + 41 here,
  // 422 + 41 and 432 + 13 in the next bar.
  svg.fill(rect(450, 404, 26, 82), ink.vermilion);
  svg.fill(rect(422, 432, 82, 26), ink.vermilion);
  svg.fill(ellipse(888, 522, 12, 20), ink.marigold);
  svg.lamp([566, 344], 18, ink.vermilion, ink.vermilion, 170, 1);
  // Starts at y 346, just below the centre of the lamp at 344, so it covers the lower part of the
  // lamp and leaves a dome on the roof.
  svg.fill(rect(536, 346, 60, 14), ink.night);
  // The wheels go on last because their centres lie at 602, just under the van's lower edge at
  // 600, and their upper halves must cover the bodywork.
  for (const x of [410, 786]) {
    svg.fill(ellipse(x, 602, 52), ink.night);
    svg.fill(ellipse(x, 602, 22), ink.mist);
  }
}

export function stepwell(svg: SvgDrawing) {
  svg.background(ink.sand);
  const tones = [ink.sand, ink.marigold, ink.clay, ink.brick, ink.umber, ink.plum] as const;
  // each storey is a frame of steps, smaller and darker towards the water
  repeat(6, (i) => {
    // Runs from 0 to 5/6 and drives the whole frame. The first storey is 1400 by 800 from -60,
    // -40; the sixth is 500 wide and about 283 high from about 407, 235. A storey is a full
    // rectangle, not a ring: the next one covers its middle and leaves the rim.
    const at = i / 6;
    const [left, top] = [-60 + at * 560, -40 + at * 330];
    const [w, h] = [1400 - at * 1080, 800 - at * 620];
    // Six tones match the six storeys, so the fallback is not reached. It would take over if
    // storeys were added without more tones.
    const tone = tones[i] ?? ink.plum;
    svg.fill(rect(left, top, w, h), tone);
    svg.shade(rect(left, top, w * 0.5, h), ink.plum, [left, top + h], [left + w * 0.5, top], 0.8);
    // Nine steps in the outer storey and one fewer in each storey after it, down to four.
    const steps = 9 - i;
    repeat(steps, (k) => {
      // The half puts a step in the middle of its share of the width. In the outer storey a share
      // is 1400 / 9, about 156, and size is about 60, so a step is 120 wide and leaves a gap of
      // about 36 to the next.
      const x = left + (w / steps) * (k + 0.5);
      const size = w / steps / 2.6;
      const foot = top + h - 4;
      svg.fill(
        polygon(
          [x - size, foot],
          [x - size * 0.5, foot - size * 0.6],
          [x, foot - size * 1.15],
          [x + size * 0.5, foot - size * 0.6],
          [x + size, foot],
        ),
        ink.paper,
        { opacity: 0.75 - i * 0.08 },
      );
      // Darkens the half to the right of the peak, which turns the flat outline into a solid lit
      // from the left.
      svg.fill(polygon([x, foot - size * 1.15], [x + size, foot], [x, foot]), ink.plum, { opacity: 0.4 });
    });
  });
  // The water lies inside the sixth storey, which spans about 407 to 907 across and 235 to 518
  // down. A change to the frame sums above can push it off centre.
  svg.fill(rect(520, 316, 262, 108), ink.teal);
  svg.shade(rect(520, 316, 262, 108), ink.night, [520, 420], [700, 320]);
  drawGlints(svg, [540, 330], [220, 80], 9, ink.mist, 3, 60);
  const carrier: Figure = {
    x: 1010,
    y: 664,
    size: 330,
    dress: "sari",
    mainColour: ink.vermilion,
    secondColour: ink.teal,
    headStyle: "scarf",
    flip: true,
    step: 10,
    hands: [
      [9, -52],
      [10, -98],
    ],
  };
  drawFigureShadow(svg, carrier, [0.9, 0.24], ink.plum);
  drawFigure(svg, carrier);
  drawPot(svg, [1002, 506], 86, ink.denim, ink.night);
}

export function honeyCliff(svg: SvgDrawing) {
  svg.background(ink.mist);
  svg.shade(getCanvasRect(svg), ink.sea, [200, 720], [400, 120]);
  // The ridges stop at x 760 because the cliff, painted later, covers everything from about 640 to
  // the right. Three inks match the three rounds; the cast would hide an undefined colour if the
  // count went up alone.
  repeat(3, (i) =>
    svg.fill(
      areaBelowCurve(740, [-20, 420 + i * 90], [220, 380 + i * 96], [480, 430 + i * 84], [760, 400 + i * 100]),
      [ink.sea, ink.teal, ink.night][i] as string,
      { opacity: 0.85 },
    ),
  );
  const cliff = "M1300 -20L560 -20C600 80 540 130 580 210C640 300 570 380 610 470C640 560 590 640 640 740L1300 740Z";
  svg.fill(cliff, ink.clay);
  svg.shade(cliff, ink.plum, [1280, 700], [640, 160], 1.1);
  // The strata start at x 540, left of the cliff face, and the clip trims them to its uneven edge.
  // Without it they would stick out into the sky.
  svg.clip(cliff, () =>
    repeat(9, (i) =>
      svg.line(curve([540, 60 + i * 84], [800, 30 + i * 88], [1300, 90 + i * 80]), ink.brick, 6, { opacity: 0.7 }),
    ),
  );
  for (const [x, y, w] of [
    [700, 150, 92],
    [860, 240, 116],
    [1040, 150, 84],
  ] as const) {
    // Here w is half the width and also the depth below y. The first comb spans x 608 to 792 and
    // hangs down to y 242.
    const comb = blob(
      [x - w, y - 16],
      [x, y - 30],
      [x + w, y - 16],
      [x + w * 0.74, y + w * 0.6],
      [x, y + w],
      [x - w * 0.74, y + w * 0.6],
    );
    svg.fill(comb, ink.marigold);
    svg.shade(comb, ink.umber, [x + w * 0.3, y + w], [x - w * 0.2, y - 10], 1.1);
  }
  for (const x of [626, 672]) svg.line(curve([x + 40, -20], [x + 8, 240], [x, 560], [x + 10, 740]), ink.paper, 6);
  // The ropes lean to the right near the top, and 26 / (i + 1) makes the rungs follow: the first
  // starts at 666, the last at about 641.5. Other rope curves would need another sum here.
  repeat(17, (i) =>
    svg.line(polyline([640 + 26 / (i + 1), 20 + i * 44], [684 + 30 / (i + 1), 18 + i * 44]), ink.paper, 6),
  );
  drawFigure(svg, {
    x: 662,
    y: 470,
    size: 290,
    dress: "shirt",
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    lowerColour: ink.indigo,
    headStyle: "turban",
    step: 12,
    lean: 6,
    hands: [
      [42, -88],
      [8, -88],
    ],
  });
  const random = createRandom(9);
  // Bees come after the climber, so some may pass in front of him. Their height is fixed at 2.4
  // while the width varies, which keeps them flat.
  repeat(60, () => {
    const [x, y] = [random.between(540, 1180), random.between(90, 460)];
    svg.fill(ellipse(x, y, random.between(2.5, 5), 2.4), ink.night);
  });
  drawBird(svg, [180, 130], 34, ink.indigo);
  drawBird(svg, [290, 90], 22, ink.indigo);
}

export function herdOnTheHighway(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 330), ink.marigold, [260, 330], [700, 20], 1.1);
  svg.fill(areaBelowCurve(740, [-20, 260], [340, 214], [700, 268], [1300, 210]), ink.clay);
  svg.fill(rect(-20, 310, 1320, 440), ink.plum);
  svg.shade(rect(-20, 310, 1320, 440), ink.denim, [640, 320], [640, 720], 0.8);
  repeat(5, (i) =>
    svg.fill(polygon([30 + i * 290, 420], [160 + i * 290, 420], [156 + i * 290, 432], [24 + i * 290, 432]), ink.paper),
  );
  drawLorry(svg, [-40, 404], 190, ink.teal, ink.sand);
  const random = createRandom(77);
  // Sheep start at x 340, clear of the lorry, whose chassis ends at -40 + 144 * 1.9, about 234.
  const flock = Array.from({ length: 34 }, (): Point => [random.between(340, 1290), random.between(400, 700)]);
  // Sorted in place by y, far to near, so that a sheep lower in the picture is painted over those
  // behind it.
  flock.sort((a, b) => a[1] - b[1]);
  for (const [x, y] of flock) {
    // Size grows with y: about 23 for a sheep at 400 and about 65 at 700. The legs, body and head
    // below are all multiples of it, with the feet on y.
    const size = 20 + (y - 380) * 0.14;
    // Paper is listed twice and so fills two of the four places in the draw.
    const wool = random.pick([ink.paper, ink.paper, ink.sand, ink.umber]);
    // Legs go up to y - size and the body comes afterwards, so their upper ends are hidden in the
    // wool.
    for (const leg of [-0.7, -0.3, 0.4, 0.8])
      svg.line(polyline([x + leg * size, y - size], [x + leg * size, y]), ink.night, size * 0.16);
    const body = blob(
      [x - size * 1.3, y - size * 1.2],
      [x - size * 0.4, y - size * 2],
      [x + size, y - size * 1.8],
      [x + size * 1.3, y - size],
      [x, y - size * 0.6],
    );
    svg.fill(body, wool);
    svg.shade(body, ink.plum, [x, y - size * 0.5], [x - size * 0.3, y - size * 1.6], 0.9);
    svg.fill(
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
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    lowerColour: ink.paper,
    headStyle: "turban",
    step: 14,
    hands: [
      [30, -70],
      [16, -60],
    ],
  };
  drawFigureShadow(svg, herder, [0.9, 0.22], ink.night);
  // The staff lies between shadow and figure in the order, so the herder is painted over it.
  svg.line(polyline([424, 300], [404, 672]), ink.umber, 9);
  drawFigure(svg, herder);
}

export function schoolBoat(svg: SvgDrawing) {
  svg.background(ink.paper);
  svg.shade(rect(0, 0, 1280, 330), ink.rose, [1100, 330], [560, 40], 1.2);
  svg.lamp([980, 190], 50, ink.vermilion, ink.marigold, 190, 0.8);
  svg.fill(areaBelowCurve(740, [-20, 300], [420, 272], [900, 306], [1300, 276]), ink.teal);
  for (const [x, y, h] of [
    [120, 300, 230],
    [232, 296, 180],
    [1150, 290, 210],
  ] as const) {
    svg.line(curve([x, y], [x + 12, y - h * 0.5], [x + 30, y - h]), ink.umber, 11);
    repeat(7, (i) => {
      // Spreads seven fronds over 1.1 half turns. The first points left and 9 degrees below level,
      // the fourth straight up, and the seventh right and 9 degrees below level.
      const a = -Math.PI * 1.05 + (i / 6) * Math.PI * 1.1;
      // The 26 makes the tips droop. The upright frond passes a point 66 above the trunk's end and
      // comes back down to 32 above it.
      const tip: Point = [x + 30 + Math.cos(a) * 92, y - h + Math.sin(a) * 58 + 26];
      svg.line(curve([x + 30, y - h], [x + 30 + Math.cos(a) * 52, y - h + Math.sin(a) * 58 - 8], tip), ink.teal, 13);
    });
  }
  svg.fill(rect(-20, 330, 1320, 420), ink.sea);
  svg.shade(rect(-20, 330, 1320, 420), ink.indigo, [300, 740], [600, 340], 1.1);
  drawGlints(svg, [0, 350], [1280, 370], 44, ink.paper, 14, 150);
  svg.fill(ellipse(640, 612, 500, 24), ink.night, { opacity: 0.4 });
  const pupils = [
    [330, ink.night, "braid"],
    [448, ink.umber, "short"],
    [566, ink.night, "braid"],
    [684, ink.night, "cap"],
    [802, ink.night, "short"],
  ] as const;
  // Odd pupils sit 8 higher and get the other skin tone, which breaks up the row. The bag is
  // painted straight after its owner, before the next pupil, and its colour repeats after three.
  pupils.forEach(([x, hair, head], i) => {
    drawFigure(svg, {
      x,
      y: 640 - (i % 2) * 8,
      size: 250,
      dress: "shirt",
      mainColour: ink.paper,
      secondColour: ink.vermilion,
      lowerColour: ink.indigo,
      hair,
      headStyle: head,
      skin: i % 2 ? ink.wheat : ink.skin,
    });
    svg.fill(roundedRect(x - 42, 490, 34, 62, 10), [ink.vermilion, ink.marigold, ink.teal][i % 3] as string);
  });
  svg.line(polyline([1050, 250], [1010, 690]), ink.umber, 9);
  drawFigure(svg, {
    x: 964,
    y: 626,
    size: 340,
    dress: "sari",
    mainColour: ink.marigold,
    secondColour: ink.brick,
    hands: [
      [24, -70],
      [22, -56],
    ],
  });
  // Painted after the pupils and the woman so that the side of the boat hides their feet, which
  // lie at y 626 to 640. The pole also runs behind it and comes out below at 690.
  const hull = "M110 520Q180 570 320 572L960 572Q1110 566 1190 500Q1150 640 1000 652L300 652Q160 640 110 520Z";
  svg.fill(hull, ink.vermilion);
  svg.shade(hull, ink.plum, [640, 670], [620, 540], 1.2);
  svg.line("M122 540Q190 584 320 588L960 588Q1100 584 1178 524", ink.paper, 9);
}

export function saltPans(svg: SvgDrawing) {
  svg.background(ink.mist);
  svg.shade(rect(0, 0, 1280, 280), ink.rose, [300, 280], [700, 20], 1.2);
  svg.lamp([300, 196], 44, ink.paper, ink.marigold, 200, 0.9);
  svg.fill(rect(-20, 262, 1320, 500), ink.clay);
  // Corners run near left, near right, far right, far left. From here on the first coordinate goes
  // across the pans and the second into the distance, both from 0 to 1.
  const pans = createPerspective([-420, 760], [1700, 760], [1080, 268], [200, 268], 3.4);
  const random = createRandom(5);
  repeat(6, (row) =>
    repeat(7, (column) => {
      // Each pan is smaller than its cell, so the clay shows through as paths. Across, 0.008 is
      // left free on both sides: the second pan runs from about 0.151 to 0.278 and the third
      // starts at 0.294. In depth the gap is 0.03, split into 0.012 in front and 0.018 behind.
      const pan = pans.patch(column / 7 + 0.008, row / 6 + 0.012, 1 / 7 - 0.016, 1 / 6 - 0.03);
      svg.fill(pan, random.pick([ink.paper, ink.paper, ink.mist, ink.rose, ink.sea]));
      const [x, y] = pans.at((column + 0.5) / 7, (row + 0.5) / 6);
      svg.shade(pan, ink.denim, [x + 120, y + 60], [x - 40, y - 20], 0.6);
    }),
  );
  repeat(7, (i) => {
    const [x, y] = pans.at(0.2 + i * 0.1, 0.36);
    // Heap sizes cycle through 34, 42 and 50, so the row does not look stamped.
    const size = 34 + (i % 3) * 8;
    svg.fill(polygon([x - size, y], [x, y - size], [x + size, y]), ink.paper);
    svg.fill(polygon([x, y - size], [x + size, y], [x + size * 0.1, y]), ink.denim, { opacity: 0.5 });
  });
  const worker: Figure = {
    x: 800,
    y: 676,
    size: 430,
    dress: "sari",
    mainColour: ink.vermilion,
    secondColour: ink.marigold,
    headStyle: "scarf",
    lean: 24,
    flip: true,
    hands: [
      [40, -58],
      [26, -50],
    ],
  };
  drawFigureShadow(svg, worker, [1, 0.2], ink.plum);
  svg.line(polyline([740, 420], [430, 668]), ink.umber, 10);
  // The head of the rake. Its middle is 431, 670, right at the handle's lower end at 430, 668, so
  // the two lines must move together.
  svg.line(polyline([392, 644], [470, 696]), ink.umber, 16);
  drawFigure(svg, worker);
}

export function reporterAndFiles(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(getCanvasRect(svg), ink.night, [1280, 0], [300, 560], 1.1);
  svg.fill(rect(-20, 620, 1320, 130), ink.umber);
  const random = createRandom(21);
  for (const [x, w, count] of [
    [640, 190, 17],
    [850, 210, 25],
    [1080, 200, 21],
  ] as const) {
    repeat(count, (i) => {
      // Piles upwards from the floor at 620. The pitch is 24 and a file is 21 high, which leaves 3
      // between files. The first sits at y 598, and the 25th of the tallest stack at 22. Every
      // file gets its own shift of up to 14 sideways.
      const [left, y] = [x + random.between(-14, 14), 622 - (i + 1) * 24];
      svg.fill(rect(left, y, w, 21), random.pick([ink.sand, ink.paper, ink.rose, ink.brick, ink.clay]));
      svg.fill(rect(left + w * 0.62, y, 12, 21), ink.vermilion);
      svg.shade(rect(left, y, w, 21), ink.plum, [left + w, y], [left + w * 0.3, y], 0.9);
    });
  }
  svg.shade(polygon([210, -20], [330, -20], [620, 640], [20, 640]), ink.marigold, [270, -20], [330, 700], 1.1);
  const reporter: Figure = {
    x: 330,
    y: 664,
    size: 420,
    dress: "kurta",
    mainColour: ink.vermilion,
    secondColour: ink.marigold,
    lowerColour: ink.indigo,
    headStyle: "braid",
    nod: -8,
    hands: [
      [20, -62],
      [17, -58],
    ],
  };
  drawFigureShadow(svg, reporter, [-0.8, 0.18], ink.night);
  drawFigure(svg, reporter);
  svg.fill(polygon([392, 408], [442, 396], [450, 446], [400, 458]), ink.paper);
  // The lines fall 7 over a width of 32, nearly the slope of the sheet they are on.
  repeat(3, (i) => svg.line(polyline([404, 418 + i * 11], [436, 411 + i * 11]), ink.denim, 3));
}

export function cameraInTheDock(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(getCanvasRect(svg), ink.brick, [1280, 720], [260, 60], 1.1);
  const light = polygon([150, -20], [420, -20], [980, 640], [300, 640]);
  svg.shade(light, ink.paper, [280, -20], [600, 700], 1.1);
  svg.fill(rect(-20, 610, 1320, 140), ink.brick);
  // The legs meet at y 380, behind the camera body that is painted next, so the joint is never
  // seen.
  for (const x of [430, 640, 850]) svg.line(polyline([640, 380], [x, 700]), ink.night, 17);
  const body = roundedRect(440, 210, 400, 230, 26);
  svg.fill(roundedRect(540, 160, 170, 80, 20), ink.night);
  svg.fill(body, ink.night);
  svg.shade(body, ink.denim, [450, 210], [720, 420], 0.9);
  svg.fill(rect(440, 270, 400, 20), ink.vermilion);
  svg.fill(ellipse(650, 340, 116), ink.indigo);
  svg.fill(ellipse(650, 340, 88), ink.night);
  // The glow is centred up and to the left of the lens centre, close to the small highlight, so
  // both read as one reflection.
  svg.glow(ellipse(650, 340, 88), ink.sea, [620, 306], 88, 1.1);
  svg.fill(ellipse(616, 304, 20, 14), ink.paper);
  svg.fill(roundedRect(752, 184, 54, 28, 8), ink.vermilion);
  // rail of the dock
  repeat(12, (i) => svg.fill(rect(40 + i * 108, 520, 30, 220), ink.umber));
  // Overlaps the tops of the bars by 12, from 520 to 532, so it has to follow them. Bars and rail
  // come after the camera and stand in front of it.
  svg.fill(rect(-20, 496, 1320, 36), ink.clay);
  svg.shade(rect(-20, 496, 1320, 36), ink.plum, [1280, 520], [300, 500]);
}

export function cartoonistsDesk(svg: SvgDrawing) {
  svg.background(ink.brick);
  svg.shade(getCanvasRect(svg), ink.plum, [0, 0], [760, 460], 1.2);
  svg.glow(getCanvasRect(svg), ink.marigold, [760, 360], 560, 0.9);
  const paper = polygon([330, 120], [980, 70], [1060, 610], [390, 670]);
  // The sheet's shadow: the paper's corners moved 20 to the right and 20 to 24 down. It is painted
  // first so that just this margin shows.
  svg.fill(polygon([350, 140], [1000, 90], [1080, 634], [410, 694]), ink.night, { opacity: 0.5 });
  svg.fill(paper, ink.paper);
  // a minister as a balloon, and a small person with a pin
  const balloon = blob([560, 230], [700, 170], [850, 220], [880, 340], [790, 450], [650, 460], [546, 370]);
  svg.fill(balloon, ink.vermilion);
  svg.shade(balloon, ink.brick, [860, 450], [620, 240]);
  // The ink line goes on after the shade, which would otherwise darken it.
  svg.line(balloon, ink.night, 7);
  svg.fill(blob([640, 180], [700, 120], [770, 130], [810, 184], [720, 196]), ink.paper);
  svg.line(blob([640, 180], [700, 120], [770, 130], [810, 184], [720, 196]), ink.night, 6);
  for (const x of [672, 766]) svg.fill(ellipse(x, 290, 11, 15), ink.night);
  svg.line(curve([640, 352], [690, 326], [724, 348], [760, 326], [806, 346]), ink.night, 15);
  svg.line(curve([716, 458], [700, 510], [730, 550], [712, 600]), ink.night, 5);
  svg.line(polyline([476, 600], [476, 530]), ink.night, 8);
  svg.fill(ellipse(476, 508, 20), ink.night);
  svg.line(polyline([476, 552], [528, 508], [546, 470]), ink.night, 6);
  svg.fill(roundedRect(110, 420, 150, 160, 22), ink.night);
  svg.fill(rect(140, 380, 90, 50), ink.denim);
  svg.fill(rect(124, 470, 122, 60), ink.paper);
  // The dark line is 26 wide and the coloured one over it 20, which leaves a rim of 3 on both
  // sides. The dark one also runs on past 1000, 460 and joins the shaft to the nib.
  svg.line(polyline([1230, 250], [934, 520]), ink.night, 26);
  svg.line(polyline([1230, 250], [1000, 460]), ink.marigold, 20);
  svg.fill(polygon([960, 474], [984, 500], [906, 548]), ink.denim);
}

export function umbrellaOfReaders(svg: SvgDrawing) {
  svg.background(ink.indigo);
  svg.shade(getCanvasRect(svg), ink.night, [640, 0], [640, 620], 1.1);
  const random = createRandom(41);
  // falling summonses
  repeat(46, () => {
    const [x, y, rotation] = [random.between(-20, 1280), random.between(-20, 600), random.between(-40, 40)];
    // The sheet is written around the origin, 20 to each side and 28 up and down, so the position
    // and the tilt apply to its middle.
    svg.place({ x, y, rotation, scale: random.between(0.6, 1.2) }, () => {
      svg.fill(rect(-20, -28, 40, 56), random.pick([ink.paper, ink.mist, ink.sand]));
      repeat(4, (i) => svg.line(polyline([-12, -16 + i * 10], [12 - (i % 2) * 8, -16 + i * 10]), ink.denim, 3));
      svg.fill(ellipse(10, 20, 5), ink.vermilion);
    });
  });
  svg.fill(rect(-20, 640, 1320, 110), ink.teal);
  // Same ink as the background. It wipes out the sheets that landed under the umbrella, so the
  // readers stay dry; it must come after the sheets and before the people.
  svg.fill(polygon([150, 330], [1130, 330], [1000, 660], [280, 660]), ink.indigo);
  svg.line(polyline([640, 130], [640, 560]), ink.sand, 12);
  const people: Partial<Figure>[] = [
    { dress: "kurta", mainColour: ink.paper, secondColour: ink.marigold, headStyle: "grey" },
    { dress: "sari", mainColour: ink.marigold, secondColour: ink.brick, headStyle: "bun" },
    { dress: "shirt", mainColour: ink.sea, headStyle: "short", lowerColour: ink.night },
    { dress: "sari", mainColour: ink.rose, secondColour: ink.plum, headStyle: "scarf" },
    { dress: "kurta", mainColour: ink.clay, secondColour: ink.paper, headStyle: "turban" },
  ];
  // The order of the spread matters: an entry may override position, size or flip, but hands comes
  // later and is the same for all. The third person stands at 350 + 290 = 640, right in front of
  // the pole, and the last two are flipped.
  people.forEach((one, i) =>
    drawFigure(svg, {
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
  svg.fill(cloth, ink.vermilion);
  // The panels meet the rim at 330, 540, 742 and 950, where the cloth has its points. They run
  // from y 60 to 360, past the cloth at 70 to 350, and the clip cuts off the surplus.
  svg.clip(cloth, () => {
    svg.fill("M640 60C500 120 420 230 330 360L540 360C560 240 590 130 640 60Z", ink.marigold);
    svg.fill("M640 60C780 120 860 230 950 360L742 360C720 240 690 130 640 60Z", ink.marigold);
  });
  svg.shade(cloth, ink.plum, [1150, 350], [420, 110], 0.9);
  svg.line(polyline([640, 44], [640, 76]), ink.sand, 12);
  drawTreeCrown(svg, [60, 650], 90, ink.teal, ink.sea, ink.night, 2);
  drawTreeCrown(svg, [1230, 650], 90, ink.teal, ink.sea, ink.night, 7);
}
