/*
 * Four scenes of public life are painted on a wide canvas: a vote dropped into a ballot box, a
 * climb up pillared steps, a court hearing and a march with placards. The functions return nothing
 * and keep no state; they add shapes to the given drawing from the back forwards, so the order of
 * calls decides what hides what. Repeated parts such as columns, steps and marchers are computed
 * from a loop index. Where a figure casts a shadow, one constant feeds both calls, so the pose and
 * the shadow cannot drift apart.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure, drawFigureShadow, type Figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, curve, ellipse, polygon, rect, polyline, repeat } from "../kit/path";

export function ballotBox(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 1280, 720), ink.vermilion, [1280, 720], [300, 60], 0.9);
  svg.fill(polygon([-20, 560], [1300, 560], [1300, 740], [-20, 740]), ink.brick);
  svg.fill(polygon([860, 560], [1300, 640], [1300, 740], [860, 740]), ink.plum);
  const front = polygon([330, 410], [860, 410], [840, 740], [350, 740]);
  // The lid shares the edge from (330, 410) to (860, 410) with the front, so those two corners
  // must be moved in both shapes.
  const top = polygon([330, 410], [430, 330], [780, 330], [860, 410]);
  svg.fill(front, ink.indigo);
  svg.shade(front, ink.night, [860, 500], [400, 440]);
  svg.fill(top, ink.denim);
  svg.fill(polygon([470, 362], [732, 362], [744, 378], [460, 378]), ink.night);
  svg.fill(polygon([336, 500], [854, 500], [852, 540], [338, 540]), ink.paper);
  svg.fill(ellipse(596, 522, 46), ink.vermilion);
  svg.fill(ellipse(596, 522, 26), ink.brick);
  // The ballot's lower edge at y 371 falls within the slot, which spans 362 to 378, and is
  // narrower than it. That, and being drawn after the slot, makes the paper look half inserted.
  const paper = polygon([505, 150], [700, 128], [718, 371], [484, 371]);
  svg.fill(paper, ink.paper);
  svg.shade(paper, ink.rose, [700, 380], [560, 200], 0.8);
  repeat(3, (i) => svg.line(polyline([528, 214 + i * 44], [600, 207 + i * 44]), ink.denim, 7));
  // the back of the hand, then its fingers, then the thumb in front
  svg.fill(polygon([1000, -30], [1300, -30], [1300, 200], [930, 190]), ink.paper);
  svg.fill(polygon([1140, -30], [1300, -30], [1300, 210], [1060, 196]), ink.mist);
  svg.fill(blob([1010, 10], [900, 6], [800, 40], [752, 110], [790, 200], [900, 214], [990, 180]), ink.skin);
  // A row holds three points of one finger as x, y pairs, from the hand out to the tip. The const
  // assertion fixes the length at six, so the destructured values are known to be numbers.
  const fingers = [
    [842, 190, 752, 232, 690, 236],
    [820, 160, 730, 196, 664, 196],
    [806, 122, 716, 152, 650, 150],
  ] as const;
  fingers.forEach(([a, b, c, d, e, f]) => {
    // The dark stroke is 4 wider and 4 lower than the skin stroke over it. It covers -17 to 25
    // around the centre line against -19 to 19, so a rim of 6 shows below the finger and none
    // above.
    svg.line(curve([a, b + 4], [c, d + 4], [e, f + 4]), ink.umber, 42);
    svg.line(curve([a, b], [c, d], [e, f]), ink.skin, 38);
  });
  svg.line(curve([840, 70], [720, 84], [628, 112]), ink.umber, 46);
  svg.line(curve([840, 66], [720, 78], [628, 106]), ink.skin, 42);
  svg.line(polyline([650, 98], [634, 103]), ink.night, 40);
  svg.line(polyline([624, 106], [616, 110]), ink.rose, 18);
}

export function parliamentSteps(svg: SvgDrawing) {
  svg.background(ink.plum);
  svg.fill(rect(-20, -20, 1320, 74), ink.sand);
  svg.fill(rect(-20, 54, 1320, 16), ink.clay);
  repeat(7, (i) => {
    const x = -40 + i * 210;
    const column = polygon([x, 70], [x + 104, 70], [x + 112, 412], [x - 8, 412]);
    svg.fill(column, ink.paper);
    svg.shade(column, ink.brick, [x + 126, 240], [x + 28, 240]);
    // The grooves spread with the shaft, which widens from 104 to 120: they are 26 apart at the
    // top (x + 24, 50, 76) and 28 apart at the foot (x + 22, 50, 78).
    repeat(3, (k) => svg.line(polyline([x + 24 + k * 26, 92], [x + 22 + k * 28, 392]), ink.clay, 3.4));
    // Both blocks are painted after the shaft and grooves to cover their ends.
    svg.fill(rect(x - 14, 66, 132, 24), ink.sand);
    svg.fill(rect(x - 20, 396, 144, 24), ink.sand);
  });
  repeat(8, (i) => {
    // The squared term makes the steps grow towards the viewer: step 0 starts at y 416 with height
    // 24, step 1 at 442.8 with height 29.6. Changing one formula without the other opens gaps or
    // overlaps. The upper half becomes the tread and the lower half the riser, with 2 extra units
    // to hide the seam.
    const [y, h] = [416 + i * 24 + i * i * 2.8, 24 + i * 5.6];
    svg.fill(rect(-20, y, 1320, h * 0.5 + 2), ink.paper);
    svg.fill(rect(-20, y + h * 0.5, 1320, h * 0.5 + 2), ink.marigold);
    svg.shade(rect(-20, y + h * 0.5, 1320, h * 0.5 + 2), ink.vermilion, [1280, y], [200, y]);
  });
  const shade = polygon([-20, 416], [330, 416], [80, 740], [-20, 740]);
  svg.fill(shade, ink.plum, { opacity: 0.62 });
  const climber: Figure = {
    x: 700,
    y: 560,
    size: 200,
    dress: "kurta",
    mainColour: ink.vermilion,
    secondColour: ink.night,
    lowerColour: ink.night,
    headStyle: "grey",
    step: 15,
    hands: [
      [12, -54],
      [-10, -52],
    ],
  };
  drawFigureShadow(svg, climber, [1.5, 0.42], ink.plum, 0.8);
  drawFigure(svg, climber);
}

export function courtroom(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1280, 720), ink.night, [0, 300], [700, 300]);
  svg.fill(polygon([1010, 40], [1110, 20], [1110, 220], [1010, 226]), ink.paper);
  svg.line(polyline([1060, 28], [1060, 224]), ink.teal, 7);
  svg.line(polyline([1010, 132], [1110, 122]), ink.teal, 7);
  // The beam starts at two opposite corners of the window and gets only shading, no solid fill, so
  // the wall stays visible through it. The floor painted next covers its lower end, which is why
  // the pool of light is drawn again on top.
  const beam = polygon([1010, 40], [1110, 220], [800, 740], [330, 740]);
  svg.shade(beam, ink.marigold, [1060, 100], [520, 760], 0.85);
  svg.fill(rect(-20, 640, 1320, 100), ink.umber);
  svg.shade(polygon([380, 640], [900, 640], [840, 740], [300, 740]), ink.marigold, [640, 640], [560, 760], 0.9);
  svg.fill(polygon([130, 30], [270, 30], [280, 250], [120, 250]), ink.brick);
  // The judge comes before the bench, so the bench, whose top is at y 262, hides the body below
  // that height.
  drawFigure(svg, {
    x: 196,
    y: 470,
    size: 370,
    dress: "gown",
    mainColour: ink.night,
    secondColour: ink.paper,
    headStyle: "grey",
    hands: [
      [28, -56],
      [24, -54],
    ],
  });
  const bench = polygon([-20, 280], [430, 280], [430, 640], [-20, 640]);
  svg.fill(bench, ink.brick);
  svg.shade(bench, ink.plum, [-20, 600], [420, 330]);
  svg.fill(rect(-20, 262, 470, 24), ink.clay);
  repeat(3, (i) => {
    svg.fill(rect(20 + i * 136, 330, 104, 270), ink.umber);
    svg.line(polyline([20 + i * 136, 600], [124 + i * 136, 600], [124 + i * 136, 330]), ink.clay, 5);
  });
  const lawyer: Figure = {
    x: 700,
    y: 690,
    size: 480,
    dress: "gown",
    mainColour: ink.night,
    shadowColour: ink.night,
    headStyle: "bun",
    flip: true,
    hands: [
      [30, -72],
      [10, -50],
    ],
  };
  drawFigureShadow(svg, lawyer, [-0.5, 0.1], ink.plum, 0.7);
  // The glow lies between the shadow and the lawyer, lighting the surroundings without washing out
  // the dark gown.
  svg.glow(ellipse(690, 440, 260), ink.marigold, [690, 420], 260, 0.6);
  drawFigure(svg, lawyer);
  svg.fill(polygon([1010, 500], [1300, 500], [1300, 740], [1010, 740]), ink.plum);
  svg.fill(rect(996, 484, 320, 22), ink.clay);
  // The books are 17 high and 20 apart, the lowest ending at y 483, just above the table top at
  // 484. They narrow from 150 to 136 to 122. The index stays within 0 to 2, so the lookup finds a
  // colour and the cast only satisfies the type checker.
  repeat(3, (i) =>
    svg.fill(rect(1070 + i * 4, 466 - i * 20, 150 - i * 14, 17), [ink.paper, ink.vermilion, ink.sand][i] as string),
  );
}

export function protestMarch(svg: SvgDrawing) {
  svg.background(ink.marigold);
  svg.shade(rect(0, 0, 1280, 460), ink.paper, [340, 420], [700, 40], 0.9);
  for (const [x, y, w] of [
    [-20, 170, 170],
    [150, 240, 130],
    [1010, 210, 130],
    [1140, 130, 180],
  ] as const)
    svg.fill(rect(x, y, w, 500), ink.rose);
  const flag =
    "M620 34C720 -6 800 84 900 44C950 26 980 22 1010 30L1000 232C930 214 880 262 800 262C720 262 690 206 622 236Z";
  // Draws one line of marchers spread over a width of 1320, so 12 of them stand 110 apart. Sizes
  // and offsets scale with the size argument, which lets one routine serve near and distant rows.
  // An index in placards that is not below count has no effect.
  const row = (
    y: number,
    size: number,
    count: number,
    colours: readonly string[],
    start: number,
    placards: readonly number[],
  ) =>
    repeat(count, (i) => {
      const x = start + (i * 1320) / count;
      const heads = ["short", "scarf", "bun", "turban", "braid", "cap", "grey"] as const;
      const raised = placards.includes(i);
      if (raised) {
        // The pole rises to 1.42 times the figure's size above y: for size 300 at y 560 the top is
        // at 134. The board is then drawn around that point as its origin, tilted by -5, 0 or 5 in
        // turn.
        const top = y - size * 1.42;
        svg.line(polyline([x + size * 0.16, y - size * 0.6], [x + size * 0.17, top]), ink.umber, size * 0.022);
        svg.place({ x: x + size * 0.17, y: top, rotation: (i % 3) * 5 - 5 }, () => {
          svg.fill(rect(-size * 0.24, -size * 0.17, size * 0.48, size * 0.31), i % 2 ? ink.paper : ink.mist);
          svg.shade(
            rect(-size * 0.24, -size * 0.17, size * 0.48, size * 0.31),
            ink.rose,
            [size * 0.26, size * 0.2],
            [-size * 0.04, -size * 0.06],
            0.8,
          );
        });
      }
      // These remainders are the positions of scarf, bun and braid in heads, so reordering that
      // list means changing this test too.
      const woman = i % 7 === 1 || i % 7 === 2 || i % 7 === 4;
      drawFigure(svg, {
        x,
        y,
        size,
        dress: woman ? "sari" : "kurta",
        mainColour: colours[i % colours.length],
        secondColour: colours[(i + 2) % colours.length],
        headStyle: heads[i % 7],
        hands: raised
          ? [
              [16, -88],
              [14, -84],
            ]
          : [
              [14, -64],
              [10, -56],
            ],
        lean: 3,
      });
    });
  // Rows go from far to near, with y and size growing. The flag is drawn between the first and
  // second, so the pole rises out of the crowd. The last row stands at y 1010, below the 720 high
  // picture, and shows only its upper part.
  row(560, 300, 12, [ink.clay, ink.brick, ink.clay, ink.rose], 10, [1, 4, 8, 10]);
  svg.line(polyline([616, 20], [640, 560]), ink.night, 10);
  svg.fill(flag, ink.vermilion);
  svg.shade(flag, ink.brick, [820, 280], [760, 70], 0.9);
  row(760, 430, 9, [ink.teal, ink.plum, ink.indigo, ink.brick], -20, [0, 3, 7]);
  row(1010, 600, 7, [ink.night, ink.vermilion, ink.indigo, ink.paper, ink.marigold], 30, []);
}
