import { createRandom } from "../../pictures/kit/path";
import { text } from "../desk/elements";
import { picture } from "../desk/pictures";
import { card, story, type SampleStory } from "../desk/story";
import { days, now } from "../desk/time";
import { offices } from "./offices";
import { pastimes } from "./pastimes";
import { places } from "./places";
import type { Series } from "./series";
import { villages } from "./villages";

const seriesList = [...villages, ...offices, ...pastimes];
const reportCount = seriesList.length * places.length;
const years = 6;

/** One report for each series and place, alternately in English and Hindi. */
const assignments = seriesList.flatMap((series, s) =>
  places.map((place, p) => ({ series, place, turn: Math.floor(p / 2), language: (p + s) % 2 ? "hi" : "en" }) as const),
);

/** Mixes the order. The step of 101 reaches every report once, because it shares no factor with their number. */
const shuffled = assignments.map((_, i) => assignments[(i * 101 + 7) % reportCount] as (typeof assignments)[number]);

function createCounts({ counts: [least, most], neverShrinks }: Series, seed: number) {
  const { between } = createRandom(seed);
  const n = Math.round(between(least + (most - least) * 0.15, most));
  const change = Math.max(1, Math.round(n * between(0.08, 0.35)));
  const was = neverShrinks || n + change > most || between(0, 1) < 0.5 ? n - change : n + change;
  return { n, was };
}

function createReport({ series, place, turn, language }: (typeof assignments)[number], i: number): SampleStory {
  const wording = series[language];
  const numbers = createCounts(series, i + 1);
  const fillIn = (words: string) =>
    words
      .replaceAll("{place}", place[language])
      .replaceAll("{n}", numbers.n.toLocaleString("en-IN"))
      .replaceAll("{was}", numbers.was.toLocaleString("en-IN"));
  const published = days(0.4 + 365 * years * (i / reportCount) ** 2);
  const pictureName = series.pictures[turn % series.pictures.length] ?? series.pictures[0];
  const fact = fillIn(wording.fact);

  return story({
    id: `${language === "hi" ? "hindi-" : ""}${series.id}-${place.slug}`,
    year: new Date(now - published).getFullYear(),
    headline: fillIn(wording.headline),
    summary: fact,
    section: wording.section,
    authors: [series.author],
    tags: wording.tags,
    published,
    picture: pictureName,
    caption: picture(pictureName).alt[language],
    cards: [card(text([fact, wording.seen[turn % 3], wording.next[Math.floor(turn / 3)]].join("\n\n")))],
  });
}

/** Short reports from several years, latest first. */
export const archive: readonly SampleStory[] = shuffled.map(createReport);
