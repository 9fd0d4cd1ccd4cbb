import type { CmsStory } from "../../../data/records/story";
import type { WrittenStory } from "../desk/story";
import { damGates } from "./english/damGates";
import { deltaSoil } from "./english/deltaSoil";
import { nightNurses } from "./english/nightNurses";
import { tankerKiGhanti } from "./hindi/tankerKiGhanti";

const written: readonly WrittenStory[] = [deltaSoil, nightNurses, damGates, tankerKiGhanti];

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
  .map(({ story, alsoRead }) => (alsoRead.length ? { ...story, "linked-stories": Object.fromEntries(alsoRead.map((id) => [id, linked(id)])) } : story))
  .sort((a, b) => publishedAt(b) - publishedAt(a));
