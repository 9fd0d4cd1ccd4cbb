import type { CmsStory } from "../../../data/records/story";
import { archive } from "../archive";
import type { WrittenStory } from "../desk/story";
import * as countingDay from "./english/countingDay";
import * as culture from "./english/culture";
import * as damGates from "./english/damGates";
import * as deltaSoil from "./english/deltaSoil";
import * as elevenMinuteBill from "./english/elevenMinuteBill";
import * as environment from "./english/environment";
import * as generalCoach from "./english/generalCoach";
import * as healthAndSchool from "./english/healthAndSchool";
import * as justice from "./english/justice";
import * as listicles from "./english/listicles";
import * as media from "./english/media";
import * as mineLastShift from "./english/mineLastShift";
import * as newsOfTheDay from "./english/newsOfTheDay";
import * as nightNurses from "./english/nightNurses";
import * as picturesAndFilm from "./english/picturesAndFilm";
import * as smallDiscoveries from "./english/smallDiscoveries";
import * as sportAndTechnology from "./english/sportAndTechnology";
import * as talk from "./english/talk";
import * as workAndMoney from "./english/workAndMoney";
import * as aajKiKhabar from "./hindi/aajKiKhabar";
import * as charcha from "./hindi/charcha";
import * as khetiKisani from "./hindi/khetiKisani";
import * as samaj from "./hindi/samaj";
import * as sanskriti from "./hindi/sanskriti";
import * as tankerKiGhanti from "./hindi/tankerKiGhanti";

/** Whatever these files export is a story. */
const written = [
  countingDay,
  culture,
  damGates,
  deltaSoil,
  elevenMinuteBill,
  environment,
  generalCoach,
  healthAndSchool,
  justice,
  listicles,
  media,
  mineLastShift,
  newsOfTheDay,
  nightNurses,
  picturesAndFilm,
  smallDiscoveries,
  sportAndTechnology,
  talk,
  workAndMoney,
  aajKiKhabar,
  charcha,
  khetiKisani,
  samaj,
  sanskriti,
  tankerKiGhanti,
]
  .flatMap((file): WrittenStory[] => Object.values(file))
  .concat(archive);

const publishedAt = (story: CmsStory) => Number(story["first-published-at"]);
const byId = new Map(written.map(({ story }) => [story.id, story]));

/** A linked story comes without its text. */
function linked(id: string): CmsStory {
  const found = byId.get(id);
  if (!found) throw new Error(`No story is called "${id}", but another one links to it.`);
  return { ...found, cards: undefined };
}

/** Both editions, the newest first. */
export const stories: readonly CmsStory[] = written
  .map(({ story, alsoRead }) =>
    alsoRead.length
      ? { ...story, "linked-stories": Object.fromEntries(alsoRead.map((id) => [id, linked(id)])) }
      : story,
  )
  .sort((a, b) => publishedAt(b) - publishedAt(a));
