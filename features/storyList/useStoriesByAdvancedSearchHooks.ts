import type { StorySearchPage } from "../../data/records/story";
import { useEndpoint } from "../../data/store/useEndpoint";

interface TagOrSectionOptions {
  /** "tag" or "section". */
  type?: string;
  tagSlug?: string;
  sectionId?: number | string;
}

const limit = 5;
const noStories: StorySearchPage = {};

/** Fetches the latest stories of a tag or section, page by page, through the advanced search of the content service. */
export function useStoriesByAdvancedSearchHooks({ type, tagSlug, sectionId }: TagOrSectionOptions = {}) {
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_STORIES_BY_ADVANCED_SEARCH_API", {
    id: (type === "section" ? sectionId : type && tagSlug) ?? null,
    defaultData: noStories,
    pagination: { size: limit },
    buildCall: ({ offset }) => ({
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
  return { searchResult: result, getStoriesBySearch: refetch, loadMore, isRefresh };
}
