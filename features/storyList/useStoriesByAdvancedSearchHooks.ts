import type { StorySearch } from "../../data/records/story";
import { useAnswer } from "../../data/store/useAnswer";

interface StoriesAsked {
  /** "tag" or "section". */
  type?: string;
  tagSlug?: string;
  sectionId?: number | string;
}

const limit = 5;
const noStories: StorySearch = {};

/** The latest stories of a tag or a section, page by page. */
export function useStoriesByAdvancedSearchHooks({ type, tagSlug, sectionId }: StoriesAsked = {}) {
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_STORIES_BY_ADVANCED_SEARCH_API", {
    of: (type === "section" ? sectionId : type && tagSlug) ?? null,
    empty: noStories,
    pages: { size: limit },
    ask: ({ offset }) => ({
      request: {
        query: {
          limit,
          offset,
          sort: "latest-published",
          "content-types": "story",
          tag: type === "tag" ? tagSlug : undefined,
          "section-id": type === "section" ? sectionId : undefined,
        },
      },
    }),
  });
  return { searchResult: answer, getStoriesBySearch: load, loadMore, isRefresh };
}
