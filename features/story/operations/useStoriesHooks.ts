import type { CmsStory } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useMutateReducer, useQuery } from "../../../data/store";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface StoryOptions {
  /** "detail" fetches the story on mount. */
  type?: string;
  storyId?: string | null;
}

const noStory: Partial<CmsStory> = {};

/** Fetches a single story by its id. */
export function useStoriesHooks({ type, storyId }: StoryOptions = {}) {
  const { result, refetch, cancel, isRefresh } = useEndpoint("GET_STORY_DETAIL_API", {
    id: storyId ?? null,
    defaultData: noStory,
    isEnabled: type === "detail",
    buildCall: () => ({
      request: { params: { storyId: storyId ?? "" } },
      callback: {
        // Delete the stored copy if the story no longer exists.
        errorCallback: ({ response }) => (response?.status === 404 ? { task: { name: "Delete-Handler" } } : undefined),
      },
    }),
  });
  const { loader: featuredCommentLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "UPDATE_STORY_COMMENT_AS_FEATURED_API",
    filter: storyId ?? "",
    requiredKey: ["loader"],
  });
  return {
    storyDetail: result,
    getStoryDetail: refetch,
    onCancelData: cancel,
    isRefresh,
    featuredCommentLoader,
    mutateReducer: useMutateReducer(DASHBOARD_REDUCER),
  };
}
