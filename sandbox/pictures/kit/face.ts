/*
 * Paints a head-and-shoulders portrait in layers on a 400 by 400 canvas, from back to front, so
 * that later fills hide parts of earlier ones. `drawPortrait` calls the optional callbacks of
 * `FaceOptions` between its own layers, which gives hair, collars and beards their depth.
 * `drawLitShape` paints one smooth piece for such callbacks in the same coordinates.
 */
import type { SvgDrawing } from "./SvgDrawing";
import { ink } from "./inks";
import { blob, curve, ellipse, rect, polyline, type Point } from "./path";

export type FaceOptions = {
  background: string;
  cornerColour: string;
  skin: string;
  shadowColour?: string;
  clothes: string;
  brows?: string;
  glasses?: string;
  hasBindi?: boolean;
  lips?: string;
  hasWrinkles?: boolean;
  /** These functions add details such as hair, clothes and beards. */
  drawBehindHead?: () => void;
  /**
   * Runs after the neck but before the ears and head, so the chin covers anything drawn too high.
   */
  drawCollar?: () => void;
  drawOverFace?: () => void;
};

/** Draws a head and shoulders from the front, lit from the left. */
export function drawPortrait(svg: SvgDrawing, face: FaceOptions) {
  const { skin, shadowColour = ink.umber, brows = ink.night, lips = ink.brick } = face;
  svg.background(face.background);
  svg.shade(rect(0, 0, 400, 400), face.cornerColour, [400, 400], [90, 60]);
  face.drawBehindHead?.();
  const shoulders = blob([20, 440], [44, 346], [120, 304], [172, 284], [228, 284], [280, 304], [356, 346], [380, 440]);
  svg.fill(shoulders, face.clothes);
  svg.shade(shoulders, ink.night, [380, 400], [190, 320], 0.85);
  svg.fill("M168 206L232 206L234 286Q202 330 166 286Z", skin);
  svg.fill("M168 226Q204 262 232 222L234 286Q222 304 206 306Q200 262 168 244Z", shadowColour);
  face.drawCollar?.();
  // The head is painted later and hides the inner part of both ears.
  for (const x of [138, 262]) svg.fill(ellipse(x, 176, 9, 17), x < 200 ? skin : shadowColour);
  const head = blob(
    [200, 72],
    [154, 86],
    [138, 132],
    [141, 180],
    [154, 218],
    [180, 244],
    [200, 249],
    [220, 244],
    [246, 218],
    [259, 180],
    [262, 132],
    [246, 86],
  );
  svg.fill(head, skin);
  // The shadow reaches out to x = 290 while the head ends near 262, so the clip trims it to the
  // outline of the face.
  svg.clip(head, () =>
    svg.fill(
      "M206 60L206 148Q199 158 204 172L214 198Q214 207 201 208L204 218L198 226L203 236L200 256L290 256L290 60Z",
      shadowColour,
      { opacity: 0.62 },
    ),
  );
  for (const x of [172, 229]) {
    svg.fill(`M${x - 14} 166Q${x} 154 ${x + 14} 166Q${x} 173 ${x - 14} 166Z`, x < 200 ? ink.paper : ink.sand);
    svg.fill(ellipse(x, 164.5, 5.8), ink.night);
    svg.line(`M${x - 15} 166Q${x} 152 ${x + 15} 165`, ink.night, 3.2);
    // The end heights swap at x = 200 to mirror the brows: the left one rises from 149 to 144, the
    // right one falls from 144 to 149.
    svg.line(`M${x - 17} ${x < 200 ? 149 : 144}Q${x} 137 ${x + 17} ${x < 200 ? 144 : 149}`, brows, 5.4);
  }
  svg.line("M190 203Q200 210 211 203", ink.umber, 3);
  svg.fill("M180 221Q193 215 200 219Q207 215 221 221Q202 236 180 221Z", lips);
  svg.line("M177 220Q200 227 224 219", ink.umber, 2.6);
  if (face.hasWrinkles) {
    svg.line("M170 200Q163 212 165 224M232 200Q239 212 237 224", ink.umber, 2.4, { opacity: 0.7 });
    svg.line("M160 179Q171 185 183 179M218 179Q229 185 241 179", ink.umber, 2.2, { opacity: 0.7 });
  }
  if (face.hasBindi) svg.fill(ellipse(201, 134, 5), ink.vermilion);
  face.drawOverFace?.();
  if (face.glasses) {
    // The lenses span 146 to 196 and 205 to 255. The bridge and side pieces below start at exactly
    // these edges, so move them together.
    for (const x of [171, 230]) svg.line(ellipse(x, 168, 25, 22), face.glasses, 4.6);
    svg.line(
      `${curve([196, 164], [200.5, 160], [205, 164])}${polyline([146, 162], [136, 158])}${polyline([255, 162], [264, 158])}`,
      face.glasses,
      4.6,
    );
  }
}

/** Draws hair or cloth, lit from the left like the face. */
export function drawLitShape(svg: SvgDrawing, colour: string, light: string, ...points: Point[]) {
  const d = blob(...points);
  svg.fill(d, colour);
  svg.shade(d, light, [110, 50], [215, 130], 0.8);
}
