import type { CmsStory } from "../../../data/records/story";
import { archive } from "../archive";
import type { SampleStory } from "../builders/story";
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

/** All exports of these files are stories. */
const sampleStories = [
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
  .flatMap((file): SampleStory[] => Object.values(file))
  .concat(archive);

const getPublishTime = (story: CmsStory) => Number(story["first-published-at"]);
const storyById = new Map(sampleStories.map(({ story }) => [story.id, story]));

/** Returns a story without its text, because services send linked stories like that. */
function getLinkedStory(id: string): CmsStory {
  const match = storyById.get(id);
  if (!match) throw new Error(`No story is called "${id}", but another one links to it.`);
  return { ...match, cards: undefined };
}

/** English and Hindi stories, latest first. */
export const stories: readonly CmsStory[] = sampleStories
  .map(({ story, alsoRead }) =>
    alsoRead.length
      ? { ...story, "linked-stories": Object.fromEntries(alsoRead.map((id) => [id, getLinkedStory(id)])) }
      : story,
  )
  .sort((a, b) => getPublishTime(b) - getPublishTime(a));

/** Milliseconds between the first request of a story and the event that it announces, by story id. */
export const eventDelays: ReadonlyMap<string, number> = new Map(
  sampleStories.flatMap(({ story, startsIn }) => (startsIn === undefined ? [] : [[story.id, startsIn] as const])),
);
