import { createRandom } from "../../pictures/kit/path";
import { text } from "../builders/elements";
import { getPicture } from "../builders/pictures";
import { card, createStory, type SampleStory } from "../builders/story";
import { days, sandboxStartTime } from "../builders/time";
import { officeSeries } from "./officeSeries";
import { pastimeSeries } from "./pastimeSeries";
import { places } from "./places";
import type { Series } from "./series";
import { villageSeries } from "./villageSeries";

const seriesList = [...villageSeries, ...officeSeries, ...pastimeSeries];
const reportCount = seriesList.length * places.length;
const YEAR_COUNT = 6;

/**
 * One report for each series and place, alternately in English and Hindi. `textVariant` selects the texts of
 * `observations` and `outlooks`.
 */
const assignments = seriesList.flatMap((series, seriesIndex) =>
  places.map(
    (place, placeIndex) =>
      ({
        series,
        place,
        textVariant: Math.floor(placeIndex / 2),
        language: (placeIndex + seriesIndex) % 2 ? "hi" : "en",
      }) as const,
  ),
);

/**
 * Shuffles the reports in the same way at every start. A step of 101 selects each report once, because 101 and the
 * number of reports have no common factor.
 */
const shuffledAssignments = assignments.map(
  (_, i) => assignments[(i * 101 + 7) % reportCount] as (typeof assignments)[number],
);

function createCounts({ countRange: [minCount, maxCount], onlyGrows }: Series, seed: number) {
  const { between } = createRandom(seed);
  const count = Math.round(between(minCount + (maxCount - minCount) * 0.15, maxCount));
  const change = Math.max(1, Math.round(count * between(0.08, 0.35)));
  const previousCount = onlyGrows || count + change > maxCount || between(0, 1) < 0.5 ? count - change : count + change;
  return { count, previousCount };
}

function createReport({ series, place, textVariant, language }: (typeof assignments)[number], i: number): SampleStory {
  const template = series[language];
  const counts = createCounts(series, i + 1);
  const fillTemplate = (templateText: string) =>
    templateText
      .replaceAll("{place}", place[language])
      .replaceAll("{n}", counts.count.toLocaleString("en-IN"))
      .replaceAll("{was}", counts.previousCount.toLocaleString("en-IN"));
  const publishedAgo = days(0.4 + 365 * YEAR_COUNT * (i / reportCount) ** 2);
  const pictureName = series.pictures[textVariant % series.pictures.length] ?? series.pictures[0];
  const fact = fillTemplate(template.fact);

  return createStory({
    id: `${language === "hi" ? "hindi-" : ""}${series.id}-${place.slug}`,
    year: new Date(sandboxStartTime - publishedAgo).getFullYear(),
    headline: fillTemplate(template.headline),
    summary: fact,
    section: template.section,
    authors: [series.author],
    tags: template.tags,
    publishedAgo,
    picture: pictureName,
    caption: getPicture(pictureName).alt[language],
    cards: [
      card(
        text(
          [fact, template.observations[textVariant % 3], template.outlooks[Math.floor(textVariant / 3)]].join("\n\n"),
        ),
      ),
    ],
  });
}

/** Short reports from several years, latest first. */
export const archive: readonly SampleStory[] = shuffledAssignments.map(createReport);
