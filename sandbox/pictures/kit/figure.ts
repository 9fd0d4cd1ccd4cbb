import type { SvgDrawing } from "./SvgDrawing";
import { ink } from "./inks";
import { blob, curve, ellipse, poly, rect, stroke, times, type Point } from "./path";

export type Head = "short" | "bun" | "braid" | "scarf" | "turban" | "cap" | "grey";
export type Figure = {
  x: number;
  y: number;
  /** Standing height in pixels. */
  size: number;
  /** Turns the figure to the left. */
  flip?: boolean;
  dress?: "sari" | "kurta" | "shirt" | "gown";
  main?: string;
  second?: string;
  lower?: string;
  dark?: string;
  skin?: string;
  hair?: string;
  head?: Head;
  /** Degrees by which the upper body leans forward. */
  lean?: number;
  /** Additional degrees for the head. */
  nod?: number;
  /** Positions of the far and the near hand, in a figure of height 100 with its feet at 0, 0. */
  hands?: [Point, Point];
  /** Length of the step, 0 if the figure stands. */
  step?: number;
  sits?: boolean;
};

function elbow([ax, ay]: Point, [bx, by]: Point, reach: number, side: number): Point {
  const dx = bx - ax;
  const dy = by - ay;
  const length = Math.max(Math.hypot(dx, dy), 0.1);
  const out = Math.sqrt(Math.max(reach * reach - (length * length) / 4, 0)) * side;
  return [(ax + bx) / 2 - (dy / length) * out, (ay + by) / 2 + (dx / length) * out];
}

export function drawHead(
  s: SvgDrawing,
  [x, y]: Point,
  head: Head,
  skin: string,
  hair: string,
  cloth: string,
  turn = 0,
) {
  s.place({ x, y, turn, scale: 1.1 }, () => {
    if (head === "braid") s.line(curve([-5, -1], [-8, 8], [-7, 22]), hair, 3.2);
    if (head === "bun") s.fill(ellipse(-7, 1.5, 3.8), hair);
    s.fill(blob([-5.5, -2], [-2, -7], [3, -6.5], [5.4, -2], [6.3, 1], [4.8, 5], [1.5, 7.4], [-2.5, 6]), skin);
    const cap = blob([-6.6, 3.5], [-7, -3], [-2.5, -8.4], [3.2, -8], [5.6, -3.6], [1, -3.4], [-1.8, 0], [-3.2, 5]);
    if (head === "scarf")
      s.fill(
        blob([4.8, -5.5], [0, -9.6], [-7, -6], [-8.6, 3], [-10, 13], [0, 14], [3.4, 8.4], [-0.8, 4], [0, -2.4]),
        cloth,
      );
    else if (head === "turban") {
      s.fill(blob([-7.6, 0], [-8.6, -6], [-3, -11.6], [4, -10.5], [7.2, -5], [5, -2.6], [-1, -3]), cloth);
      s.line(curve([-7, -2], [-1, -7], [6, -6.6]), ink.night, 0.8, { opacity: 0.45 });
    } else if (head === "cap") {
      s.fill(cap, hair);
      s.fill(blob([-6.8, -2], [-5, -8.4], [2, -9.4], [6, -4.6], [11, -3.2], [5, -2.4]), cloth);
    } else s.fill(cap, head === "grey" ? ink.mist : hair);
  });
}

export function figure(s: SvgDrawing, f: Figure) {
  const {
    dress = "sari",
    main = ink.vermilion,
    second = ink.marigold,
    lower = ink.indigo,
    skin = ink.skin,
    hair = ink.night,
    head = "bun",
    lean = 0,
    step = 0,
    sits,
  } = f;
  const dark = f.dark ?? ink.night;
  const angle = (lean * Math.PI) / 180;
  const hip: Point = sits ? [0, -9] : [0, -50];
  const up = (along: number, across = 0): Point => [
    hip[0] + Math.sin(angle) * along + Math.cos(angle) * across,
    hip[1] - Math.cos(angle) * along + Math.sin(angle) * across,
  ];
  const [farHand, nearHand] = f.hands ?? [
    [up(-2, 6)[0], up(-2, 6)[1]],
    [up(-2, -3)[0], up(-2, -3)[1]],
  ];
  const sleeve = dress === "sari" ? second : main;
  const arm = (from: Point, hand: Point, side: number, shadow: boolean) => {
    const bend = elbow(from, hand, 15, side);
    const half: Point = [(bend[0] + hand[0]) / 2, (bend[1] + hand[1]) / 2];
    const cloth =
      dress === "sari"
        ? stroke(from, [(from[0] + bend[0] * 2) / 3, (from[1] + bend[1] * 2) / 3])
        : stroke(from, bend, half);
    s.line(stroke(from, bend, hand), skin, 4);
    if (shadow) s.line(stroke(from, bend, hand), dark, 4.1, { opacity: 0.4 });
    s.line(cloth, sleeve, 6.4);
    if (shadow) s.line(cloth, dark, 6.5, { opacity: 0.4 });
  };
  s.place({ x: f.x, y: f.y, scale: f.size / 100, flip: f.flip }, () => {
    arm(up(28, 2), farHand, 1, true);
    const robe = dress === "sari" || dress === "gown";
    const stride = Math.abs(step) * 0.4;
    const skirt = sits
      ? blob([-12, -14], [0, -17], [14, -13], [25, -6], [22, 0], [0, 1], [-17, 0], [-17, -7])
      : robe
        ? `M-7 -54C-11.5 -46 -10.5 -24 ${-10 - stride} -1.6Q0 1.2 ${11 + stride} -1.6C${10 + stride} -22 11 -44 7 -54Z`
        : "";
    if (robe || sits) {
      if (!sits) s.line(stroke([-3 - step * 0.3, -1], [1 - step * 0.3, -0.4]), skin, 2.6);
      if (!sits) s.line(stroke([4 + step * 0.4, -1], [8 + step * 0.4, -0.4]), skin, 2.6);
      const cloth = dress === "sari" || dress === "gown" ? main : lower;
      s.fill(skirt, cloth);
      if (dress === "sari" && !sits) {
        s.clip(skirt, () => {
          s.line(`M${-14 - stride} -2.6Q0 0 ${15 + stride} -2.6`, second, 3.4);
          times(3, (i) =>
            s.line(curve([1 + i, -50], [1 + i * 2.4, -26], [2 + i * 3.6 + stride * 0.5, 0]), dark, 0.7, {
              opacity: 0.4,
            }),
          );
        });
      }
      s.clip(skirt, () =>
        s.fill(sits ? rect(-20, -5, 50, 8) : `M-20 -56L-3 -56C-5 -34 -4 -16 -2 4L-24 4Z`, dark, { opacity: 0.32 }),
      );
    } else {
      const leg = (foot: number, shadow: boolean) => {
        const knee: Point = [foot * 0.5 + Math.abs(step) * 0.16, -25];
        s.line(stroke([foot, -1.4], [foot + 4, -1.2]), ink.night, 3);
        s.line(stroke([0, -48], knee, [foot, -4]), lower, 8.4);
        if (shadow) s.line(stroke([0, -48], knee, [foot, -4]), dark, 8.6, { opacity: 0.4 });
      };
      leg(-3 - step * 0.5, true);
      leg(3 + step * 0.5, false);
    }
    const tail = dress === "kurta" && !sits ? -22 : -3;
    const torso = `${poly(up(33, -3), up(30, -9), up(14, -8), up(tail, -9.6), up(tail, 9.6), up(14, 8), up(30, 8), up(33, 3))}`;
    s.fill(torso, dress === "sari" ? second : main);
    s.line(torso, dress === "sari" ? second : main, 1.6);
    if (dress === "sari") {
      s.fill(poly(up(33, -9.6), up(33, -1), up(4, 9.2), up(-6, 9.2), up(-6, -9), up(8, -9)), main);
      s.line(stroke(up(32.5, -1), up(4, 9)), dark, 1, { opacity: 0.35 });
    }
    if (dress === "sari" && !sits && lean < 45) {
      const end = poly(
        up(32, -8),
        up(33, -3),
        up(8, -7),
        [up(8, -7)[0] - 2, up(8, -7)[1] + 26],
        [up(8, -12)[0] - 3, up(8, -12)[1] + 24],
      );
      s.fill(end, main);
      s.fill(end, dark, { opacity: 0.22 });
    }
    s.clip(torso, () =>
      s.fill(poly(up(36, -12), up(36, -4), up(tail - 2, -3), up(tail - 2, -14)), dark, { opacity: 0.32 }),
    );
    s.line(stroke(up(31), up(38, 0.6)), skin, 5);
    if (dress === "kurta") s.fill(poly(up(33.5, -8), up(33.5, -1.5), up(4, 1.5), up(2, -5)), second);
    if (dress === "gown") s.fill(poly(up(33, -1), up(33, 5), up(24, 4)), ink.paper);
    drawHead(
      s,
      up(43.5, 1.6),
      head,
      skin,
      hair,
      head === "scarf" && dress === "sari" ? main : second,
      lean * 0.6 + (f.nod ?? 0),
    );
    arm(up(28, -3), nearHand, 1, false);
  });
}

/** Draws a figure's shadow. `dx` and `dy` are its offset per unit of height. */
export function shadow(s: SvgDrawing, f: Figure, [dx, dy]: Point, colour: string, opacity = 0.6) {
  const flat = { main: colour, second: colour, lower: colour, dark: colour, skin: colour, hair: colour };
  s.cast([f.x, f.y], [dx, dy], opacity, () =>
    figure(s, { ...f, ...flat, head: f.head === "grey" ? "short" : f.head, x: 0, y: 0 }),
  );
}
