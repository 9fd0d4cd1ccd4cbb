import type { CmsStory } from "../../data/records/story";
import { useOfflineCopy } from "../../data/store/useOfflineCopy";
import { useTranslation } from "../../i18n/useTranslation";
import { LibraryStoryList, type StoryActions } from "./LibraryStoryList";
import { recentlyReadStoryList } from "./storyLists";
import { useStoryReadHook } from "./useStoryReadHook";

interface RecentlyReadTabProps extends StoryActions {
  /** `removalAction` tells the parent, which also renders the saved stories, from which list to remove the story. */
  onDelete: (removalAction: "deleteRecentlyRead", story: CmsStory) => void;
}

export function RecentlyReadTab({ onDelete, ...actions }: RecentlyReadTabProps) {
  const { t } = useTranslation();
  const { key, offlineCopyKey, offlineCopyOptions } = recentlyReadStoryList;
  const isOfflineCopyLoaded = useOfflineCopy(key, offlineCopyKey, offlineCopyOptions);
  const { readStoryList, getReadStoryList, loadMore, isRefresh } = useStoryReadHook({ type: "list" });
  return (
    <LibraryStoryList
      {...actions}
      rows={readStoryList.data.items}
      getStory={({ story_detail }) => story_detail.story}
      result={readStoryList}
      isOfflineCopyLoaded={isOfflineCopyLoaded}
      isRefresh={isRefresh}
      onRefresh={() => getReadStoryList({ refresh: true })}
      onLoadMore={loadMore}
      onDelete={(story) => onDelete("deleteRecentlyRead", story)}
      currentTab="recentlyRead"
      loggedOutTexts={{ title: t("emptystate:recentlyReadTitle1"), des: t("emptystate:recentlyReadDescription1") }}
      emptyListTexts={{ title: t("emptystate:recentlyReadTitle2"), des: t("emptystate:recentlyReadDescription2") }}
    />
  );
}
