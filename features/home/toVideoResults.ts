import { HINDI_VIDEO_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { getCollectionList, getStoryItems } from "../../data/utilities/stories";
import { limitRowItems } from "./toHomeResults";

const MAX_VIDEO_STORIES = 6;

/** Splits the response into the video page and its shows, by slug. */
export function toVideoResults(slug: string, page?: CmsCollection | null): HomeBulkResults["results"] {
  const showsSlug = slug === HINDI_VIDEO_COLLECTION_NAME ? "hindi-video-shows" : "our-shows";
  const shows = getCollectionList(page).find((member) => member.slug === showsSlug);
  const members = getCollectionList(shows);
  const films = getStoryItems(page).slice(0, MAX_VIDEO_STORIES);
  return Object.fromEntries([
    [slug, { ...page, items: [...(shows ? [{ ...shows, items: [] }] : []), ...films] } as CmsCollection],
    ...(shows ? [[showsSlug, { ...shows, items: members }] as const] : []),
    ...members.map((show) => [show.slug, { ...show, items: limitRowItems(show) }] as const),
  ]);
}
