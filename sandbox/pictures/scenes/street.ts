/*
 * Paints street and city scenes straight onto the drawing it is given. Four are laid out for 1280
 * by 720 units and the housing block for 900 by 1200. Shapes are painted from back to front, so
 * the order of statements is the depth of the scene, and many run about 20 units past the canvas
 * to leave no bare edge. Scenes with irregular detail take numbers one after another from a
 * generator with a fixed seed, so adding, removing or moving a random call changes the values all
 * later calls get.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import {
  blob,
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
import { drawPot, drawWindows } from "../kit/things";

export function monsoonStreet(svg: SvgDrawing) {
  const random = createRandom(4);
  svg.background(ink.sea);
  svg.shade(rect(0, 0, 1280, 420), ink.mist, [560, 420], [560, 60]);
  svg.fill(polygon([300, 130], [420, 130], [420, 170], [480, 170], [480, 420], [300, 420]), ink.denim);
  svg.fill(polygon([640, 210], [730, 210], [730, 250], [800, 250], [800, 420], [640, 420]), ink.denim);
  // Each wall outline is kept in a constant because it is both filled and shaded. The slanted
  // lower ends reach below y 425, where the road painted later hides them and gives a straight
  // edge.
  const left = polygon([-20, -20], [250, -20], [250, 40], [350, 90], [350, 440], [-20, 500]);
  const right = polygon([1300, -20], [960, -20], [960, 60], [830, 130], [830, 430], [1300, 510]);
  svg.fill(left, ink.teal);
  svg.fill(right, ink.indigo);
  svg.shade(left, ink.night, [-20, 100], [330, 200]);
  svg.shade(right, ink.night, [1300, 100], [850, 200]);
  // The windows shrink towards the middle of the street to suggest depth: widths are 60, 54 and
  // 48, and left-hand heights 118, 104 and 90. Only the middle one is lit.
  repeat(3, (i) =>
    svg.fill(
      polygon(
        [30 + i * 100, 90 + i * 28],
        [90 + i * 94, 106 + i * 26],
        [90 + i * 94, 215 + i * 14],
        [30 + i * 100, 208 + i * 14],
      ),
      i === 1 ? ink.marigold : ink.night,
    ),
  );
  // The same idea runs inwards from the right, so `i` counts from the window nearest the viewer,
  // and that one is lit. Widths go 80, 74, 68.
  repeat(3, (i) =>
    svg.fill(
      polygon(
        [1240 - i * 130, 90 + i * 30],
        [1160 - i * 124, 108 + i * 30],
        [1160 - i * 124, 225 + i * 14],
        [1240 - i * 130, 220 + i * 14],
      ),
      i === 0 ? ink.marigold : ink.night,
    ),
  );
  svg.fill(polygon([-20, 270], [370, 285], [350, 335], [-20, 345]), ink.brick);
  svg.fill(polygon([1300, 270], [810, 290], [836, 336], [1300, 350]), ink.clay);
  const road = rect(-20, 425, 1320, 320);
  svg.fill(road, ink.teal);
  svg.shade(road, ink.night, [640, 760], [640, 440], 0.95);
  svg.shade(rect(330, 425, 520, 300), ink.mist, [580, 425], [580, 620], 0.9);
  // an autorickshaw waits with its light on
  svg.fill(roundedRect(392, 300, 150, 140, 34), ink.night);
  svg.fill(roundedRect(412, 318, 110, 52, 14), ink.denim);
  svg.fill(rect(392, 372, 150, 14), ink.marigold);
  svg.lamp([466, 404], 13, ink.paper, ink.marigold, 110, 0.9);
  // This is the lamp's reflection on the road. The strip is centred on x 466 like the lamp, so the
  // two must move together.
  svg.fill(rect(454, 446, 24, 120), ink.marigold, { opacity: 0.7 });
  // The figure is kept in a constant because it is drawn twice, as a shadow and as herself. Read
  // as hundredths of `size` and mirrored by `flip`, the hand at [14, -76] lands near (697, 357),
  // on the umbrella pole. Changing her position or size therefore means moving the umbrella too.
  const her: Figure = {
    x: 756,
    y: 676,
    size: 420,
    mainColour: ink.marigold,
    secondColour: ink.brick,
    flip: true,
    step: 14,
    hands: [
      [10, -56],
      [14, -76],
    ],
  };
  svg.glow(ellipse(740, 690, 250, 44), ink.vermilion, [740, 690], 250, 0.9);
  // The position is already given as the shadow's anchor, so the copy is drawn at 0, 0; keeping
  // her own x and y would apply the offset twice.
  svg.castShadow([756, 676], [0, 0.4], 0.5, () => drawFigure(svg, { ...her, x: 0, y: 0 }));
  const umbrella =
    "M456 262C466 112 600 40 700 36C810 40 936 108 950 260Q908 228 868 260Q826 226 784 258Q742 226 700 258Q656 226 616 260Q576 226 536 260Q496 232 456 262Z";
  // This is the inside of the umbrella. It is painted before the figure so that it stays behind
  // her head, while the canopy comes after her and covers what reaches into it.
  svg.fill("M470 254Q700 170 940 254L868 262L700 266L536 262Z", ink.plum);
  drawFigure(svg, her);
  // The pole goes before the canopy, which hides its upper part and leaves 14 units of tip showing
  // above y 36.
  svg.line(polyline([700, 22], [698, 372]), ink.night, 7);
  svg.fill(umbrella, ink.vermilion);
  svg.shade(umbrella, ink.brick, [960, 200], [650, 90]);
  // One panel of the canopy is tinted. Its lower curve repeats the canopy's hem between x 616 and
  // 700, so the two edges coincide.
  svg.fill("M700 36C644 72 612 152 616 260Q656 226 700 258Z", ink.rose, { opacity: 0.55 });
  // The sideways shift is a fixed share of the length, so all streaks lean at the same angle: one
  // of length 50 ends 14 units to the left and 50 lower.
  repeat(90, () => {
    const [x, y, l] = [random.between(-20, 1280), random.between(-20, 640), random.between(26, 76)];
    svg.line(polyline([x, y], [x - l * 0.28, y + l]), ink.paper, random.pick([1.6, 2.4]), { opacity: 0.7 });
  });
  // Ripples are flat ovals 30 units wide and 7 high. Their y starts at 470, which keeps them on
  // the road.
  repeat(26, () => {
    const [x, y] = [random.between(20, 1260), random.between(470, 710)];
    svg.line(blob([x - 15, y], [x, y - 3.5], [x + 15, y], [x, y + 3.5]), ink.mist, 1.8, { opacity: 0.7 });
  });
}

/** Draws a shallow basket of fruit or vegetables. */
function drawBasket(svg: SvgDrawing, x: number, y: number, width: number, colour: string, dark: string, seed: number) {
  // A generator for each basket keeps its fruit the same when another basket is added, moved or
  // dropped.
  const random = createRandom(seed);
  const size = width * 0.085;
  // Rows run from the top of the heap down, from 2 fruits in row 5 to 7 in row 0, so lower and
  // nearer fruit overlaps the row behind it.
  for (let row = 5; row >= 0; row--) {
    const fruitCount = 7 - row;
    repeat(fruitCount, (i) => {
      const at: Point = [
        x + (i - (fruitCount - 1) / 2) * size * 1.7 + random.between(-3, 3),
        y - row * size * 1.15 - size * 0.4,
      ];
      // The lighter circle is smaller and shifted up and to the left, which leaves a dark crescent
      // at the lower right of the fruit.
      svg.fill(ellipse(...at, size * 1.08), dark);
      svg.fill(ellipse(at[0] - size * 0.12, at[1] - size * 0.14, size * 0.92), colour);
    });
  }
  // The basket is painted after the fruit. Its rim lies at `y - size`, while the bottom row is
  // centred at `y - size * 0.4`, so only the tops of that row show.
  const basket = `M${x - width * 0.54} ${y - size}L${x + width * 0.54} ${y - size}Q${x + width * 0.48} ${y + width * 0.24} ${x + width * 0.32} ${y + width * 0.26}L${x - width * 0.32} ${y + width * 0.26}Q${x - width * 0.48} ${y + width * 0.24} ${x - width * 0.54} ${y - size}Z`;
  svg.fill(basket, ink.sand);
  // The weave lines run a full `width` to either side, well beyond the basket, and rely on the
  // clip to end at its outline.
  svg.clip(basket, () =>
    repeat(4, (i) =>
      svg.line(
        polyline([x - width, y + i * width * 0.075], [x + width, y + i * width * 0.075]),
        ink.clay,
        width * 0.022,
        {
          dash: `${width * 0.07} ${width * 0.035}`,
        },
      ),
    ),
  );
  svg.shade(basket, ink.umber, [x + width * 0.6, y + width * 0.2], [x - width * 0.1, y]);
}

export function farmerMarket(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 720), ink.night, [1280, 300], [420, 300]);
  svg.shade(polygon([-20, 150], [500, 150], [760, 560], [-20, 560]), ink.sea, [0, 200], [620, 420], 0.9);
  drawFigure(svg, {
    x: 620,
    y: 585,
    size: 620,
    mainColour: ink.marigold,
    secondColour: ink.brick,
    headStyle: "scarf",
    isSitting: true,
    flip: true,
    hands: [
      [30, -26],
      [26, -22],
    ],
  });
  svg.line(polyline([1010, 120], [1010, 230]), ink.sand, 5);
  svg.line(polyline([900, 236], [1120, 222]), ink.sand, 9);
  // The two points sit on the tilted beam, so the left pan hangs 14 units lower than the right.
  // The pan's rim is 2 units above the ends of the strings and covers them.
  for (const [x, y] of [
    [906, 236],
    [1114, 222],
  ] as const) {
    svg.line(polyline([x - 60, y + 130], [x, y], [x + 60, y + 130]), ink.sand, 3);
    svg.fill(`M${x - 68} ${y + 128}Q${x} ${y + 186} ${x + 68} ${y + 128}Z`, ink.clay);
  }
  // The counter hides the lower part of the seated figure. The baskets after it are called in
  // order of rising y, from 520 to 660, so that nearer ones overlap those behind.
  svg.fill(rect(-20, 520, 1320, 220), ink.plum);
  drawBasket(svg, 130, 520, 270, ink.sea, ink.teal, 1);
  drawBasket(svg, 1150, 520, 270, ink.paper, ink.sand, 2);
  drawBasket(svg, 870, 536, 260, ink.marigold, ink.clay, 5);
  drawBasket(svg, 390, 610, 320, ink.vermilion, ink.brick, 3);
  drawBasket(svg, 720, 650, 300, ink.plum, ink.night, 4);
  drawBasket(svg, 1050, 660, 300, ink.vermilion, ink.brick, 6);
  // Twelve strips of 114 units reach from x -30 to 1338, past both edges. Tops are shifted 20
  // units right for a slant, and each scallop dips to y 139, halfway between its ends at 110 and
  // the control point at 168.
  repeat(12, (i) => {
    const [x, w] = [-30 + i * 114, 114];
    svg.fill(
      `M${x + 20} -20L${x + w + 20} -20L${x + w} 110Q${x + w / 2} 168 ${x} 110Z`,
      i % 2 ? ink.paper : ink.vermilion,
    );
  });
  svg.shade(rect(-20, -20, 1320, 170), ink.plum, [1300, 60], [560, 40], 0.8);
}

export function bookStall(svg: SvgDrawing) {
  const random = createRandom(17);
  svg.background(ink.night);
  const bulb: Point = [650, 150];
  svg.glow(rect(0, 0, 1280, 720), ink.teal, [650, 260], 500, 2.2);
  svg.glow(rect(0, 0, 1280, 720), ink.marigold, bulb, 190, 0.8);
  svg.fill(rect(-20, 660, 1320, 80), ink.plum);
  // Night is left out of this palette: the background and the marks on the books use it, so a book
  // in that colour would lose both its outline and its marks.
  const inks = [ink.vermilion, ink.marigold, ink.paper, ink.sea, ink.clay, ink.denim, ink.rose, ink.brick, ink.sand];
  // Builds a pile upwards from y 680. The height is tested before a book is added, so the last one
  // can rise above `top` by almost 36 units. A book is at least 17 units high, so the loop always
  // ends.
  const stack = (x: number, width: number, top: number) => {
    for (let y = 680; y > top;) {
      const [h, w, shift] = [random.between(17, 36), width * random.between(0.8, 1), random.between(-9, 9)];
      // Two units less than the step `h` leave a dark gap between neighbouring books.
      const book = rect(x - w / 2 + shift, y - h, w, h - 2);
      svg.fill(book, random.pick(inks));
      svg.fill(rect(x - w / 2 + shift + w * 0.1, y - h, w * 0.05, h - 2), ink.night, { opacity: 0.5 });
      svg.fill(rect(x + w * 0.12 + shift, y - h * 0.62, w * 0.22, h * 0.2), ink.night, { opacity: 0.5 });
      y -= h;
    }
  };
  // The piles get lower towards the middle and leave x 494 to 791 free for the reader and the
  // bulb. They share one generator, so changing an early pile also changes the later ones.
  for (const [x, w, top] of [
    [70, 190, 170],
    [250, 168, 300],
    [410, 150, 420],
    [880, 160, 400],
    [1050, 180, 260],
    [1220, 180, 120],
  ] as const)
    stack(x, w, top);
  svg.shade(rect(-20, 100, 380, 600), ink.night, [-20, 400], [190, 400], 0.8);
  svg.shade(rect(960, 60, 340, 640), ink.night, [1300, 400], [1110, 400], 0.8);
  svg.line(polyline([650, -20], bulb), ink.paper, 4);
  // The glass follows `bulb`, but the cap on the next line has fixed coordinates centred on x 650,
  // so moving the bulb means moving the cap by hand.
  svg.fill(ellipse(bulb[0], bulb[1] + 12, 22, 27), ink.paper);
  svg.fill(rect(638, 122, 24, 22), ink.clay);
  drawFigure(svg, {
    x: 650,
    y: 690,
    size: 470,
    dress: "kurta",
    mainColour: ink.vermilion,
    secondColour: ink.marigold,
    lowerColour: ink.paper,
    headStyle: "short",
    lean: 4,
    nod: 20,
    hands: [
      [24, -66],
      [20, -64],
    ],
  });
  // The two pages share the edge from (772, 350) to (780, 384), which forms the spine. They come
  // after the figure so that the book lies over the hands.
  svg.fill(polygon([730, 376], [772, 350], [780, 384], [738, 408]), ink.paper);
  svg.fill(polygon([772, 350], [822, 356], [826, 390], [780, 384]), ink.sand);
}

export function streetFood(svg: SvgDrawing) {
  const random = createRandom(40);
  svg.background(ink.night);
  svg.shade(rect(0, 0, 1280, 720), ink.indigo, [0, 0], [900, 400]);
  drawWindows(svg, [30, 60], [250, 330], [4, 5], [ink.night, ink.indigo, ink.denim, ink.marigold], 6);
  svg.glow(rect(0, 0, 1280, 720), ink.brick, [720, 380], 560, 1.1);
  svg.line(curve([-20, 60], [300, 130], [640, 60], [980, 130], [1300, 50]), ink.plum, 5);
  for (const [x, y] of [
    [140, 104],
    [310, 130],
    [480, 106],
    [800, 100],
    [970, 130],
    [1140, 108],
  ] as const)
    svg.lamp([x, y + 18], 13, ink.paper, ink.marigold, 60, 0.8);
  drawFigure(svg, {
    x: 440,
    y: 770,
    size: 640,
    dress: "shirt",
    mainColour: ink.teal,
    lowerColour: ink.night,
    secondColour: ink.paper,
    headStyle: "cap",
    lean: 8,
    hands: [
      [32, -58],
      [28, -54],
    ],
  });
  // Three flames are stacked from large and dark to small and pale. Their flat lower ends at y 470
  // are covered by the pan that is painted after them.
  const flame =
    "M610 470C560 380 640 330 640 230C700 280 690 330 720 350C730 290 780 250 770 170C850 250 830 330 850 360C870 330 880 310 880 280C930 360 910 430 870 470Z";
  svg.fill(flame, ink.vermilion);
  svg.fill(
    "M650 470C620 410 680 380 680 320C730 360 720 390 745 400C760 360 780 340 776 290C830 350 810 400 820 420C840 410 845 390 846 380C870 420 860 450 840 470Z",
    ink.marigold,
  );
  svg.fill("M700 470C690 430 725 420 730 400C750 430 760 420 772 390C800 430 800 450 790 470Z", ink.paper);
  svg.fill("M580 418L940 418Q900 520 760 520Q620 520 580 418Z", ink.night);
  svg.line(polyline([580, 420], [940, 420]), ink.denim, 9);
  svg.line(polyline([600, 430], [500, 412]), ink.clay, 17);
  repeat(18, (i) => {
    // The pieces fly in an arch over the pan: `a` sets the position across, from x 648 to 952, and
    // the sine sets the height. At `a` = 0.5 a piece rises by the full 150 to 330 units, at 0.12
    // by only about 37 percent of that.
    const a = random.between(0.12, 0.88);
    const at: Point = [600 + a * 400, 420 - Math.sin(a * Math.PI) * random.between(150, 330)];
    // The piece is drawn around 0, 0 so that it turns about its own middle before it is put in
    // place.
    svg.place({ x: at[0], y: at[1], rotation: random.between(0, 180) }, () =>
      svg.fill(
        blob([-12, -4], [0, -8], [12, -3], [8, 6], [-8, 6]),
        [ink.paper, ink.marigold, ink.sea][i % 3] as string,
      ),
    );
  });
  // The counter covers the cook's lower body, and its top board, painted last, also hides the
  // bottom of the pan.
  svg.fill(rect(330, 520, 970, 220), ink.vermilion);
  svg.shade(rect(330, 520, 970, 220), ink.plum, [1280, 740], [760, 530]);
  svg.fill(rect(310, 506, 1010, 22), ink.sand);
  repeat(8, (i) =>
    svg.fill(
      polygon([400 + i * 116, 574], [444 + i * 116, 630], [400 + i * 116, 686], [356 + i * 116, 630]),
      i % 2 ? ink.marigold : ink.teal,
    ),
  );
  drawPot(svg, [1080, 508], 130, ink.clay, ink.umber);
  repeat(4, (i) => svg.fill(rect(1168, 486 - i * 13, 84, 9), i % 2 ? ink.paper : ink.mist));
}

export function housingTowers(svg: SvgDrawing) {
  const random = createRandom(25);
  svg.background(ink.clay);
  svg.shade(rect(0, 0, 900, 1200), ink.marigold, [0, 0], [560, 620], 1.7);
  svg.shade(rect(0, 0, 900, 1200), ink.plum, [900, 1240], [420, 700], 1.7);
  const cloth = [ink.vermilion, ink.paper, ink.sea, ink.marigold, ink.rose, ink.denim];
  repeat(6, (row) =>
    repeat(3, (column) => {
      const [x, y] = [54 + column * 280, 30 + row * 206];
      // Arithmetic picks the lit windows, so the pattern does not depend on the random numbers.
      // Row 0 gives 0, 3 and 6, which lights only its first column.
      const isLit = (row * 5 + column * 3) % 7 < 3;
      svg.fill(rect(x, y, 232, 158), isLit ? ink.marigold : ink.night);
      if (isLit) svg.shade(rect(x, y, 232, 158), ink.paper, [x + 60, y + 20], [x + 190, y + 150], 0.9);
      else svg.fill(polygon([x, y], [x + 90, y], [x, y + 110]), ink.indigo);
      svg.line(polyline([x + 116, y], [x + 116, y + 150]), isLit ? ink.clay : ink.teal, 6);
      // This cell has an odd sum, 2 + 1, so it would also get washing. Testing it first keeps the
      // clothes out of her window.
      const hasWoman = row === 2 && column === 1;
      if (hasWoman)
        svg.clip(rect(x, y, 232, 158), () =>
          drawFigure(svg, {
            x: x + 96,
            y: y + 232,
            size: 216,
            mainColour: ink.vermilion,
            secondColour: ink.teal,
            headStyle: "bun",
            hands: [
              [24, -52],
              [20, -50],
            ],
          }),
        );
      else if ((row + column) % 2) {
        svg.line(curve([x - 6, y + 30], [x + 116, y + 42], [x + 238, y + 30]), ink.paper, 3);
        // Pieces are hung from left to right with gaps of 9 until the next would start at `x +
        // 190` or beyond. Their number depends on the random widths, so each line affects the
        // washing in all cells after it.
        for (let at = x + 8; at < x + 190;) {
          const w = random.between(26, 52);
          svg.fill(
            polygon(
              [at, y + 37],
              [at + w, y + 38],
              [at + w - 3, y + random.between(84, 122)],
              [at + 3, y + random.between(84, 122)],
            ),
            random.pick(cloth),
          );
          at += w + 9;
        }
      }
      // The balcony front follows the window's contents and hides the figure's lower part. Washing
      // ends at `y + 122` at most, just above it.
      svg.fill(rect(x - 16, y + 124, 264, 52), ink.rose);
      svg.fill(rect(x - 16, y + 160, 264, 16), ink.brick);
      repeat(11, (i) => svg.fill(rect(x - 4 + i * 22, y + 134, 8, 30), ink.plum));
      // With six rows and three columns this holds only in the middle column of rows 0, 2 and 4,
      // so three windows get a plant.
      if ((row * 2 + column) % 4 === 1) {
        svg.fill(polygon([x + 176, y + 96], [x + 218, y + 96], [x + 212, y + 126], [x + 182, y + 126]), ink.vermilion);
        for (const lean of [-24, -8, 10, 26])
          svg.line(curve([x + 197, y + 96], [x + 197 + lean * 0.4, y + 70], [x + 197 + lean, y + 56]), ink.sea, 7);
      }
    }),
  );
  svg.shade(areaBelowCurve(1220, [-20, 1100], [900, 900]), ink.night, [900, 1240], [600, 900], 0.6);
}
