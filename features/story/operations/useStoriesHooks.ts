import { useContext } from "react";

import type { CmsStory } from "../../../data/records/story";
import {
  DASHBOARD_REDUCER,
  ON_UNMOUNT,
  useDashboardHoc,
  useMutateReducer,
  useQuery,
  useRefreshing,
} from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { replaceOnArrival } from "./onArrival";
import { useShown } from "./useShown";

interface StoryAsked {
  /** "detail" asks for the story by itself. */
  type?: string;
  storyId?: string | null;
}

const noStory: Partial<CmsStory> = {};

/** One story by its id. */
export function useStoriesHooks({ type, storyId }: StoryAsked = {}) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const filter = storyId ?? "";
  const storyDetail = useQuery(DASHBOARD_REDUCER, {
    key: "GET_STORY_DETAIL_API",
    filter,
    default: noStory,
    initialLoaderState: Boolean(storyId),
  });
  const { loader: featuredCommentLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "UPDATE_STORY_COMMENT_AS_FEATURED_API",
    filter,
    requiredKey: ["loader"],
  });
  const [isRefresh, setRefreshing] = useRefreshing(storyDetail.loader);

  const getStoryDetail = ({ refresh = false } = {}) => {
    if (!storyId) return;
    setRefreshing(refresh);
    actions.GET_STORY_DETAIL_API_CALL({
      request: { params: { storyId } },
      filter: storyId,
      task: replaceOnArrival,
      callback: {
        // A story that was withdrawn is not shown from an earlier reading.
        errorCallback: ({ response }) => (response?.status === 404 ? { task: { name: "Delete-Handler" } } : undefined),
      },
    });
  };
  const onCancelData = () => {
    if (storyId) actions.GET_STORY_DETAIL_API_CANCEL(ON_UNMOUNT, [storyId]);
  };
  useShown("GET_STORY_DETAIL_API", type === "detail" && !isOffline && storyId, () => getStoryDetail());

  return {
    storyDetail,
    getStoryDetail,
    onCancelData,
    isRefresh,
    featuredCommentLoader,
    mutateReducer: useMutateReducer(DASHBOARD_REDUCER),
  };
}
