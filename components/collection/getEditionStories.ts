import {
  isFilterHindiStories,
  latestCollectionEnglishSlugs,
  latestCollectionHindiSlugs,
} from "../../data/config/content";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import { getStoryItems } from "../../data/utilities/stories";

const isHindiStory = ({ story }: StoryItem) => Boolean(story?.url?.includes("hindi"));

/** Returns a collection's stories. If it mixes the English and Hindi editions, returns only the user's edition. */
export function getEditionStories(
  slug: string | undefined,
  data: Pick<CmsCollection, "items"> | undefined,
  language: string,
) {
  const stories = getStoryItems(data);
  /** Collections that mix English and Hindi stories. */
  const mixedCollectionSlugs = language === "hi" ? latestCollectionHindiSlugs : latestCollectionEnglishSlugs;
  if (!isFilterHindiStories && !mixedCollectionSlugs.includes(slug ?? "")) return stories;
  return stories.filter((item) => isHindiStory(item) === (language === "hi"));
}
