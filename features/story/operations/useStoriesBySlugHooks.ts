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
  /** The path of the story's address. */
  storySlug?: string | null;
  onGetStorySuccess?(answer: { data: Partial<CmsStory> }): void;
  onGetStoryError?(): void;
}

const noStory: Partial<CmsStory> = {};

/** One story by its address on the site. */
export function useStoriesBySlugHooks({ type, storySlug, onGetStorySuccess, onGetStoryError }: StoryAsked = {}) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const storyDetailBySlug = useQuery(DASHBOARD_REDUCER, {
    key: "GET_STORY_DETAIL_BY_SLUG_API",
    filter: storySlug ?? "",
    default: noStory,
    initialLoaderState: Boolean(storySlug),
  });
  const [isRefresh, setRefreshing] = useRefreshing(storyDetailBySlug.loader);

  const getStoryDetailBySlug = ({ refresh = false } = {}) => {
    if (!storySlug) return;
    setRefreshing(refresh);
    actions.GET_STORY_DETAIL_BY_SLUG_API_CALL({
      request: { query: { slug: storySlug } },
      filter: storySlug,
      task: replaceOnArrival,
      callback: {
        successCallback: ({ data }) => onGetStorySuccess?.({ data: data.data ?? noStory }),
        errorCallback: () => onGetStoryError?.(),
      },
    });
  };
  const onCancelData = () => {
    if (storySlug) actions.GET_STORY_DETAIL_BY_SLUG_API_CANCEL(ON_UNMOUNT, [storySlug]);
  };
  useShown("GET_STORY_DETAIL_BY_SLUG_API", type === "detail" && !isOffline && storySlug, () => getStoryDetailBySlug());

  return {
    storyDetailBySlug,
    getStoryDetailBySlug,
    onCancelData,
    isRefresh,
    mutateReducer: useMutateReducer(DASHBOARD_REDUCER),
  };
}
