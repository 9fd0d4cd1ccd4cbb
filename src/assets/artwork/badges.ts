import type { SvgDrawing } from "../../../sandbox/pictures/kit/SvgDrawing";
import { ink } from "../../../sandbox/pictures/kit/inks";
import { curve, ellipse, polygon, polyline } from "../../../sandbox/pictures/kit/path";

/** Side length of a badge, which is shown next to a user's name. */
export const BADGE_SIZE = 96;
const disc = ellipse(48, 48, 46);

/** A feather. */
function brakken(svg: SvgDrawing) {
  svg.fill(disc, ink.vermilion);
  svg.fill("M24 74Q22 34 72 20Q76 62 34 68Z", ink.paper);
  svg.line(polyline([22, 78], [58, 36]), ink.vermilion, 5);
}

/** A swan. */
function svane(svg: SvgDrawing) {
  svg.fill(disc, ink.indigo);
  svg.fill("M18 58Q40 62 48 46Q66 40 80 50Q74 76 46 76Q24 76 18 58Z", ink.paper);
  svg.line(curve([34, 62], [42, 46], [30, 34], [38, 22]), ink.paper, 10);
  svg.fill(polygon([38, 15], [56, 25], [39, 28]), ink.marigold);
}

/** Badges of the subscription tiers, by file name. */
export const badges: Readonly<Record<string, (svg: SvgDrawing) => void>> = { brakken, svane };
