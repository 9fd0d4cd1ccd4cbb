import type { CmsStory } from "../../data/records/story";
import { useStoredCopy } from "../../data/store/useStoredCopy";
import { useTranslation } from "../../i18n/useTranslation";
import { savedStories } from "./lists";
import { StoryRows, type StoryActions } from "./StoryRows";
import { useStoryBookmarkHook } from "./useStoryBookmarkHook";

interface SavedStoriesTabProps extends StoryActions {
  onDelete: (type: "deleteBookmark", story: CmsStory) => void;
}

/** The stories that the reader saved, the latest first. */
export function SavedStoriesTab({ onDelete, ...actions }: SavedStoriesTabProps) {
  const { t } = useTranslation();
  const { key, copy, beginning } = savedStories;
  const isRead = useStoredCopy(key, copy, beginning);
  const { bookmarkList, getBookmarkList, loadMore, isRefresh } = useStoryBookmarkHook({ type: "list" });
  return (
    <StoryRows
      {...actions}
      rows={bookmarkList.data.items}
      storyOf={({ story_detail }) => story_detail}
      answer={bookmarkList}
      isRead={isRead}
      isRefresh={isRefresh}
      onRefresh={() => getBookmarkList({ refresh: true })}
      onMore={loadMore}
      onDelete={(story) => onDelete("deleteBookmark", story)}
      currentTab="saved"
      loggedOut={{ title: t("emptystate:savedTitle1"), des: t("emptystate:savedDescription1") }}
      nothing={{ title: t("emptystate:savedTitle2"), des: t("emptystate:savedDescription2") }}
    />
  );
}
