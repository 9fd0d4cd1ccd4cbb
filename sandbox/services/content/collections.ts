import type { CmsCollection, CollectionItem } from "../../../data/records/collection";
import type { CmsCard, CmsStory } from "../../../data/records/story";
import { lookUp } from "../../../data/utilities/lookUp";
import { content } from "../../content";
import { toInteger } from "../../server/service";

export const storyById = new Map(content.stories.map((story) => [story.id, story]));

const hasEmbed = ({ "story-elements": elements = [] }: CmsCard) =>
  elements.some(({ type, subtype }) => type === "jsembed" || subtype === "jsembed");

/** As lists carry a story: of its text only the embeds, which say what can be played. */
export function toListStory(story: CmsStory): CmsStory {
  const { "linked-stories": linked, cards = [], ...rest } = story;
  return { ...rest, cards: cards.filter(hasEmbed) };
}

export const toCollectionItem = (story: CmsStory): CollectionItem => ({
  id: story.id,
  type: "story",
  story: toListStory(story),
});

/** One page of a list, as every list of the content service is paged. */
export function paginate<T>(list: readonly T[], query: Readonly<Record<string, string>>) {
  const offset = toInteger(query.offset, 0);
  return list.slice(offset, offset + toInteger(query.limit, 20));
}

const depth = 3;
/** Of a collection inside another one the service sends the first items. */
const firstInside = 20;

/** A collection with all that it holds, three levels deep; null when there is none of that name. */
export function getCollection(slug: string, level = depth): (CmsCollection & { items: CollectionItem[] }) | null {
  const seed = lookUp(content.collections, slug);
  if (!seed) return null;
  const items = (level > 0 ? seed.items.slice(0, level < depth ? firstInside : undefined) : []).flatMap(
    (item): CollectionItem[] => {
      if ("story" in item) {
        const story = storyById.get(item.story);
        return story ? [toCollectionItem(story)] : [];
      }
      const { collection, ...said } = item;
      const inner = getCollection(collection, level - 1);
      return inner ? [{ ...inner, type: "collection", "associated-metadata": said }] : [];
    },
  );
  return { ...seed, items, "total-count": seed.items.length };
}
