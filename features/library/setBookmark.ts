import { MoEngage } from "../../data/engagement/MoEngage";
import type { CmsStory } from "../../data/records/story";
import { applyStoreUpdates } from "../../data/store/calls";
import { createOptimisticUpdate } from "../../data/store/createOptimisticUpdate";
import { request } from "../../data/store/request";
import { callEventAnalytics } from "../../platform/vendors/analytics";
import { removeStory, prependStory, savedStoryList } from "./storyLists";

/** Stories with pending bookmark requests, by ID. */
const pendingBookmarks = new Map<string, CmsStory>();

/**
 * Returns true while a bookmark request is pending. Until the request completes, the service may still return the old
 * state.
 */
export const isBookmarkPending = (storyId: string) => pendingBookmarks.has(storyId);

const updateBookmarkInStore = (storyId: string, isBookmarked: boolean) =>
  applyStoreUpdates("GET_BOOKMARK_DETAIL_API", {
    filter: storyId,
    task: { name: "Callback-Handler", callback: () => ({ data: { is_bookmarked: isBookmarked } }) },
  });

async function addBookmark(storyId: string) {
  const story = pendingBookmarks.get(storyId);
  const { success } = await request("ADD_STORY_TO_BOOKMARK_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { payload: { story_id: storyId, story_detail: story } },
  });
  if (!success) return false;
  MoEngage.captureEvent(MoEngage.Events.STORY_BOOKMARK, { story });
  callEventAnalytics("logEvent", "is_bookmarked", { id: storyId });
  await prependStory(savedStoryList, success.data.data);
  return true;
}

async function removeBookmark(storyId: string) {
  const { success } = await request("DELETE_BOOKMARK_STORY_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { params: { storyId } },
  });
  if (!success) return false;
  callEventAnalytics("logEvent", "delete_bookmark_story", { id: storyId });
  await removeStory(savedStoryList, storyId);
  return true;
}

const changeBookmark = createOptimisticUpdate<string, boolean>({
  showValue: updateBookmarkInStore,
  sendValue: (storyId, shouldBookmark) => (shouldBookmark ? addBookmark(storyId) : removeBookmark(storyId)),
});

/**
 * Adds a bookmark if `shouldBookmark` is true, otherwise removes it. This is an optimistic update: if the request
 * fails, it is rolled back, and the result is false.
 */
export async function setBookmark(story: CmsStory, shouldBookmark: boolean) {
  pendingBookmarks.set(story.id, story);
  const wasBookmarked = !shouldBookmark;
  const isSuccessful = await changeBookmark(story.id, wasBookmarked, shouldBookmark);
  pendingBookmarks.delete(story.id);
  return isSuccessful;
}
