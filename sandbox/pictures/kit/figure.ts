/*
 * Draws full-length people in profile, facing right, in a space 100 units high with the feet at 0,
 * 0 and negative y upwards. `drawFigure` scales this space to `size` and paints the far arm, the
 * legs or skirt, the torso, the head and the near arm in that order, which creates the depth.
 * Torso points go through one helper that applies the lean, so clothes, shoulders and head move
 * together. `drawFigureShadow` repeats the same drawing with other colours, so a shadow matches
 * the pose of its figure.
 */
import type { SvgDrawing } from "./SvgDrawing";
import { ink } from "./inks";
import { blob, curve, ellipse, polygon, rect, polyline, repeat, type Point } from "./path";

export type HeadStyle = "short" | "bun" | "braid" | "scarf" | "turban" | "cap" | "grey";
export type Figure = {
  x: number;
  y: number;
  /** Standing height in pixels. */
  size: number;
  /** Turns the figure to the left. */
  flip?: boolean;
  dress?: "sari" | "kurta" | "shirt" | "gown";
  /**
   * Colours the skirt and drape of a sari, a gown, or the top and sleeves of a kurta or shirt.
   */
  mainColour?: string;
  secondColour?: string;
  /**
   * Used for trousers, and for the lap of a seated figure in a kurta or shirt. A sari or gown
   * ignores it.
   */
  lowerColour?: string;
  shadowColour?: string;
  skin?: string;
  hair?: string;
  headStyle?: HeadStyle;
  /** Degrees by which the upper body leans forward. */
  lean?: number;
  /** Additional degrees for the head. */
  nod?: number;
  /** Positions of the far and the near hand, for a figure with a height of 100 and its feet at 0, 0. */
  hands?: [Point, Point];
  /** Length of the step, 0 if the figure stands. */
  step?: number;
  /**
   * Lowers the hip from 50 to 9 units above the ground. `step` then has no effect.
   */
  isSitting?: boolean;
};

/**
 * Finds the elbow as the tip of a triangle whose two equal sides are `reach` long. For a hand 24
 * units straight below the shoulder and a reach of 15, the offset is sqrt(225 - 144) = 9, and side
 * 1 puts the elbow 9 units to the left, behind the body. Beyond twice the reach the offset is 0,
 * so the arm becomes a straight, stretched line. The minimum length of 0.1 prevents a division by
 * zero when both points coincide.
 */
function getElbow([ax, ay]: Point, [bx, by]: Point, reach: number, side: number): Point {
  const dx = bx - ax;
  const dy = by - ay;
  const length = Math.max(Math.hypot(dx, dy), 0.1);
  const offset = Math.sqrt(Math.max(reach * reach - (length * length) / 4, 0)) * side;
  return [(ax + bx) / 2 - (dy / length) * offset, (ay + by) / 2 + (dx / length) * offset];
}

export function drawHead(
  svg: SvgDrawing,
  [x, y]: Point,
  head: HeadStyle,
  skin: string,
  hair: string,
  cloth: string,
  rotation = 0,
) {
  svg.place({ x, y, rotation, scale: 1.1 }, () => {
    // Braid and bun come before the face, which covers their inner ends.
    if (head === "braid") svg.line(curve([-5, -1], [-8, 8], [-7, 22]), hair, 3.2);
    if (head === "bun") svg.fill(ellipse(-7, 1.5, 3.8), hair);
    svg.fill(blob([-5.5, -2], [-2, -7], [3, -6.5], [5.4, -2], [6.3, 1], [4.8, 5], [1.5, 7.4], [-2.5, 6]), skin);
    const cap = blob([-6.6, 3.5], [-7, -3], [-2.5, -8.4], [3.2, -8], [5.6, -3.6], [1, -3.4], [-1.8, 0], [-3.2, 5]);
    if (head === "scarf")
      svg.fill(
        blob([4.8, -5.5], [0, -9.6], [-7, -6], [-8.6, 3], [-10, 13], [0, 14], [3.4, 8.4], [-0.8, 4], [0, -2.4]),
        cloth,
      );
    else if (head === "turban") {
      svg.fill(blob([-7.6, 0], [-8.6, -6], [-3, -11.6], [4, -10.5], [7.2, -5], [5, -2.6], [-1, -3]), cloth);
      svg.line(curve([-7, -2], [-1, -7], [6, -6.6]), ink.night, 0.8, { opacity: 0.45 });
    } else if (head === "cap") {
      svg.fill(cap, hair);
      svg.fill(blob([-6.8, -2], [-5, -8.4], [2, -9.4], [6, -4.6], [11, -3.2], [5, -2.4]), cloth);
    } else svg.fill(cap, head === "grey" ? ink.mist : hair);
  });
}

export function drawFigure(svg: SvgDrawing, figure: Figure) {
  const {
    dress = "sari",
    mainColour = ink.vermilion,
    secondColour = ink.marigold,
    lowerColour = ink.indigo,
    skin = ink.skin,
    hair = ink.night,
    headStyle = "bun",
    lean = 0,
    step = 0,
    isSitting,
  } = figure;
  const shadowColour = figure.shadowColour ?? ink.night;
  const angle = (lean * Math.PI) / 180;
  const hip: Point = isSitting ? [0, -9] : [0, -50];
  // `along` runs from the hip towards the neck and `across` towards the front. The point (28, 2)
  // of a standing figure is [2, -78] when upright and [28, -48] at a lean of 90 degrees.
  const getBodyPoint = (along: number, across = 0): Point => [
    hip[0] + Math.sin(angle) * along + Math.cos(angle) * across,
    hip[1] - Math.cos(angle) * along + Math.sin(angle) * across,
  ];
  // The default hands hang beside the hip and follow the lean. Hands given by the caller stay
  // where they are, whatever the lean.
  const [farHand, nearHand] = figure.hands ?? [
    [getBodyPoint(-2, 6)[0], getBodyPoint(-2, 6)[1]],
    [getBodyPoint(-2, -3)[0], getBodyPoint(-2, -3)[1]],
  ];
  const sleeve = dress === "sari" ? secondColour : mainColour;
  const drawArm = (from: Point, hand: Point, side: number, isInShadow: boolean) => {
    const elbow = getElbow(from, hand, 15, side);
    const forearmMiddle: Point = [(elbow[0] + hand[0]) / 2, (elbow[1] + hand[1]) / 2];
    // A sari sleeve ends two thirds of the way to the elbow, the others in the middle of the
    // forearm.
    const cloth =
      dress === "sari"
        ? polyline(from, [(from[0] + elbow[0] * 2) / 3, (from[1] + elbow[1] * 2) / 3])
        : polyline(from, elbow, forearmMiddle);
    svg.line(polyline(from, elbow, hand), skin, 4);
    // The overlay is 0.1 wider than the line below it, so that no bright rim shows.
    if (isInShadow) svg.line(polyline(from, elbow, hand), shadowColour, 4.1, { opacity: 0.4 });
    svg.line(cloth, sleeve, 6.4);
    if (isInShadow) svg.line(cloth, shadowColour, 6.5, { opacity: 0.4 });
  };
  svg.place({ x: figure.x, y: figure.y, scale: figure.size / 100, flip: figure.flip }, () => {
    drawArm(getBodyPoint(28, 2), farHand, 1, true);
    const hasLongDress = dress === "sari" || dress === "gown";
    // The sign is dropped because the skirt widens for a step in either direction. A step of 10
    // gives 4, and the hem then runs from -14 to 15.
    const stride = Math.abs(step) * 0.4;
    const skirt = isSitting
      ? blob([-12, -14], [0, -17], [14, -13], [25, -6], [22, 0], [0, 1], [-17, 0], [-17, -7])
      : hasLongDress
        ? `M-7 -54C-11.5 -46 -10.5 -24 ${-10 - stride} -1.6Q0 1.2 ${11 + stride} -1.6C${10 + stride} -22 11 -44 7 -54Z`
        : "";
    if (hasLongDress || isSitting) {
      if (!isSitting) svg.line(polyline([-3 - step * 0.3, -1], [1 - step * 0.3, -0.4]), skin, 2.6);
      if (!isSitting) svg.line(polyline([4 + step * 0.4, -1], [8 + step * 0.4, -0.4]), skin, 2.6);
      const cloth = dress === "sari" || dress === "gown" ? mainColour : lowerColour;
      svg.fill(skirt, cloth);
      if (dress === "sari" && !isSitting) {
        // The border and folds are wider or longer than the skirt in places, so the clip keeps
        // them inside its outline.
        svg.clip(skirt, () => {
          svg.line(`M${-14 - stride} -2.6Q0 0 ${15 + stride} -2.6`, secondColour, 3.4);
          repeat(3, (i) =>
            svg.line(curve([1 + i, -50], [1 + i * 2.4, -26], [2 + i * 3.6 + stride * 0.5, 0]), shadowColour, 0.7, {
              opacity: 0.4,
            }),
          );
        });
      }
      svg.clip(skirt, () =>
        svg.fill(isSitting ? rect(-20, -5, 50, 8) : `M-20 -56L-3 -56C-5 -34 -4 -16 -2 4L-24 4Z`, shadowColour, {
          opacity: 0.32,
        }),
      );
    } else {
      const drawLeg = (foot: number, isInShadow: boolean) => {
        // The second term pushes both knees forward. With a step of 10 the feet are at -8 and 8
        // and the knees at -2.4 and 5.6 instead of -4 and 4.
        const knee: Point = [foot * 0.5 + Math.abs(step) * 0.16, -25];
        svg.line(polyline([foot, -1.4], [foot + 4, -1.2]), ink.night, 3);
        svg.line(polyline([0, -48], knee, [foot, -4]), lowerColour, 8.4);
        if (isInShadow) svg.line(polyline([0, -48], knee, [foot, -4]), shadowColour, 8.6, { opacity: 0.4 });
      };
      drawLeg(-3 - step * 0.5, true);
      drawLeg(3 + step * 0.5, false);
    }
    // A standing kurta hangs 22 units below the hip and covers the thighs. Seated, that length
    // would reach below the ground, as the hip is only 9 units up.
    const tail = dress === "kurta" && !isSitting ? -22 : -3;
    const torso = `${polygon(getBodyPoint(33, -3), getBodyPoint(30, -9), getBodyPoint(14, -8), getBodyPoint(tail, -9.6), getBodyPoint(tail, 9.6), getBodyPoint(14, 8), getBodyPoint(30, 8), getBodyPoint(33, 3))}`;
    svg.fill(torso, dress === "sari" ? secondColour : mainColour);
    svg.line(torso, dress === "sari" ? secondColour : mainColour, 1.6);
    if (dress === "sari") {
      svg.fill(
        polygon(
          getBodyPoint(33, -9.6),
          getBodyPoint(33, -1),
          getBodyPoint(4, 9.2),
          getBodyPoint(-6, 9.2),
          getBodyPoint(-6, -9),
          getBodyPoint(8, -9),
        ),
        mainColour,
      );
      svg.line(polyline(getBodyPoint(32.5, -1), getBodyPoint(4, 9)), shadowColour, 1, { opacity: 0.35 });
    }
    // The lower corners of the loose end hang straight down from the body and do not turn with it,
    // so it is left out from a lean of 45 degrees.
    if (dress === "sari" && !isSitting && lean < 45) {
      const end = polygon(
        getBodyPoint(32, -8),
        getBodyPoint(33, -3),
        getBodyPoint(8, -7),
        [getBodyPoint(8, -7)[0] - 2, getBodyPoint(8, -7)[1] + 26],
        [getBodyPoint(8, -12)[0] - 3, getBodyPoint(8, -12)[1] + 24],
      );
      svg.fill(end, mainColour);
      svg.fill(end, shadowColour, { opacity: 0.22 });
    }
    svg.clip(torso, () =>
      svg.fill(
        polygon(getBodyPoint(36, -12), getBodyPoint(36, -4), getBodyPoint(tail - 2, -3), getBodyPoint(tail - 2, -14)),
        shadowColour,
        { opacity: 0.32 },
      ),
    );
    svg.line(polyline(getBodyPoint(31), getBodyPoint(38, 0.6)), skin, 5);
    if (dress === "kurta")
      svg.fill(
        polygon(getBodyPoint(33.5, -8), getBodyPoint(33.5, -1.5), getBodyPoint(4, 1.5), getBodyPoint(2, -5)),
        secondColour,
      );
    if (dress === "gown") svg.fill(polygon(getBodyPoint(33, -1), getBodyPoint(33, 5), getBodyPoint(24, 4)), ink.paper);
    // The head takes 60% of the lean: a body at 50 degrees has its head at 30 before `nod` is
    // added. A scarf worn with a sari has the colour of the drape.
    drawHead(
      svg,
      getBodyPoint(43.5, 1.6),
      headStyle,
      skin,
      hair,
      headStyle === "scarf" && dress === "sari" ? mainColour : secondColour,
      lean * 0.6 + (figure.nod ?? 0),
    );
    drawArm(getBodyPoint(28, -3), nearHand, 1, false);
  });
}

/** Draws a figure's shadow. `dx` and `dy` are its offset per unit of height. */
export function drawFigureShadow(svg: SvgDrawing, figure: Figure, [dx, dy]: Point, colour: string, opacity = 0.6) {
  const silhouetteColours = {
    mainColour: colour,
    secondColour: colour,
    lowerColour: colour,
    shadowColour: colour,
    skin: colour,
    hair: colour,
  };
  // The position goes to `castShadow`, so the figure itself is drawn at 0, 0. Grey hair becomes
  // "short" because `drawHead` gives it a fixed pale ink that ignores `hair`.
  svg.castShadow([figure.x, figure.y], [dx, dy], opacity, () =>
    drawFigure(svg, {
      ...figure,
      ...silhouetteColours,
      headStyle: figure.headStyle === "grey" ? "short" : figure.headStyle,
      x: 0,
      y: 0,
    }),
  );
}
