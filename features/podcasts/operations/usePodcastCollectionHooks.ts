import type { CmsCollection } from "../../../data/records/collection";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface PodcastCollectionOptions {
  /** Purpose of the call: "list" fetches the collection on mount. */
  type?: string;
  slug?: string;
}

const emptyCollection: Partial<CmsCollection> = {};

/** Returns the latest story about a podcast. It is the only item in the returned collection. */
export function usePodcastCollectionHooks({ type, slug }: PodcastCollectionOptions = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_PODCAST_COLLECTION_API", {
    id: slug ?? null,
    defaultData: emptyCollection,
    isEnabled: type === "list",
    buildCall: ({ offset }) => ({
      request: { params: { slug: slug ?? "" }, query: { limit: 1, "item-type": "story", offset } },
    }),
  });
  return { featuredPodcastStory: result, getFeaturedPodcastStory: refetch, isRefresh };
}
