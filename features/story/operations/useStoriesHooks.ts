import { useIsFocused } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";

import type { CmsStory } from "../../../data/records/story";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useMutateReducer, useQuery, useRefreshing, useStore } from "../../../data/store";
import { readSlice } from "../../../data/store/slice";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { replaceOnArrival } from "./onArrival";

interface StoryAsked {
  /** "detail" asks for the story by itself. */
  type?: string;
  storyId?: string | null;
}

const noStory: Partial<CmsStory> = {};

/** One story by its id. */
export function useStoriesHooks({ type, storyId }: StoryAsked = {}) {
  const { actions } = useDashboardHoc();
  const { getState } = useStore();
  const isOffline = Boolean(useContext(ShellThemeContext).isOffline);
  const isFocused = useIsFocused();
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

  const isWanted = type === "detail" && !isOffline && Boolean(storyId);
  const load = useEffectEvent(() => getStoryDetail());
  useEffect(() => {
    if (!isWanted) return;
    load();
    return () => actions.GET_STORY_DETAIL_API_CANCEL(ON_UNMOUNT, [filter]);
  }, [actions, filter, isWanted]);

  // A story opened above this one stops its request.
  const loadIfLeft = useEffectEvent(() => {
    const { data, loader } = readSlice(getState().Dashboard.GET_STORY_DETAIL_API, [filter]);
    if (isWanted && !data && !loader) getStoryDetail();
  });
  useEffect(() => {
    if (isFocused) loadIfLeft();
  }, [isFocused]);

  return {
    storyDetail,
    getStoryDetail,
    onCancelData,
    isRefresh,
    featuredCommentLoader,
    mutateReducer: useMutateReducer(DASHBOARD_REDUCER),
  };
}
