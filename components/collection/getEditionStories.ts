import {
  isFilterHindiStories,
  latestCollectionEnglishSlugs,
  latestCollectionHindiSlugs,
} from "../../data/config/content";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import { getStoryItems } from "../../data/utilities/stories";

const isHindiStory = ({ story }: StoryItem) => Boolean(story?.url?.includes("hindi"));

/** Returns a collection's stories. If the collection mixes both editions, returns only those in the user's language. */
export function getEditionStories(
  slug: string | undefined,
  data: Pick<CmsCollection, "items"> | undefined,
  language: string,
) {
  const stories = getStoryItems(data);
  /** Collections that mix English and Hindi stories. */
  const slugsToFilter = language === "hi" ? latestCollectionHindiSlugs : latestCollectionEnglishSlugs;
  if (!isFilterHindiStories && !slugsToFilter.includes(slug ?? "")) return stories;
  return stories.filter((item) => isHindiStory(item) === (language === "hi"));
}
