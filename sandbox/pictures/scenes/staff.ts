import type { SvgDrawing } from "../kit/SvgDrawing";
import { portrait, type Face } from "../kit/face";
import {
  black,
  blueBlack,
  bobBack,
  brown,
  chinBeard,
  combedBack,
  cropped,
  curls,
  fullBeard,
  grey,
  headscarf,
  hillCap,
  knot,
  longBack,
  lowBun,
  moustache,
  parted,
  plait,
  quiff,
  sideParted,
  temples,
  thinMoustache,
  turban,
  white,
} from "../kit/hair";
import { ink } from "../kit/inks";
import { ellipse, poly, stroke } from "../kit/path";

const fair = { skin: ink.wheat, shadow: ink.skin };
const dark = { skin: ink.skin };
const darkest = { skin: ink.umber, shadow: ink.plum, lips: ink.brick };

const earrings = (s: SvgDrawing, colour: string, height = 7) => {
  for (const x of [137, 265]) s.fill(ellipse(x, 201, 5.5, height), colour);
};
const roundNeck = (s: SvgDrawing, colour: string) => s.line("M160 286Q202 344 240 286", colour, 9);
const shirt = (s: SvgDrawing, left: string, right: string) => {
  s.fill(poly([164, 276], [202, 322], [176, 352], [132, 300]), left);
  s.fill(poly([238, 276], [202, 322], [228, 352], [270, 300]), right);
};
const placket = (s: SvgDrawing, colour: string) => {
  s.line(stroke([166, 284], [202, 316], [238, 284]), colour, 8);
  s.line(stroke([202, 316], [202, 400]), colour, 6);
};
const sari = (s: SvgDrawing, cloth: string, border: string) => {
  s.fill(poly([236, 284], [276, 302], [150, 420], [70, 420]), cloth);
  s.line(stroke([238, 288], [74, 416]), border, 9);
};
const stole = (s: SvgDrawing, cloth: string, edge: string) => {
  s.fill("M150 286Q120 300 112 420L168 420Q160 330 176 296Z", cloth);
  s.fill("M250 286Q284 300 290 420L236 420Q246 330 226 296Z", cloth);
  s.line("M168 420Q160 330 176 296M236 420Q246 330 226 296", edge, 4);
};

const faces: Record<string, (s: SvgDrawing) => Face> = {
  "sumedha-orvekar": (s) => ({
    ...dark,
    background: ink.plum,
    corner: ink.night,
    clothes: ink.vermilion,
    glasses: ink.marigold,
    lined: true,
    back: () => bobBack(s, grey),
    collar: () => sari(s, ink.clay, ink.paper),
    front: () => {
      parted(s, grey);
      earrings(s, ink.marigold);
    },
  }),
  "devkant-ujhani": (s) => ({
    ...fair,
    background: ink.sea,
    corner: ink.indigo,
    clothes: ink.paper,
    glasses: ink.night,
    collar: () => placket(s, ink.sand),
    front: () => {
      sideParted(s, grey);
      moustache(s, ink.denim);
    },
  }),
  "ruksar-almeen": (s) => ({
    ...fair,
    background: ink.marigold,
    corner: ink.clay,
    clothes: ink.teal,
    glasses: ink.night,
    front: () => headscarf(s, ink.teal, ink.night, ink.sea),
  }),
  "pelden-wangtso": (s) => ({
    ...fair,
    background: ink.indigo,
    corner: ink.plum,
    clothes: ink.brick,
    back: () => knot(s),
    collar: () => stole(s, ink.marigold, ink.vermilion),
    front: () => {
      combedBack(s);
      earrings(s, ink.sea);
    },
  }),
  "ishita-kolwar": (s) => ({
    ...dark,
    background: ink.sand,
    corner: ink.rose,
    clothes: ink.indigo,
    lips: ink.vermilion,
    collar: () => roundNeck(s, ink.marigold),
    front: () => {
      curls(s, brown, { seed: 12, size: 1.12 });
      earrings(s, ink.vermilion, 10);
    },
  }),
  "malvika-sterand": (s) => ({
    ...fair,
    background: ink.vermilion,
    corner: ink.plum,
    clothes: ink.night,
    glasses: ink.paper,
    lips: ink.vermilion,
    back: () => knot(s, brown),
    collar: () => roundNeck(s, ink.rose),
    front: () => combedBack(s, brown),
  }),
  "ovais-dharzi": (s) => ({
    ...fair,
    background: ink.mist,
    corner: ink.denim,
    clothes: ink.clay,
    collar: () => shirt(s, ink.night, ink.indigo),
    front: () => {
      quiff(s, brown);
      chinBeard(s, ink.umber);
    },
  }),
  "neerav-pandhole": (s) => ({
    ...dark,
    background: ink.denim,
    corner: ink.night,
    clothes: ink.marigold,
    glasses: ink.night,
    collar: () => roundNeck(s, ink.clay),
    front: () => {
      quiff(s);
      fullBeard(s);
    },
  }),
  "yashodhara-minkire": (s) => ({
    ...darkest,
    background: ink.rose,
    corner: ink.clay,
    clothes: ink.mist,
    brows: ink.night,
    bindi: true,
    collar: () => roundNeck(s, ink.teal),
    front: () => {
      combedBack(s);
      plait(s, black, ink.marigold);
      earrings(s, ink.marigold);
    },
  }),
  "tenzin-lhakpar": (s) => ({
    ...fair,
    background: ink.teal,
    corner: ink.sea,
    clothes: ink.rose,
    glasses: ink.indigo,
    collar: () => placket(s, ink.paper),
    front: () => {
      sideParted(s);
      thinMoustache(s);
    },
  }),
  "faizan-qurimal": (s) => ({
    ...dark,
    background: ink.brick,
    corner: ink.night,
    clothes: ink.sea,
    collar: () => shirt(s, ink.paper, ink.mist),
    front: () => {
      cropped(s, grey);
      fullBeard(s, ink.denim);
      s.line("M126 176C112 70 156 22 204 22C252 22 296 70 276 176", ink.night, 9);
      for (const x of [127, 275]) s.fill(ellipse(x, 178, 14, 25), ink.marigold);
    },
  }),
  "chitralekha-bosumat": (s) => ({
    ...fair,
    background: ink.clay,
    corner: ink.plum,
    clothes: ink.paper,
    bindi: true,
    back: () => lowBun(s, blueBlack),
    collar: () => sari(s, ink.vermilion, ink.marigold),
    front: () => {
      parted(s, blueBlack);
      earrings(s, ink.vermilion);
    },
  }),
  "robin-hemkar": (s) => ({
    ...darkest,
    background: ink.marigold,
    corner: ink.vermilion,
    clothes: ink.night,
    collar: () => roundNeck(s, ink.denim),
    front: () => {
      cropped(s);
      thinMoustache(s);
    },
  }),
  "anupama-kesarvel": (s) => ({
    ...fair,
    background: ink.night,
    corner: ink.teal,
    clothes: ink.marigold,
    lips: ink.vermilion,
    back: () => longBack(s, brown),
    collar: () => stole(s, ink.vermilion, ink.brick),
    front: () => {
      parted(s, brown);
      earrings(s, ink.paper);
    },
  }),
  "irfan-sodhewal": (s) => ({
    ...dark,
    background: ink.sand,
    corner: ink.clay,
    clothes: ink.denim,
    brows: ink.denim,
    lined: true,
    collar: () => shirt(s, ink.mist, ink.sea),
    front: () => {
      temples(s, grey, grey);
      chinBeard(s, ink.mist);
    },
  }),
  "zoya-merchelan": (s) => ({
    ...fair,
    background: ink.teal,
    corner: ink.plum,
    clothes: ink.vermilion,
    glasses: ink.brick,
    back: () => bobBack(s, brown),
    collar: () => roundNeck(s, ink.paper),
    front: () => sideParted(s, brown),
  }),
  "manthan-ghorpal": (s) => ({
    ...dark,
    background: ink.vermilion,
    corner: ink.indigo,
    clothes: ink.sand,
    collar: () => placket(s, ink.clay),
    front: () => {
      curls(s, blueBlack, { seed: 31, size: 0.94 });
      thinMoustache(s);
    },
  }),
  "christina-lyngwar": (s) => ({
    ...fair,
    background: ink.denim,
    corner: ink.plum,
    clothes: ink.rose,
    lips: ink.vermilion,
    back: () => longBack(s, blueBlack),
    collar: () => shirt(s, ink.paper, ink.sand),
    front: () => cropped(s, blueBlack),
  }),
  "venkat-anumarel": (s) => ({
    ...darkest,
    background: ink.vermilion,
    corner: ink.brick,
    clothes: ink.paper,
    brows: ink.mist,
    glasses: ink.night,
    lined: true,
    collar: () => placket(s, ink.denim),
    front: () => {
      temples(s, white, white);
      moustache(s, ink.mist);
    },
  }),
  "shabnam-tirodi": (s) => ({
    ...dark,
    background: ink.rose,
    corner: ink.brick,
    clothes: ink.sea,
    lined: true,
    front: () => headscarf(s, ink.mist, ink.denim, ink.teal),
  }),
  "kishan-bahadwar": (s) => ({
    ...fair,
    background: ink.indigo,
    corner: ink.teal,
    clothes: ink.clay,
    lined: true,
    collar: () => shirt(s, ink.night, ink.night),
    front: () => {
      temples(s, black, black);
      hillCap(s, ink.marigold, ink.vermilion);
      thinMoustache(s);
    },
  }),
  "ganga-sotewal": (s) => ({
    ...darkest,
    background: ink.sea,
    corner: ink.teal,
    clothes: ink.plum,
    brows: ink.denim,
    bindi: true,
    lined: true,
    back: () => lowBun(s, white),
    collar: () => sari(s, ink.marigold, ink.vermilion),
    front: () => {
      parted(s, white);
      earrings(s, ink.marigold);
    },
  }),
  "meher-castelin": (s) => ({
    ...fair,
    background: ink.paper,
    corner: ink.sand,
    clothes: ink.teal,
    lined: true,
    back: () => bobBack(s, white),
    collar: () => roundNeck(s, ink.night),
    front: () => parted(s, white),
  }),
  "jagtar-ismeran": (s) => ({
    ...dark,
    background: ink.clay,
    corner: ink.marigold,
    clothes: ink.mist,
    brows: ink.paper,
    glasses: ink.brick,
    lined: true,
    collar: () => placket(s, ink.denim),
    front: () => {
      fullBeard(s, ink.paper);
      turban(s, ink.teal, ink.night, ink.night);
    },
  }),
};

/** Portraits with hair, beards and clothes from the kit, by picture name. */
export const staff = Object.fromEntries(
  Object.entries(faces).map(([slug, faceOf]) => [`author-${slug}`, (s: SvgDrawing) => portrait(s, faceOf(s))]),
);
