/*
 * Builds a search index of all stories when the module loads, and answers searches from it.
 * Stories and search texts both go through `splitWords`, so spellings that it treats as equal find
 * each other. The index returns only IDs and words, which `searchStories` turns back into stories
 * through `storyById`.
 */
import MiniSearch from "minisearch";

import type { CmsStory } from "../../data/records/story";
import { content } from "../content";
import { splitWords } from "./words";

/**
 * The space keeps words apart: "<li>a</li><li>b</li>" must not become "ab".
 */
const stripTags = (markup = "") => markup.replace(/<[^>]+>/g, " ");
const getElementTexts = ({ cards = [] }: CmsStory) =>
  cards
    .flatMap((card) => card["story-elements"] ?? [])
    .map(({ text, title }) => stripTags(`${title ?? ""} ${text ?? ""}`));
const joinNames = (items: readonly { name: string }[] = []) => items.map(({ name }) => name).join(" ");

const searchIndex = new MiniSearch<CmsStory>({
  fields: ["headline", "authors", "sections", "tags", "text"],
  // MiniSearch also gets the document's ID through this function, so `id` has to be here although
  // it isn't a search field.
  extractField: (story, field) => {
    const fieldValues: Readonly<Record<string, string | undefined>> = {
      id: story.id,
      headline: story.headline,
      authors: joinNames(story.authors),
      sections: joinNames(story.sections),
      tags: joinNames(story.tags),
      text: [story.subheadline, story.summary, ...getElementTexts(story)].join(" "),
    };
    return fieldValues[field] ?? "";
  },
  tokenize: splitWords,
  // Replaces MiniSearch's default step, since `splitWords` has already normalized the words.
  processTerm: (word) => word,
});
searchIndex.addAll(content.stories);

/**
 * A story without a date counts as 0, so it comes last.
 */
const getPublishTime = (story: CmsStory) => Number(story["first-published-at"] ?? 0);
/** Sorts the newest story first. */
export const compareByDate = (a: CmsStory, b: CmsStory) => getPublishTime(b) - getPublishTime(a);
/**
 * Sorts a copy, because `sort` would reorder `content.stories` itself.
 */
export const storiesNewestFirst = [...content.stories].sort(compareByDate);
const storyById = new Map(storiesNewestFirst.map((story) => [story.id, story]));

/**
 * Up to 3 characters must match exactly, 4 to 7 allow one typo, and 8 or more allow two.
 */
const getMaxTypos = (word: string) => (word.length > 7 ? 2 : word.length > 3 ? 1 : false);

export interface StoryMatch {
  story: CmsStory;
  /** Words of the story that match the search. */
  matchedWords: ReadonlySet<string>;
}

/** Returns the stories that contain all words of the text, best match first. The last word can be incomplete. */
export function searchStories(text: string): readonly StoryMatch[] {
  const words = splitWords(text);
  if (!words.length) return storiesNewestFirst.map((story) => ({ story, matchedWords: new Set() }));
  return searchIndex
    .search(words.join(" "), {
      combineWith: "AND",
      // For "delhi elec", only "elec" may be the start of a longer word.
      prefix: (_, i) => i === words.length - 1,
      fuzzy: getMaxTypos,
      boost: { headline: 4, authors: 3, sections: 2, tags: 2 },
    })
    .flatMap(({ id, terms }) => {
      const story = storyById.get(String(id));
      return story ? [{ story, matchedWords: new Set(terms) }] : [];
    });
}
