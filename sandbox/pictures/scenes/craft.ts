import type { SvgDrawing } from "../kit/SvgDrawing";
import { figure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, ellipse, poly, rect, stroke, times } from "../kit/path";

export function loomWeaver(s: SvgDrawing) {
  s.background(ink.plum);
  const light = poly([900, 40], [1090, 240], [700, 740], [100, 740]);
  s.shade(light, ink.marigold, [1000, 120], [420, 560], 0.8);
  s.fill(rect(900, 40, 190, 200), ink.marigold);
  s.fill(rect(990, 40, 10, 200), ink.plum);
  s.fill(rect(900, 134, 190, 9), ink.plum);
  figure(s, {
    x: 700,
    y: 520,
    size: 820,
    dress: "kurta",
    main: ink.paper,
    second: ink.vermilion,
    dark: ink.plum,
    head: "turban",
    lean: 20,
    sits: true,
    flip: true,
    hands: [
      [36, -18],
      [30, -15],
    ],
  });
  s.fill(poly([60, 410], [1220, 410], [1400, 760], [-120, 760]), ink.night);
  const colours = [ink.vermilion, ink.marigold, ink.vermilion, ink.paper, ink.teal, ink.sea];
  times(58, (i) =>
    s.line(stroke([100 + i * 19, 420], [-180 + i * 28.4, 740]), colours[Math.floor(i / 3) % 6] as string, 5),
  );
  s.fill(rect(40, 396, 1200, 30), ink.clay);
  s.fill(rect(40, 414, 1200, 12), ink.umber);
}

export function potter(s: SvgDrawing) {
  s.background(ink.teal);
  s.shade(rect(0, 0, 1000, 1000), ink.night, [0, 900], [560, 300]);
  s.fill(ellipse(640, 300, 236), ink.marigold);
  s.shade(ellipse(640, 300, 236), ink.paper, [700, 160], [560, 420], 0.9);
  s.fill(rect(-20, 800, 1040, 220), ink.umber);
  s.shade(rect(-20, 800, 1040, 220), ink.night, [0, 1000], [620, 800]);
  figure(s, {
    x: 270,
    y: 872,
    size: 1200,
    dress: "shirt",
    main: ink.paper,
    lower: ink.vermilion,
    dark: ink.plum,
    second: ink.vermilion,
    head: "turban",
    lean: 20,
    sits: true,
    hands: [
      [33, -31],
      [26, -24],
    ],
  });
  s.fill(ellipse(630, 876, 270, 62), ink.night);
  s.fill(ellipse(630, 850, 262, 56), ink.denim);
  s.fill(ellipse(630, 848, 200, 40), ink.indigo);
  const jar = blob(
    [560, 476],
    [536, 452],
    [630, 440],
    [724, 452],
    [700, 476],
    [690, 530],
    [780, 640],
    [730, 800],
    [690, 846],
    [570, 846],
    [530, 800],
    [480, 640],
    [570, 530],
  );
  s.fill(jar, ink.clay);
  s.shade(jar, ink.umber, [470, 760], [670, 620]);
  s.shade(jar, ink.marigold, [790, 560], [690, 640], 0.9);
  s.clip(jar, () =>
    times(7, (i) => s.line(`M440 ${540 + i * 46}Q630 ${576 + i * 46} 820 ${540 + i * 46}`, ink.brick, 4)),
  );
  s.fill(ellipse(630, 458, 88, 15), ink.umber);
  // the near hand rests on the clay
  for (const [i, y] of [596, 618, 640].entries())
    s.line(stroke([536 - i * 4, y - 14], [600 - i * 8, y - 2]), ink.skin, 21);
}
