import { createRandom } from "../../pictures/kit/path";
import { text } from "../desk/elements";
import { picture } from "../desk/pictures";
import { card, story, type WrittenStory } from "../desk/story";
import { days, now } from "../desk/time";
import { offices } from "./offices";
import { pastimes } from "./pastimes";
import { places } from "./places";
import type { Serial } from "./serial";
import { villages } from "./villages";

const serials = [...villages, ...offices, ...pastimes];
const count = serials.length * places.length;
const years = 6;

/** Every serial goes to every place once, in one language or the other: the reports of a place differ in kind. */
const orders = serials.flatMap((serial, s) =>
  places.map((place, p) => ({ serial, place, turn: Math.floor(p / 2), language: (p + s) % 2 ? "hi" : "en" }) as const),
);

/** A step that shares no factor with their number leads through all of them, and seldom to neighbours. */
const shuffled = orders.map((_, i) => orders[(i * 101 + 7) % count] as (typeof orders)[number]);

function counted({ counts: [least, most], grows }: Serial, seed: number) {
  const { between } = createRandom(seed);
  const n = Math.round(between(least + (most - least) * 0.15, most));
  const change = Math.max(1, Math.round(n * between(0.08, 0.35)));
  const was = grows || n + change > most || between(0, 1) < 0.5 ? n - change : n + change;
  return { n, was };
}

function report({ serial, place, turn, language }: (typeof orders)[number], i: number): WrittenStory {
  const wording = serial[language];
  const numbers = counted(serial, i + 1);
  const filled = (words: string) =>
    words
      .replaceAll("{place}", place[language])
      .replaceAll("{n}", numbers.n.toLocaleString("en-IN"))
      .replaceAll("{was}", numbers.was.toLocaleString("en-IN"));
  const published = days(0.4 + 365 * years * (i / count) ** 2);
  const shown = serial.pictures[turn % serial.pictures.length] ?? serial.pictures[0];
  const fact = filled(wording.fact);

  return story({
    id: `${language === "hi" ? "hindi-" : ""}${serial.id}-${place.slug}`,
    year: new Date(now - published).getFullYear(),
    headline: filled(wording.headline),
    summary: fact,
    section: wording.section,
    by: [serial.by],
    tags: wording.tags,
    published,
    picture: shown,
    caption: picture(shown).alt[language],
    cards: [card(text([fact, wording.seen[turn % 3], wording.next[Math.floor(turn / 3)]].join("\n\n")))],
  });
}

/** Short reports from several years, the newest first. */
export const archive: readonly WrittenStory[] = shuffled.map(report);
