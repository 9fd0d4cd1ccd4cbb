import type { CmsCollection, CollectionItem } from "../../../data/records/collection";
import type { CmsCard, CmsStory } from "../../../data/records/story";
import { lookUp } from "../../../data/utilities/lookUp";
import { content } from "../../content";
import { toInteger } from "../../server/service";

export const storyById = new Map(content.stories.map((story) => [story.id, story]));

const hasEmbed = ({ "story-elements": elements = [] }: CmsCard) =>
  elements.some(({ type, subtype }) => type === "jsembed" || subtype === "jsembed");

/**
 * Converts a story to the format that lists contain: without its text, which is divided into "cards". Only keeps cards
 * with embeds, because they may contain a podcast episode.
 */
export function toListStory(story: CmsStory): CmsStory {
  const { "linked-stories": _linkedStories, cards = [], ...rest } = story;
  return { ...rest, cards: cards.filter(hasEmbed) };
}

export const toCollectionItem = (story: CmsStory): CollectionItem => ({
  id: story.id,
  type: "story",
  story: toListStory(story),
});

export function paginate<T>(list: readonly T[], query: Readonly<Record<string, string>>) {
  const offset = toInteger(query.offset, 0);
  return list.slice(offset, offset + toInteger(query.limit, 20));
}

const MAX_DEPTH = 3;
/** Maximum number of items in a nested collection. The requested collection has no limit. */
const MAX_NESTED_ITEMS = 20;

/** Returns a collection with its stories and nested collections. */
export function getCollection(
  slug: string,
  remainingDepth = MAX_DEPTH,
): (CmsCollection & { items: CollectionItem[] }) | null {
  const sampleCollection = lookUp(content.collections, slug);
  if (!sampleCollection) return null;
  const items = (
    remainingDepth > 0 ? sampleCollection.items.slice(0, remainingDepth < MAX_DEPTH ? MAX_NESTED_ITEMS : undefined) : []
  ).flatMap((item): CollectionItem[] => {
    if ("story" in item) {
      const story = storyById.get(item.story);
      return story ? [toCollectionItem(story)] : [];
    }
    const { collection, ...metadata } = item;
    const nestedCollection = getCollection(collection, remainingDepth - 1);
    return nestedCollection ? [{ ...nestedCollection, type: "collection", "associated-metadata": metadata }] : [];
  });
  return { ...sampleCollection, items, "total-count": sampleCollection.items.length };
}
