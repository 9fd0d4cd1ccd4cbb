import {
  isFilterHindiStories,
  latestCollectionEnglishSlugs,
  latestCollectionHindiSlugs,
} from "../../data/config/content";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import { getStoryItems } from "../../data/utilities/stories";

const isHindi = ({ story }: StoryItem) => Boolean(story?.url?.includes("hindi"));

/** A row's stories. Those with the latest of both editions keep the reader's own. */
export function getEditionStories(
  slug: string | undefined,
  data: Pick<CmsCollection, "items"> | undefined,
  language: string,
) {
  const stories = getStoryItems(data);
  const mixed = language === "hi" ? latestCollectionHindiSlugs : latestCollectionEnglishSlugs;
  if (!isFilterHindiStories && !mixed.includes(slug ?? "")) return stories;
  return stories.filter((item) => isHindi(item) === (language === "hi"));
}
