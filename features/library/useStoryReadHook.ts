import type { LibraryPage, ReadStoryRecord } from "../../data/records/library";
import type { CmsStory } from "../../data/records/story";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";
import { useEndpoint } from "../../data/store/useEndpoint";
import { callEventAnalytics } from "../../platform/vendors/analytics";
import { removeStory, getPageRequest, pagination, prependStory, recentlyReadStoryList } from "./storyLists";

interface RecentlyReadStoriesOptions {
  /** "list" fetches the stories when the component mounts. Omit it to only use the returned functions. */
  type?: string;
  /** True if the story that is passed to `onUpdateStoryRead` is free, false if it is for subscribers only. */
  isPublicStory?: boolean;
}

const emptyPage: LibraryPage<ReadStoryRecord> = { items: [] };

/** Returns the list of stories that the user has read recently, and functions to add and remove a story. */
export function useStoryReadHook({ type, isPublicStory = false }: RecentlyReadStoriesOptions = {}) {
  const { isSignedIn } = useUserStatus();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_READ_STORY_LIST_API", {
    defaultData: emptyPage,
    isEnabled: type === "list" && isSignedIn,
    refetchKey: profile.id,
    pagination: { ...pagination, isSortedByLastUse: true },
    buildCall: ({ page }) => getPageRequest(page),
  });

  /** Marks a story as read, which adds it to the recently read stories. */
  async function onUpdateStoryRead({ story }: { story: CmsStory }) {
    const { success } = await request("UPDATE_STORY_READ_STATUS_API", {
      filter: story.id,
      dontUpdateReducer: true,
      request: {
        payload: {
          story_id: story.id,
          story_detail: { story },
          is_paywall_story: !isPublicStory,
          read_time: story["read-time"] ?? 0,
        },
      },
    });
    if (success) await prependStory(recentlyReadStoryList, success.data.data);
  }

  /** Removes a story from the recently read stories. Resolves to false if the request fails. */
  async function onDeleteReadStory({ storyId }: { storyId: string }) {
    const { success } = await request("DELETE_STORY_FROM_READ_API", { request: { params: { storyId } } });
    if (!success) return false;
    callEventAnalytics("logEvent", "delete_recently_read", { id: storyId });
    await removeStory(recentlyReadStoryList, storyId);
    return true;
  }

  return {
    readStoryList: result,
    getReadStoryList: refetch,
    loadMore,
    isRefresh,
    onUpdateStoryRead,
    onDeleteReadStory,
  };
}
