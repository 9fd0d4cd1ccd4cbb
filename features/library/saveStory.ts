import { MoEngage } from "../../data/engagement/MoEngage";
import type { CmsStory } from "../../data/records/story";
import { changeAtOnce } from "../../data/store/changeAtOnce";
import { applyTasks } from "../../data/store/calls";
import { request } from "../../data/store/request";
import { askEventAnalytics } from "../../platform/vendors/analytics";
import { leaveOut, putFirst, savedStories } from "./lists";

/** What is on its way for a story: the story as it is to be kept, and why the last wish was refused. */
interface Wish {
  story?: CmsStory;
  message?: string;
}
const wishes = new Map<string, Wish>();

/** Until the reader's taps have arrived, what the service says of the story may be what was before them. */
export const isChanging = (storyId: string) => wishes.has(storyId);

const show = (storyId: string, isSaved: boolean) =>
  applyTasks("GET_BOOKMARK_DETAIL_API", {
    filter: storyId,
    task: { name: "Callback-Handler", callback: () => ({ data: { is_bookmarked: isSaved } }) },
  });

async function add(storyId: string, wish: Wish) {
  const { story } = wish;
  const { success, failure } = await request("ADD_STORY_TO_BOOKMARK_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { payload: { story_id: storyId, story_detail: story } },
  });
  wish.message = failure?.message;
  if (!success) return false;
  MoEngage.captureEvent(MoEngage.Events.STORY_BOOKMARK, { story });
  askEventAnalytics("logEvent", "is_bookmarked", { id: storyId });
  await putFirst(savedStories, success.data.data);
  return true;
}

async function remove(storyId: string, wish: Wish) {
  const { success, failure } = await request("DELETE_BOOKMARK_STORY_API", {
    filter: storyId,
    dontUpdateReducer: true,
    request: { params: { storyId } },
  });
  wish.message = failure?.message;
  if (!success) return false;
  askEventAnalytics("logEvent", "delete_bookmark_story", { id: storyId });
  await leaveOut(savedStories, storyId);
  return true;
}

const change = changeAtOnce<string, boolean>({
  show,
  write: (storyId, isSaved) => (isSaved ? add : remove)(storyId, wishes.get(storyId) ?? {}),
});

/** Saves a story, or no longer. It shows at once, and is taken back when the service refuses: then it says why. */
export async function saveStory(storyId: string, isSaved: boolean, story?: CmsStory) {
  const wish = wishes.get(storyId) ?? {};
  if (story) wish.story = story;
  wishes.set(storyId, wish);
  const isTaken = await change(storyId, !isSaved, isSaved);
  wishes.delete(storyId);
  return isTaken ? {} : { failure: { message: wish.message } };
}
