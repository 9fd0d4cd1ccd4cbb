import { HINDI_VIDEO_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { getCollectionList, getStoryItems } from "../../data/utilities/stories";
import { limitRowItems } from "./toHomeCollectionsBySlug";

const MAX_VIDEO_STORIES = 6;

/**
 * Splits the response for the video screen into collections, by slug: one for the screen itself, one that lists the
 * shows, and one with the items of each show.
 */
export function toVideoCollectionsBySlug(slug: string, page?: CmsCollection | null): HomeBulkResults["results"] {
  const showsSlug = slug === HINDI_VIDEO_COLLECTION_NAME ? "hindi-video-shows" : "our-shows";
  const showsCollection = getCollectionList(page).find((collection) => collection.slug === showsSlug);
  const shows = getCollectionList(showsCollection);
  const stories = getStoryItems(page).slice(0, MAX_VIDEO_STORIES);
  return Object.fromEntries([
    [
      slug,
      {
        ...page,
        items: [...(showsCollection ? [{ ...showsCollection, items: [] }] : []), ...stories],
      } as CmsCollection,
    ],
    ...(showsCollection ? [[showsSlug, { ...showsCollection, items: shows }] as const] : []),
    ...shows.map((show) => [show.slug, { ...show, items: limitRowItems(show) }] as const),
  ]);
}
