import type { Conversation } from "../../../data/records/comment";
import { ON_SUCCESS } from "../../../data/store";
import { actions } from "../../../data/store/actions";
import { toPathInData, getSliceAt } from "../../../data/store/slice";
import { getStoreState } from "../../../data/store/storeState";

/** Returns the story's comments from the store, without subscribing to changes. */
export const getLoadedConversation = (storyId: string) =>
  getSliceAt(getStoreState().GET_STORY_COMMENTS_API, toPathInData(storyId)).data as Conversation | undefined;

export const changeLoadedConversation = (
  storyId: string,
  change: (conversation: Conversation | undefined) => Conversation | undefined,
) =>
  actions.GET_STORY_COMMENTS_API_CUSTOM_TASK(ON_SUCCESS, {
    filter: storyId,
    task: {
      name: "Callback-Handler",
      callback: ({ oldData }) => ({ data: change(oldData as Conversation | undefined) }),
    },
  });
