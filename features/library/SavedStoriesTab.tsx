import type { CmsStory } from "../../data/records/story";
import { useOfflineCopy } from "../../data/store/useOfflineCopy";
import { useTranslation } from "../../i18n/useTranslation";
import { LibraryStoryList, type StoryActions } from "./LibraryStoryList";
import { savedStoryList } from "./storyLists";
import { useStoryBookmarkHook } from "./useStoryBookmarkHook";

interface SavedStoriesTabProps extends StoryActions {
  /** The parent uses this callback for several lists. `removalAction` tells it from which one to remove the story. */
  onDelete: (removalAction: "deleteBookmark", story: CmsStory) => void;
}

export function SavedStoriesTab({ onDelete, ...actions }: SavedStoriesTabProps) {
  const { t } = useTranslation();
  const { key, offlineCopyKey, offlineCopyOptions } = savedStoryList;
  const isOfflineCopyLoaded = useOfflineCopy(key, offlineCopyKey, offlineCopyOptions);
  const { bookmarkList, getBookmarkList, loadMore, isRefresh } = useStoryBookmarkHook({ type: "list" });
  return (
    <LibraryStoryList
      {...actions}
      rows={bookmarkList.data.items}
      getStory={({ story_detail }) => story_detail}
      result={bookmarkList}
      isOfflineCopyLoaded={isOfflineCopyLoaded}
      isRefresh={isRefresh}
      onRefresh={() => getBookmarkList({ refresh: true })}
      onLoadMore={loadMore}
      onDelete={(story) => onDelete("deleteBookmark", story)}
      currentTab="saved"
      loggedOutTexts={{ title: t("emptystate:savedTitle1"), des: t("emptystate:savedDescription1") }}
      emptyListTexts={{ title: t("emptystate:savedTitle2"), des: t("emptystate:savedDescription2") }}
    />
  );
}
