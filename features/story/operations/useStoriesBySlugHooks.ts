import type { CmsStory } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useMutateReducer } from "../../../data/store";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface StoryBySlugOptions {
  /** "detail" asks for the story by itself. */
  type?: string;
  /** The path of the story's address. */
  storySlug?: string | null;
  onGetStorySuccess?(result: { data: Partial<CmsStory> }): void;
  onGetStoryError?(): void;
}

const noStory: Partial<CmsStory> = {};

/** One story by its address on the site. */
export function useStoriesBySlugHooks({
  type,
  storySlug,
  onGetStorySuccess,
  onGetStoryError,
}: StoryBySlugOptions = {}) {
  const { result, refetch, cancel, isRefresh } = useEndpoint("GET_STORY_DETAIL_BY_SLUG_API", {
    id: storySlug ?? null,
    defaultData: noStory,
    isEnabled: type === "detail",
    buildCall: () => ({
      request: { query: { slug: storySlug } },
      callback: {
        successCallback: ({ data }) => onGetStorySuccess?.({ data: data.data ?? noStory }),
        errorCallback: () => onGetStoryError?.(),
      },
    }),
  });
  return {
    storyDetailBySlug: result,
    getStoryDetailBySlug: refetch,
    onCancelData: cancel,
    isRefresh,
    mutateReducer: useMutateReducer(DASHBOARD_REDUCER),
  };
}
