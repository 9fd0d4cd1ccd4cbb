import type { LibraryPage, ReadStoryRecord } from "../../data/records/library";
import type { CmsStory } from "../../data/records/story";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";
import { useAnswer } from "../../data/store/useAnswer";
import { askEventAnalytics } from "../../platform/vendors/analytics";
import { leaveOut, pageOf, pages, putFirst, readStories } from "./lists";

interface Asked {
  /** "list" asks for the stories. */
  type?: string;
  /** Of the story to be reported: one that says nothing is taken for a subscribers' one. */
  isPublicStory?: boolean;
}

const none: LibraryPage<ReadStoryRecord> = { items: [] };

/** The stories that the reader opened, the latest first. */
export function useStoryReadHook({ type, isPublicStory = false }: Asked = {}) {
  const { isSignedIn } = useReader();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_READ_STORY_LIST_API", {
    empty: none,
    isAsked: type === "list" && isSignedIn,
    occasion: profile.id,
    pages,
    ask: ({ page }) => pageOf(page),
  });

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
    if (success) await putFirst(readStories, success.data.data);
  }

  async function onDeleteReadStory({ story: { id: storyId } }: { story: CmsStory }) {
    const { success } = await request("DELETE_STORY_FROM_READ_API", { request: { params: { storyId } } });
    if (!success) return false;
    askEventAnalytics("logEvent", "delete_recently_read", { id: storyId });
    await leaveOut(readStories, storyId);
    return true;
  }

  return {
    readStoryList: answer,
    getReadStoryList: load,
    loadMore,
    isRefresh,
    onUpdateStoryRead,
    onDeleteReadStory,
  };
}
