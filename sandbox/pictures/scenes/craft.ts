/*
 * Paints a weaver at a loom and a potter at a wheel, each as a run of calls on the SvgDrawing
 * passed in. The calls go from back to front, so statement order is depth order: what a person
 * works on comes after the figure and overlaps it. Positions are absolute, so moving a figure
 * means moving its tools as well.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import { drawFigure } from "../kit/figure";
import { ink } from "../kit/inks";
import { blob, ellipse, polygon, rect, polyline, repeat } from "../kit/path";

export function loomWeaver(svg: SvgDrawing) {
  svg.background(ink.plum);
  const light = polygon([900, 40], [1090, 240], [700, 740], [100, 740]);
  svg.shade(light, ink.marigold, [1000, 120], [420, 560], 0.8);
  svg.fill(rect(900, 40, 190, 200), ink.marigold);
  svg.fill(rect(990, 40, 10, 200), ink.plum);
  svg.fill(rect(900, 134, 190, 9), ink.plum);
  drawFigure(svg, {
    x: 700,
    y: 520,
    size: 820,
    dress: "kurta",
    mainColour: ink.paper,
    secondColour: ink.vermilion,
    shadowColour: ink.plum,
    headStyle: "turban",
    lean: 20,
    isSitting: true,
    flip: true,
    hands: [
      [36, -18],
      [30, -15],
    ],
  });
  svg.fill(polygon([60, 410], [1220, 410], [1400, 760], [-120, 760]), ink.night);
  const colours = [ink.vermilion, ink.marigold, ink.vermilion, ink.paper, ink.teal, ink.sea];
  // Threads are 19 apart at the top and 28.4 at the bottom, so they fan out towards the viewer.
  // The colour changes after three threads: 0 to 2 take index 0, 3 to 5 take index 1, and thread
  // 18 is back at 0 because 6 % 6 is 0.
  repeat(58, (i) =>
    svg.line(polyline([100 + i * 19, 420], [-180 + i * 28.4, 740]), colours[Math.floor(i / 3) % 6] as string, 5),
  );
  // The beam covers y 396 to 426 and has to follow the threads, whose upper ends at y 420 it
  // hides.
  svg.fill(rect(40, 396, 1200, 30), ink.clay);
  svg.fill(rect(40, 414, 1200, 12), ink.umber);
}

export function potter(svg: SvgDrawing) {
  svg.background(ink.teal);
  svg.shade(rect(0, 0, 1000, 1000), ink.night, [0, 900], [560, 300]);
  svg.fill(ellipse(640, 300, 236), ink.marigold);
  svg.shade(ellipse(640, 300, 236), ink.paper, [700, 160], [560, 420], 0.9);
  svg.fill(rect(-20, 800, 1040, 220), ink.umber);
  svg.shade(rect(-20, 800, 1040, 220), ink.night, [0, 1000], [620, 800]);
  drawFigure(svg, {
    x: 270,
    y: 872,
    size: 1200,
    dress: "shirt",
    mainColour: ink.paper,
    lowerColour: ink.vermilion,
    shadowColour: ink.plum,
    secondColour: ink.vermilion,
    headStyle: "turban",
    lean: 20,
    isSitting: true,
    hands: [
      [33, -31],
      [26, -24],
    ],
  });
  svg.fill(ellipse(630, 876, 270, 62), ink.night);
  svg.fill(ellipse(630, 850, 262, 56), ink.denim);
  svg.fill(ellipse(630, 848, 200, 40), ink.indigo);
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
  svg.fill(jar, ink.clay);
  svg.shade(jar, ink.umber, [470, 760], [670, 620]);
  svg.shade(jar, ink.marigold, [790, 560], [690, 640], 0.9);
  // The bands run from x 440 to 820, wider than the jar, and the clip trims them to its outline.
  svg.clip(jar, () =>
    repeat(7, (i) => svg.line(`M440 ${540 + i * 46}Q630 ${576 + i * 46} 820 ${540 + i * 46}`, ink.brick, 4)),
  );
  svg.fill(ellipse(630, 458, 88, 15), ink.umber);
  // the near hand rests on the clay
  for (const [i, y] of [596, 618, 640].entries())
    svg.line(polyline([536 - i * 4, y - 14], [600 - i * 8, y - 2]), ink.skin, 21);
}
