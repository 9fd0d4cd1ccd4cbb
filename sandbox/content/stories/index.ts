import type { CmsStory } from "../../../data/records/story";
import { archive } from "../archive";
import type { WrittenStory } from "../desk/story";
import * as ballByBall from "./english/ballByBall";
import * as countingDay from "./english/countingDay";
import * as culture from "./english/culture";
import * as damGates from "./english/damGates";
import * as deltaSoil from "./english/deltaSoil";
import * as elevenMinuteBill from "./english/elevenMinuteBill";
import * as environment from "./english/environment";
import * as footbridges from "./english/footbridges";
import * as generalCoach from "./english/generalCoach";
import * as healthAndSchool from "./english/healthAndSchool";
import * as justice from "./english/justice";
import * as listicles from "./english/listicles";
import * as liveHours from "./english/liveHours";
import * as media from "./english/media";
import * as mineLastShift from "./english/mineLastShift";
import * as newsOfTheDay from "./english/newsOfTheDay";
import * as nightNurses from "./english/nightNurses";
import * as otherForms from "./english/otherForms";
import * as picturesAndFilm from "./english/picturesAndFilm";
import * as smallDiscoveries from "./english/smallDiscoveries";
import * as sportAndTechnology from "./english/sportAndTechnology";
import * as talk from "./english/talk";
import * as workAndMoney from "./english/workAndMoney";
import * as aajKiKhabar from "./hindi/aajKiKhabar";
import * as alagAndaz from "./hindi/alagAndaz";
import * as charcha from "./hindi/charcha";
import * as khetiKisani from "./hindi/khetiKisani";
import * as peepalKiSadak from "./hindi/peepalKiSadak";
import * as samaj from "./hindi/samaj";
import * as sanskriti from "./hindi/sanskriti";
import * as sawalJawab from "./hindi/sawalJawab";
import * as tankerKiGhanti from "./hindi/tankerKiGhanti";
import * as teenSauTalab from "./hindi/teenSauTalab";

/** Whatever these files export is a story. */
const written = [
  ballByBall,
  countingDay,
  culture,
  damGates,
  deltaSoil,
  elevenMinuteBill,
  environment,
  footbridges,
  generalCoach,
  healthAndSchool,
  justice,
  listicles,
  liveHours,
  media,
  mineLastShift,
  newsOfTheDay,
  nightNurses,
  otherForms,
  picturesAndFilm,
  smallDiscoveries,
  sportAndTechnology,
  talk,
  workAndMoney,
  aajKiKhabar,
  alagAndaz,
  charcha,
  khetiKisani,
  peepalKiSadak,
  samaj,
  sanskriti,
  sawalJawab,
  tankerKiGhanti,
  teenSauTalab,
]
  .flatMap((file): WrittenStory[] => Object.values(file))
  .concat(archive);

const getPublishTime = (story: CmsStory) => Number(story["first-published-at"]);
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
  .sort((a, b) => getPublishTime(b) - getPublishTime(a));

/** How soon an event begins once its story is opened, by the story. */
export const eventsAhead: ReadonlyMap<string, number> = new Map(
  written.flatMap(({ story, beginsIn }) => (beginsIn === undefined ? [] : [[story.id, beginsIn] as const])),
);
