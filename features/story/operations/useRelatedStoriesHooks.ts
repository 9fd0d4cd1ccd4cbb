import { useContext } from "react";

import type { CmsStory } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { replaceOnArrival } from "./onArrival";
import { useShown } from "./useShown";

interface StoryAsked {
  storyId?: string | null;
  /** Of the story's first section, once it is known. */
  sectionId?: number | string | null;
}

const none: readonly CmsStory[] = [];

/** What to read after a story. */
export function useRelatedStoriesHooks({ storyId, sectionId }: StoryAsked = {}) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const relatedStories = useQuery(DASHBOARD_REDUCER, {
    key: "GET_RELATED_STORIES_API",
    filter: storyId ?? "",
    default: none,
    initialLoaderState: !isOffline,
  });
  const [isRefresh, setRefreshing] = useRefreshing(relatedStories.loader);

  const getRelatedStories = ({ refresh = false } = {}) => {
    if (!storyId) return;
    setRefreshing(refresh);
    actions.GET_RELATED_STORIES_API_CALL({
      request: { params: { storyId }, query: { "section-id": sectionId } },
      filter: storyId,
      task: replaceOnArrival,
    });
  };
  useShown("GET_RELATED_STORIES_API", !isOffline && storyId, () => getRelatedStories(), sectionId);

  return { relatedStories, getRelatedStories, isRefresh };
}
