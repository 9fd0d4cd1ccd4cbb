import type { SvgDrawing } from "../kit/SvgDrawing";
import { lit, portrait } from "../kit/face";
import {
  blueBlack,
  bobBack,
  cropped,
  curls,
  fullBeard,
  headscarf,
  longBack,
  moustache,
  parted,
  temples,
  turban,
} from "../kit/hair";
import { ink } from "../kit/inks";
import { ellipse, poly, stroke, times } from "../kit/path";

export const authorTariniVelkar = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.sea,
    corner: ink.teal,
    skin: ink.skin,
    clothes: ink.marigold,
    back: () => longBack(s),
    collar: () => s.line("M160 286Q202 350 240 286", ink.vermilion, 9),
    front: () => {
      parted(s);
      for (const x of [137, 265]) s.fill(ellipse(x, 204, 6, 9), ink.vermilion);
    },
  });

export const authorHarishDumrewal = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.marigold,
    corner: ink.clay,
    skin: ink.wheat,
    shadow: ink.skin,
    clothes: ink.indigo,
    brows: ink.mist,
    glasses: ink.night,
    lined: true,
    collar: () => {
      s.fill(poly([166, 282], [202, 330], [236, 282], [262, 300], [216, 420], [188, 420], [138, 300]), ink.paper);
      s.line(stroke([166, 284], [200, 328], [236, 284]), ink.denim, 4);
    },
    front: () => {
      temples(s);
      lit(
        s,
        ink.mist,
        ink.paper,
        [156, 94],
        [168, 66],
        [206, 58],
        [244, 72],
        [254, 100],
        [232, 86],
        [200, 80],
        [174, 86],
      );
      moustache(s, ink.paper);
    },
  });

export const authorNooriaBasheen = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.indigo,
    corner: ink.night,
    skin: ink.wheat,
    shadow: ink.skin,
    clothes: ink.rose,
    back: () =>
      lit(
        s,
        ink.rose,
        ink.paper,
        [200, 42],
        [134, 62],
        [112, 130],
        [118, 220],
        [90, 320],
        [310, 320],
        [284, 220],
        [290, 130],
        [266, 62],
      ),
    front: () => headscarf(s, ink.rose, ink.brick, ink.clay),
  });

export const authorJeevanTirkale = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.rose,
    corner: ink.vermilion,
    skin: ink.skin,
    clothes: ink.teal,
    collar: () => s.line("M160 288Q202 336 240 288", ink.paper, 10),
    front: () => curls(s),
  });

export const authorLalsangiRemthan = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.vermilion,
    corner: ink.brick,
    skin: ink.wheat,
    shadow: ink.skin,
    clothes: ink.paper,
    lips: ink.vermilion,
    back: () => bobBack(s),
    collar: () => {
      s.fill(poly([166, 282], [202, 334], [236, 282], [250, 290], [204, 356], [152, 290]), ink.night);
    },
    front: () => {
      const hair =
        "M232 52C160 30 112 76 116 150C116 196 122 232 146 250C138 214 138 186 150 158C190 150 226 122 236 92C252 116 260 140 260 170C262 204 262 226 254 250C280 232 286 196 286 150C288 96 268 62 232 52Z";
      s.fill(hair, ink.night);
      s.shade(hair, ink.denim, [120, 50], [190, 130], 0.8);
    },
  });

export const authorGurveerMandhal = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.denim,
    corner: ink.indigo,
    skin: ink.wheat,
    shadow: ink.skin,
    clothes: ink.paper,
    front: () => {
      const beard =
        "M139 170Q150 200 166 206Q182 202 200 208Q220 202 236 206Q252 200 262 170C270 232 244 292 200 296C156 292 130 232 139 170Z";
      s.fill(beard, ink.night);
      s.shade(beard, ink.denim, [130, 190], [196, 240], 0.8);
      s.fill("M182 220Q200 228 220 220Q202 236 182 220Z", ink.brick);
      turban(s, ink.vermilion, ink.brick, ink.plum);
    },
  });

export const authorKamakshiPerunal = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.clay,
    corner: ink.brick,
    skin: ink.skin,
    clothes: ink.teal,
    brows: ink.denim,
    glasses: ink.vermilion,
    bindi: true,
    lined: true,
    back: () =>
      times(7, (i) => s.fill(ellipse(272 + Math.sin(i * 2) * 9, 160 + i * 15, 13, 11), i % 2 ? ink.paper : ink.sand)),
    collar: () => {
      s.fill(poly([236, 284], [276, 302], [150, 420], [70, 420]), ink.sea);
      s.line(stroke([238, 288], [74, 416]), ink.marigold, 9);
    },
    front: () => {
      lit(
        s,
        ink.mist,
        ink.paper,
        [200, 60],
        [152, 70],
        [128, 116],
        [130, 166],
        [142, 168],
        [150, 130],
        [176, 108],
        [201, 86],
      );
      lit(
        s,
        ink.denim,
        ink.mist,
        [200, 60],
        [248, 70],
        [274, 116],
        [271, 166],
        [259, 168],
        [252, 130],
        [226, 108],
        [199, 86],
      );
      for (const x of [137, 265]) s.fill(ellipse(x, 197, 6), ink.marigold);
    },
  });

export const authorAbelKurivath = (s: SvgDrawing) =>
  portrait(s, {
    background: ink.teal,
    corner: ink.night,
    skin: ink.skin,
    clothes: ink.sand,
    collar: () => {
      s.fill(poly([164, 276], [202, 322], [176, 352], [132, 300]), ink.paper);
      s.fill(poly([238, 276], [202, 322], [228, 352], [270, 300]), ink.rose);
    },
    front: () => {
      fullBeard(s);
      cropped(s, blueBlack);
    },
  });
