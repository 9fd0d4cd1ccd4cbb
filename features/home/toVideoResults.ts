import { HINDI_VIDEO_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { getCollectionList, getStoryItems } from "../../data/utilities/stories";
import { limitRowItems } from "./toHomeResults";

const MAX_VIDEO_STORIES = 6;

/** Returns the video page and each of its shows as separate collections, by slug. */
export function toVideoResults(slug: string, page?: CmsCollection | null): HomeBulkResults["results"] {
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
