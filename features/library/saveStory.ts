import { MoEngage } from "../../data/engagement/MoEngage";
import type { CmsStory } from "../../data/records/story";
import { applyTasks } from "../../data/store/calls";
import { changeAtOnce } from "../../data/store/changeAtOnce";
import { request } from "../../data/store/request";
import { askEventAnalytics } from "../../platform/vendors/analytics";
import { leaveOut, putFirst, savedStories } from "./lists";

/** The stories whose bookmark is being changed, as they are to be kept. */
const changing = new Map<string, CmsStory>();

/** Until the reader's taps have arrived, what the service says of the story may be what was before them. */
export const isBookmarkChanging = (storyId: string) => changing.has(storyId);

const show = (storyId: string, isSaved: boolean) =>
  applyTasks("GET_BOOKMARK_DETAIL_API", {
    filter: storyId,
    task: { name: "Callback-Handler", callback: () => ({ data: { is_bookmarked: isSaved } }) },
  });

async function add(storyId: string) {
  const story = changing.get(storyId);
  const { success } = await request("ADD_STORY_TO_BOOKMARK_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { payload: { story_id: storyId, story_detail: story } },
  });
  if (!success) return false;
  MoEngage.captureEvent(MoEngage.Events.STORY_BOOKMARK, { story });
  askEventAnalytics("logEvent", "is_bookmarked", { id: storyId });
  await putFirst(savedStories, success.data.data);
  return true;
}

async function remove(storyId: string) {
  const { success } = await request("DELETE_BOOKMARK_STORY_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { params: { storyId } },
  });
  if (!success) return false;
  askEventAnalytics("logEvent", "delete_bookmark_story", { id: storyId });
  await leaveOut(savedStories, storyId);
  return true;
}

const change = changeAtOnce<string, boolean>({
  show,
  write: (storyId, isSaved) => (isSaved ? add(storyId) : remove(storyId)),
});

/** Saves a story, or no longer. It shows at once, and is taken back when the service refuses: then it tells false. */
export async function saveStory(story: CmsStory, isSaved: boolean) {
  changing.set(story.id, story);
  const isTaken = await change(story.id, !isSaved, isSaved);
  changing.delete(story.id);
  return isTaken;
}
