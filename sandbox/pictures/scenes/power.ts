/*
 * Draws five scenes about energy and networks, each built from back to front on the SvgDrawing it
 * receives. Depth comes from two sources: hills, rings and figures that overlap in call order, and
 * createPerspective surfaces on which rows of panels or racks are placed by fractions from 0 to 1.
 * Small local functions turn such a fraction or an index into points, so repeated parts shrink and
 * line up together. The first four scenes are laid out for a 1280 by 720 canvas, and the phone
 * tower for a tall one 900 wide.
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
import { drawBird } from "../kit/things";

export function solarField(svg: SvgDrawing) {
  svg.background(ink.vermilion);
  svg.shade(rect(0, 0, 1280, 260), ink.marigold, [760, 240], [760, 20]);
  svg.lamp([430, 130], 46, ink.paper, ink.marigold, 220, 0.9);
  svg.fill(areaBelowCurve(740, [-20, 190], [300, 170], [700, 196], [1000, 150], [1300, 184]), ink.brick);
  const earth = rect(-20, 200, 1320, 540);
  svg.fill(earth, ink.clay);
  svg.shade(earth, ink.sand, [760, 720], [760, 220]);
  // Takes the left and right x of a field's near and far edges. On the surface, u runs across the
  // field and v from near (0) to far. Eight rows start 0.125 apart and are 0.094 deep, leaving
  // 0.031 of bare ground between them; the last ends at 0.969, still inside the surface.
  const drawPanels = (near: [number, number], far: [number, number]) => {
    const surface = createPerspective([near[0], 790], [near[1], 790], [far[1], 206], [far[0], 206], 5);
    repeat(8, (i) => {
      const v = i / 8;
      const panel = surface.patch(0, v, 1, 0.094);
      const [a, b] = [surface.at(0, v), surface.at(1, v)];
      // The front face hangs lower on near rows: 69 units at v 0, but about 5.4 at v 0.875. The
      // constant 5 keeps the farthest rows from losing their thickness.
      const drop = 64 * (1 - v) ** 2.4 + 5;
      svg.fill(polygon(a, b, [b[0], b[1] + drop], [a[0], a[1] + drop]), ink.plum);
      svg.fill(panel, ink.indigo);
      svg.shade(panel, ink.denim, surface.at(0.1, v + 0.1), surface.at(0.75, v), 0.95);
      repeat(5, (k) =>
        svg.line(polyline(surface.at((k + 1) / 6, v), surface.at((k + 1) / 6, v + 0.094)), ink.mist, 3.4 - v * 2.4),
      );
      svg.line(polyline(surface.at(0, v + 0.047), surface.at(1, v + 0.047)), ink.mist, 3.4 - v * 2.4);
      svg.line(polyline(a, b), ink.paper, 6 - v * 4.6);
    });
  };
  // Both fields are 1090 wide in front and 320 at the back, and the path between them narrows from
  // 540 to 80. The worker stands in that path, so moving an edge may put panels behind the feet.
  drawPanels([-620, 470], [380, 700]);
  drawPanels([1010, 2100], [780, 1100]);
  const worker: Figure = {
    x: 752,
    y: 580,
    size: 330,
    dress: "shirt",
    mainColour: ink.marigold,
    secondColour: ink.paper,
    lowerColour: ink.night,
    headStyle: "cap",
    step: 16,
    flip: true,
    hands: [
      [10, -50],
      [-9, -50],
    ],
  };
  drawFigureShadow(svg, worker, [0.3, 0.42], ink.plum);
  drawFigure(svg, worker);
}

/**
 * The point is the hub, and size scales the blades, which reach 0.72 of it: about 403 units at
 * size 560. The mast's height comes from ground alone, the y of its foot, while its width follows
 * size.
 */
function drawTurbine(
  svg: SvgDrawing,
  [x, y]: Point,
  size: number,
  rotation: number,
  colour: string,
  dark: string,
  ground: number,
) {
  const mast = polygon(
    [x - size * 0.018, y],
    [x + size * 0.018, y],
    [x + size * 0.045, ground],
    [x - size * 0.045, ground],
  );
  svg.fill(mast, colour);
  svg.fill(polygon([x, y], [x + size * 0.018, y], [x + size * 0.045, ground], [x, ground]), dark);
  for (const a of [0, 120, 240]) {
    svg.place({ x, y, rotation: rotation + a, scale: size }, () => {
      svg.fill("M-.02 0C-.07 -.18 -.05 -.3 0 -.72L.018 -.72L.026 0Z", colour);
      svg.fill("M.004 0L.006 -.72L.018 -.72L.026 0Z", dark);
    });
  }
  // Drawn last to cover the roots of the three blades, which meet at the hub.
  svg.fill(ellipse(x, y, size * 0.045), dark);
}

export function windTurbines(svg: SvgDrawing) {
  svg.background(ink.sea);
  svg.shade(rect(0, 0, 1280, 620), ink.paper, [300, 560], [560, 80]);
  svg.fill(areaBelowCurve(740, [-20, 470], [260, 420], [560, 480], [900, 410], [1300, 460]), ink.denim);
  // Each turbine follows the hill it stands on and precedes the next one. Its foot lies lower than
  // the nearby crest, here 450 against a crest point at y 420, so the mast seems planted in the
  // slope.
  drawTurbine(svg, [210, 300], 190, 18, ink.paper, ink.denim, 450);
  drawTurbine(svg, [480, 250], 260, 50, ink.paper, ink.denim, 480);
  const middle = areaBelowCurve(740, [-20, 570], [300, 520], [700, 560], [1300, 430]);
  svg.fill(middle, ink.marigold);
  svg.shade(middle, ink.clay, [0, 720], [500, 520]);
  drawTurbine(svg, [930, 190], 560, 24, ink.paper, ink.teal, 530);
  const ridge = areaBelowCurve(740, [-20, 640], [260, 622], [620, 590], [940, 640], [1300, 610]);
  svg.fill(ridge, ink.brick);
  svg.shade(ridge, ink.plum, [640, 760], [640, 610]);
  drawFigure(svg, {
    x: 650,
    y: 606,
    size: 210,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    lowerColour: ink.paper,
    headStyle: "turban",
    hands: [
      [18, -54],
      [-8, -50],
    ],
  });
  svg.line(polyline([690, 480], [694, 606]), ink.night, 5);
  for (const [x, y, size, colour] of [
    [330, 630, 1, ink.night],
    [440, 618, 0.85, ink.paper],
    [530, 612, 0.9, ink.night],
    [230, 640, 0.9, ink.paper],
  ] as const) {
    // The origin is on the ground between the feet, so scaling keeps the animal standing at y.
    // Mirroring is tied to the x value 440: moving that animal without changing this test turns it
    // round.
    svg.place({ x, y, scale: size, flip: x === 440 }, () => {
      svg.fill(
        blob(
          [-34, -46],
          [0, -50],
          [26, -52],
          [40, -74],
          [58, -68],
          [60, -58],
          [44, -52],
          [34, -28],
          [0, -22],
          [-32, -24],
        ),
        colour,
      );
      for (const leg of [-28, -18, 18, 28]) svg.line(polyline([leg, -28], [leg, 0]), colour, 5);
      svg.line(curve([44, -72], [36, -84], [28, -84]), colour, 4);
    });
  }
}

export function coalMine(svg: SvgDrawing) {
  svg.background(ink.rose);
  svg.shade(rect(0, 0, 1280, 170), ink.vermilion, [1280, 0], [500, 130]);
  svg.fill(polygon([900, 130], [930, 40], [946, 40], [1120, 10], [1124, 18], [960, 66], [990, 130]), ink.night);
  svg.line(polyline([1120, 14], [1130, 90]), ink.night, 3);
  svg.fill(rect(-20, 120, 1320, 640), ink.clay);
  svg.shade(rect(-20, 120, 1320, 200), ink.marigold, [0, 120], [600, 240]);
  const colours = [ink.brick, ink.umber, ink.plum, ink.night, ink.plum, ink.night, ink.night];
  // Ring i is an uneven ellipse, lower and smaller than the last. Before the wobble, ring 0 has
  // centre [640, 420] and radii 740 and 268; ring 6 has [724, 522] and 188 and 70. The top edge
  // drops 50 units per step while the bottom rises 16, which gives the slanted view into the pit.
  // The wobble depends on k and i alone, so the three calls for one ring return the same outline.
  const ring = (i: number) => {
    const [cx, cy, rx, ry] = [640 + i * 14, 420 + i * 17, 740 - i * 92, 268 - i * 33];
    return blob(
      ...Array.from({ length: 14 }, (_, k): Point => {
        const a = (k / 14) * Math.PI * 2;
        const wobble = 1 + 0.05 * Math.sin(k * 2.4 + i * 0.5);
        return [cx + Math.cos(a) * rx * wobble, cy + Math.sin(a) * ry * wobble];
      }),
    );
  };
  // Outer rings come first, so each inner one leaves just a terrace of its predecessor showing.
  // The count must match the seven colours, or the cast would hide an undefined entry.
  repeat(7, (i) => {
    svg.fill(ring(i), colours[i] as string);
    svg.shade(
      ring(i),
      i < 3 ? ink.night : ink.brick,
      i < 3 ? [1200, 300] : [100, 500],
      i < 3 ? [500, 420] : [620, 480],
      0.9,
    );
    svg.line(ring(i), i % 2 ? ink.clay : ink.rose, 5 - i * 0.4);
  });
  svg.fill(ellipse(728, 540, 110, 24), ink.teal);
  svg.fill(ellipse(706, 534, 64, 8), ink.sea);
  for (const [x, y, size, flip] of [
    [356, 274, 0.62, false],
    [952, 330, 0.74, true],
    [330, 470, 0.95, false],
    [920, 596, 1.15, true],
  ] as const) {
    svg.place({ x, y, scale: size, flip }, () => {
      // The beam starts at x 62, the front edge of the cab, and turns with the truck because flip
      // applies to the whole group.
      svg.shade(polygon([62, -16], [230, -46], [230, 34]), ink.marigold, [62, -10], [220, -6]);
      svg.fill(polygon([-60, -50], [26, -50], [14, -14], [-48, -14]), ink.marigold);
      svg.fill(blob([-50, -50], [-20, -66], [16, -50]), ink.night);
      svg.fill(roundedRect(24, -42, 38, 34, 5), ink.vermilion);
      svg.fill(rect(40, -36, 18, 14), ink.paper);
      for (const wheel of [-34, 40]) {
        svg.fill(ellipse(wheel, -4, 15), ink.night);
        svg.fill(ellipse(wheel, -4, 5), ink.sand);
      }
    });
  }
}

export function dataCentre(svg: SvgDrawing) {
  const random = createRandom(31);
  svg.background(ink.night);
  const farWall = [
    [560, 400],
    [720, 400],
    [720, 250],
    [560, 250],
  ] as const;
  svg.fill(polygon(...farWall), ink.paper);
  // The far wall lists its corners from bottom left round to top left. The floor takes the bottom
  // pair in reverse, since going on from the near right corner to the far left one would cross the
  // outline over itself.
  const floor = polygon([-300, 900], [1580, 900], farWall[1], farWall[0]);
  svg.fill(floor, ink.teal);
  svg.shade(floor, ink.night, [640, 760], [640, 430]);
  svg.shade(polygon([420, 760], [860, 760], [700, 400], [580, 400]), ink.mist, [640, 400], [640, 720]);
  const ceiling = polygon([-300, -260], [1580, -260], farWall[2], farWall[3]);
  svg.fill(ceiling, ink.indigo);
  repeat(5, (i) => {
    // Here t is the depth along the ceiling, and its steps shrink towards the far wall. At 0.58
    // the light is 260 wide, sits at y 40 and is 19.8 high.
    const t = [0.1, 0.38, 0.58, 0.72, 0.83][i] as number;
    const [w, y] = [(1 - t) * 500 + 50, -250 + t * 500];
    svg.fill(
      polygon(
        [640 - w * 0.5, y],
        [640 + w * 0.5, y],
        [640 + w * 0.46, y + 40 * (1 - t) + 3],
        [640 - w * 0.46, y + 40 * (1 - t) + 3],
      ),
      ink.paper,
    );
  });
  for (const side of [-1, 1]) {
    const x = (v: number) => 640 + side * v;
    // The corners start at the near floor, so on this surface u climbs from floor to ceiling and v
    // runs into the distance. The x helper mirrors both walls about 640, and x(80) gives 560 or
    // 720, the edges of the far wall.
    const wall = createPerspective([x(900), 890], [x(900), -250], [x(80), 250], [x(80), 400], 4.5);
    svg.fill(wall.patch(0, 0, 1, 1), ink.indigo);
    svg.shade(wall.patch(0, 0, 1, 1), ink.night, [x(700), 300], [x(90), 300]);
    repeat(9, (i) => {
      const v = i / 9;
      svg.fill(wall.patch(0.05, v + 0.006, 0.9, 0.094), i % 2 ? ink.night : ink.plum);
      repeat(13, (k) => {
        svg.line(
          polyline(wall.at(0.1 + k * 0.064, v + 0.016), wall.at(0.1 + k * 0.064, v + 0.09)),
          ink.denim,
          2.6 - v * 2,
        );
        // About six in ten shelves get a light. Both walls share one generator, so their patterns
        // differ although their geometry is mirrored.
        if (random.between(0, 1) > 0.4)
          svg.fill(
            wall.patch(0.115 + k * 0.064, v + 0.02 + random.between(0, 0.03), 0.026, 0.014),
            random.pick([ink.marigold, ink.sea, ink.marigold, ink.vermilion]),
          );
      });
    });
  }
  drawFigure(svg, {
    x: 650,
    y: 620,
    size: 400,
    dress: "shirt",
    mainColour: ink.vermilion,
    lowerColour: ink.night,
    headStyle: "bun",
    hands: [
      [28, -60],
      [24, -58],
    ],
  });
  svg.fill(polygon([716, 372], [796, 364], [802, 376], [722, 386]), ink.paper);
  svg.fill(polygon([796, 364], [822, 304], [830, 308], [802, 376]), ink.mist);
}

export function phoneTower(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 900, 1000), ink.marigold, [450, 960], [450, 560], 1.5);
  svg.shade(rect(0, 0, 900, 600), ink.night, [450, -60], [450, 420], 1.6);
  svg.fill(areaBelowCurve(1220, [-20, 850], [200, 780], [460, 850], [700, 790], [920, 840]), ink.denim);
  const hill = areaBelowCurve(1220, [-20, 1010], [260, 930], [560, 850], [760, 880], [920, 960]);
  // Gives a point on one leg: t 0 is the top at y 120, 14 units from the centre line, and t 1 the
  // foot at y 870, 110 units out.
  const leg = (t: number, side: number): Point => [600 + side * (14 + t * 96), 120 + t * 750];
  repeat(11, (i) => {
    // The power 1.15 crowds the braces towards the top: the first section is about 48 units high
    // and the last about 78. The end values stay exactly 0 and 1, so the lattice fits the legs.
    const [a, b] = [(i / 11) ** 1.15, ((i + 1) / 11) ** 1.15];
    svg.line(polyline(leg(a, -1), leg(b, 1)), ink.vermilion, 7);
    svg.line(polyline(leg(a, 1), leg(b, -1)), ink.vermilion, 7);
    svg.line(polyline(leg(b, -1), leg(b, 1)), ink.paper, 7);
  });
  for (const side of [-1, 1]) svg.line(polyline(leg(0, side), leg(1, side)), ink.paper, 13);
  svg.line(polyline([600, 130], [600, 40]), ink.paper, 8);
  svg.lamp([600, 36], 10, ink.vermilion, ink.vermilion, 80);
  for (const [x, y] of [
    [548, 150],
    [630, 150],
    [536, 240],
    [644, 240],
  ] as const)
    svg.fill(roundedRect(x, y, 22, 74, 5), ink.paper);
  svg.fill(ellipse(560, 370, 34), ink.paper);
  svg.fill(ellipse(566, 372, 22), ink.denim);
  // Filled after the tower so that the slope overlaps its base, whose feet at y 870 lie close to
  // the crest.
  svg.fill(hill, ink.brick);
  svg.shade(hill, ink.plum, [700, 1240], [420, 900]);
  for (const [x, y, w] of [
    [640, 1060, 130],
    [770, 1010, 100],
    [800, 1110, 150],
  ] as const) {
    // Walls, roof and door all scale with w. The door starts 0.18 w down and is 0.37 w high, which
    // ends it level with the wall at 0.55 w.
    svg.fill(rect(x, y, w, w * 0.55), ink.sand);
    svg.fill(
      polygon([x - 14, y + 4], [x + w * 0.3, y - w * 0.34], [x + w * 0.7, y - w * 0.34], [x + w + 14, y + 4]),
      ink.night,
    );
    svg.fill(rect(x + w * 0.4, y + w * 0.18, w * 0.2, w * 0.37), ink.vermilion);
  }
  svg.fill(areaBelowCurve(1220, [-20, 1050], [200, 1030], [420, 1110], [560, 1220]), ink.night);
  drawFigure(svg, {
    x: 240,
    y: 1050,
    size: 400,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.marigold,
    lowerColour: ink.paper,
    headStyle: "turban",
    hands: [
      [22, -112],
      [10, -52],
    ],
  });
  svg.glow(ellipse(334, 590, 130), ink.paper, [334, 590], 130, 0.8);
  svg.fill(roundedRect(320, 560, 30, 52, 6), ink.night);
  svg.fill(rect(325, 567, 20, 36), ink.paper);
  drawBird(svg, [220, 360], 26, ink.night);
  drawBird(svg, [290, 330], 18, ink.night);
}
