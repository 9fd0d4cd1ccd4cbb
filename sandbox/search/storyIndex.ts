import MiniSearch from "minisearch";

import type { CmsStory } from "../../data/records/story";
import { content } from "../content";
import { splitWords } from "./words";

const plain = (markup = "") => markup.replace(/<[^>]+>/g, " ");
const textOf = ({ cards = [] }: CmsStory) =>
  cards.flatMap((card) => card["story-elements"] ?? []).map(({ text, title }) => plain(`${title ?? ""} ${text ?? ""}`));
const names = (named: readonly { name: string }[] = []) => named.map(({ name }) => name).join(" ");

const index = new MiniSearch<CmsStory>({
  fields: ["headline", "authors", "sections", "tags", "text"],
  extractField: (story, field) => {
    const parts: Readonly<Record<string, string | undefined>> = {
      id: story.id,
      headline: story.headline,
      authors: names(story.authors),
      sections: names(story.sections),
      tags: names(story.tags),
      text: [story.subheadline, story.summary, ...textOf(story)].join(" "),
    };
    return parts[field] ?? "";
  },
  tokenize: splitWords,
  processTerm: (word) => word,
});
index.addAll(content.stories);

const publishedAt = (story: CmsStory) => Number(story["first-published-at"] ?? 0);
export const byDate = (a: CmsStory, b: CmsStory) => publishedAt(b) - publishedAt(a);
export const newestFirst = [...content.stories].sort(byDate);
const byId = new Map(newestFirst.map((story) => [story.id, story]));

/** Longer words forgive a slip, long ones two. */
const getMaxTypos = (word: string) => (word.length > 7 ? 2 : word.length > 3 ? 1 : false);

export interface StoryMatch {
  story: CmsStory;
  /** The story's own words that answer the search. */
  matched: ReadonlySet<string>;
}

/** Stories that hold every word; the last may be a beginning. The best come first, and all of them without a word. */
export function searchStories(text: string): readonly StoryMatch[] {
  const words = splitWords(text);
  if (!words.length) return newestFirst.map((story) => ({ story, matched: new Set() }));
  return index
    .search(words.join(" "), {
      combineWith: "AND",
      prefix: (_, i) => i === words.length - 1,
      fuzzy: getMaxTypos,
      boost: { headline: 4, authors: 3, sections: 2, tags: 2 },
    })
    .flatMap(({ id, terms }) => {
      const story = byId.get(String(id));
      return story ? [{ story, matched: new Set(terms) }] : [];
    });
}
