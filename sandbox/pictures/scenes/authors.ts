import { lit, portrait } from "../kit/face";
import { ink } from "../kit/inks";
import { chance, curve, ellipse, poly, stroke, times } from "../kit/path";
import type { Sheet } from "../kit/sheet";

export const authorTariniVelkar = (s: Sheet) =>
  portrait(s, {
    ground: ink.sea,
    corner: ink.teal,
    skin: ink.skin,
    clothes: ink.marigold,
    back: () =>
      lit(
        s,
        ink.night,
        ink.indigo,
        [196, 44],
        [130, 66],
        [108, 140],
        [112, 220],
        [92, 290],
        [150, 318],
        [260, 316],
        [308, 286],
        [290, 220],
        [294, 130],
        [264, 62],
      ),
    collar: () => s.line("M160 286Q202 350 240 286", ink.vermilion, 9),
    front: () => {
      lit(
        s,
        ink.night,
        ink.indigo,
        [226, 62],
        [170, 56],
        [130, 92],
        [124, 168],
        [140, 186],
        [148, 138],
        [182, 112],
        [226, 88],
      );
      lit(
        s,
        ink.night,
        ink.indigo,
        [222, 62],
        [262, 78],
        [280, 130],
        [276, 186],
        [262, 182],
        [256, 136],
        [236, 104],
        [222, 86],
      );
      for (const x of [137, 265]) s.fill(ellipse(x, 204, 6, 9), ink.vermilion);
    },
  });

export const authorHarishDumrewal = (s: Sheet) =>
  portrait(s, {
    ground: ink.marigold,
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
      lit(
        s,
        ink.mist,
        ink.paper,
        [150, 88],
        [132, 110],
        [126, 156],
        [136, 174],
        [146, 150],
        [148, 120],
        [172, 92],
        [176, 76],
      );
      lit(
        s,
        ink.denim,
        ink.mist,
        [238, 82],
        [266, 108],
        [274, 156],
        [264, 174],
        [256, 148],
        [254, 120],
        [232, 94],
        [210, 70],
      );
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
      s.fill("M200 206Q176 202 160 226Q180 232 200 220Q220 232 242 226Q226 202 200 206Z", ink.paper);
    },
  });

export const authorNooriaBasheen = (s: Sheet) =>
  portrait(s, {
    ground: ink.indigo,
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
    front: () => {
      const scarf =
        "M200 38C130 40 106 100 114 176C118 230 120 270 96 330Q200 420 316 330C284 270 284 230 288 176C294 100 270 40 200 38ZM200 88C238 88 254 122 253 166C252 214 224 246 200 250C176 246 150 214 149 166C148 122 162 88 200 88Z";
      s.fill(scarf, ink.rose);
      s.shade(scarf, ink.brick, [330, 280], [232, 200], 0.95);
      s.line(curve([150, 214], [196, 282], [280, 300]), ink.clay, 4);
      s.line(curve([136, 240], [190, 316], [290, 330]), ink.clay, 4);
      s.line(curve([122, 120], [140, 74], [200, 58]), ink.paper, 5);
    },
  });

export const authorJeevanTirkale = (s: Sheet) =>
  portrait(s, {
    ground: ink.rose,
    corner: ink.vermilion,
    skin: ink.skin,
    clothes: ink.teal,
    collar: () => s.line("M160 288Q202 336 240 288", ink.paper, 10),
    front: () => {
      const r = chance(5);
      times(44, (i) => {
        const a = Math.PI * (0.98 + (i / 43) * 1.04);
        const d = r.between(58, 84);
        s.fill(
          ellipse(200 + Math.cos(a) * d * 0.92, 128 + Math.sin(a) * d, r.between(12, 19)),
          i % 4 || a > 4.9 ? ink.night : ink.indigo,
        );
      });
      times(9, (i) => s.fill(ellipse(150 + i * 12.5, 90 + Math.abs(i - 4) * 3, 13), i % 3 ? ink.night : ink.indigo));
    },
  });

export const authorLalsangiRemthan = (s: Sheet) =>
  portrait(s, {
    ground: ink.vermilion,
    corner: ink.brick,
    skin: ink.wheat,
    shadow: ink.skin,
    clothes: ink.paper,
    lips: ink.vermilion,
    back: () =>
      lit(
        s,
        ink.night,
        ink.indigo,
        [200, 46],
        [140, 62],
        [116, 120],
        [118, 200],
        [138, 250],
        [200, 262],
        [264, 250],
        [284, 200],
        [286, 120],
        [262, 62],
      ),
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

export const authorGurveerMandhal = (s: Sheet) =>
  portrait(s, {
    ground: ink.denim,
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
      const turban = "M124 140C104 84 140 22 204 22C270 22 298 84 276 140Q244 112 200 92Q158 112 124 140Z";
      s.fill(turban, ink.vermilion);
      s.shade(turban, ink.brick, [290, 90], [180, 60]);
      s.fill("M178 104L200 88L224 104L200 114Z", ink.brick);
      for (const i of [0, 1, 2])
        s.line(
          `M${124 + i * 6} ${126 - i * 26}Q${170 + i * 6} ${84 - i * 18} ${226 + i * 14} ${60 - i * 12}M${276 - i * 4} ${126 - i * 26}Q250 ${96 - i * 22} ${214 + i * 12} ${80 - i * 16}`,
          ink.plum,
          3,
          { opacity: 0.7 },
        );
    },
  });

export const authorKamakshiPerunal = (s: Sheet) =>
  portrait(s, {
    ground: ink.clay,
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

export const authorAbelKurivath = (s: Sheet) =>
  portrait(s, {
    ground: ink.teal,
    corner: ink.night,
    skin: ink.skin,
    clothes: ink.sand,
    collar: () => {
      s.fill(poly([164, 276], [202, 322], [176, 352], [132, 300]), ink.paper);
      s.fill(poly([238, 276], [202, 322], [228, 352], [270, 300]), ink.rose);
    },
    front: () => {
      const beard =
        "M139 168Q146 198 164 210Q182 204 200 210Q220 204 238 210Q256 198 262 168C266 226 240 262 200 264C160 262 134 226 139 168Z";
      s.fill(beard, ink.night);
      s.fill("M180 221Q200 229 221 221Q202 237 180 221Z", ink.brick);
      lit(
        s,
        ink.night,
        ink.denim,
        [138, 150],
        [130, 96],
        [158, 56],
        [214, 46],
        [262, 70],
        [272, 110],
        [263, 150],
        [254, 112],
        [226, 98],
        [180, 104],
        [150, 108],
      );
    },
  });
