import { VALDRA_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { getSliceAt } from "../../data/store/slice";
import { useEndpoint } from "../../data/store/useEndpoint";
import { getCoverImageUrl } from "../../data/utilities/images";
import { getCollectionList, getStoriesByCollection, getStoryItems } from "../../data/utilities/stories";

const ENDPOINT_KEY = "GET_KESTO_VALDRA_COLLECTION_API";
const emptyCollection: Partial<CmsCollection> = {};

const getEndpointOptions = (slug: string | null) => ({
  id: slug,
  defaultData: emptyCollection,
  buildCall: () => ({ request: { params: { slug: slug ?? "" } } }),
});

/**
 * Returns the slug of the innermost collection. Collections can contain other collections: starts at the main
 * collection, and always opens the first one inside. Stops at a collection that it has already visited.
 */
function findInnermostSlug(collectionsBySlug: unknown) {
  const visitedSlugs = new Set<string>();
  const getFirstChildSlug = (slug: string) => {
    const collection = (getSliceAt({ data: collectionsBySlug }, [slug]).data ??
      emptyCollection) as Partial<CmsCollection>;
    return getCollectionList(collection)[0]?.slug;
  };
  for (
    let slug = getFirstChildSlug(VALDRA_COLLECTION_NAME);
    slug && !visitedSlugs.has(slug);
    slug = getFirstChildSlug(slug)
  )
    visitedSlugs.add(slug);
  visitedSlugs.delete(VALDRA_COLLECTION_NAME);
  return [...visitedSlugs].at(-1) ?? null;
}

/** Fetches the introduction to the membership programme (Kesto Valdra). Also fetches the stories that it has funded. */
export function useKestoValdraCollectionHook() {
  const storedCollections = useQuery(DASHBOARD_REDUCER, { key: ENDPOINT_KEY, requiredKey: ["data"] });
  const mainRequest = useEndpoint(ENDPOINT_KEY, getEndpointOptions(VALDRA_COLLECTION_NAME));
  const subCollectionRequest = useEndpoint(ENDPOINT_KEY, getEndpointOptions(findInnermostSlug(storedCollections.data)));
  const mainCollection = mainRequest.result.data;

  return {
    mainCollection,
    mainCollectionLoader: mainRequest.result.loader,
    subCollectionLoader: subCollectionRequest.result.loader,
    collectionInfo: {
      title: mainCollection.name ?? "",
      coverImageUrl: getCoverImageUrl(mainCollection as CmsCollection),
      ...mainCollection,
      summary: mainCollection.summary ?? "",
    },
    headerStory: getStoryItems(mainCollection)[0] ?? null,
    footerStories: getStoriesByCollection(subCollectionRequest.result.data),
  };
}
