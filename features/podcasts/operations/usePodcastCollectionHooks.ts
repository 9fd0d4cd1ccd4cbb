import type { CmsCollection } from "../../../data/records/collection";
import { useAnswer } from "../../../data/store/useAnswer";

interface Featured {
  /** "list" asks for the story by itself. */
  type?: string;
  slug?: string;
}

const none: Partial<CmsCollection> = {};

/** The one story that a collection features as its podcast. */
export function usePodcastCollectionHooks({ type, slug }: Featured = {}) {
  const { answer, load, isRefresh } = useAnswer("GET_PODCAST_COLLECTION_API", {
    of: slug ?? null,
    empty: none,
    isAsked: type === "list",
    ask: ({ offset }) => ({
      request: { params: { slug: slug ?? "" }, query: { limit: 1, "item-type": "story", offset } },
    }),
  });
  return { featuredPodcastStory: answer, getFeaturedPodcastStory: load, isRefresh };
}
