import type { CmsCollection } from "../../../data/records/collection";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface PodcastCollectionOptions {
  /** "list" fetches the data when the component mounts. */
  type?: "list";
  slug?: string;
}

const emptyCollection: Partial<CmsCollection> = {};

/** Hook that returns a podcast's collection of stories. Only fetches the latest story. */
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
