import type { CmsCollection } from "../../../data/records/collection";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface PodcastCollectionOptions {
  /** "list" asks for the story by itself. */
  type?: string;
  slug?: string;
}

const emptyCollection: Partial<CmsCollection> = {};

/** The one story that a collection features as its podcast. */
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
