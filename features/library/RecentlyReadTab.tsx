import type { CmsStory } from "../../data/records/story";
import { useStoredCopy } from "../../data/store/useStoredCopy";
import { useTranslation } from "../../i18n/useTranslation";
import { readStories } from "./lists";
import { StoryRows, type StoryActions } from "./StoryRows";
import { useStoryReadHook } from "./useStoryReadHook";

interface RecentlyReadTabProps extends StoryActions {
  onDelete: (type: "deleteRecentlyRead", story: CmsStory) => void;
}

/** The stories that the reader opened, the latest first. */
export function RecentlyReadTab({ onDelete, ...actions }: RecentlyReadTabProps) {
  const { t } = useTranslation();
  const { key, copy, beginning } = readStories;
  const isRead = useStoredCopy(key, copy, beginning);
  const { readStoryList, getReadStoryList, loadMore, isRefresh } = useStoryReadHook({ type: "list" });
  return (
    <StoryRows
      {...actions}
      rows={readStoryList.data.items}
      storyOf={({ story_detail }) => story_detail.story}
      answer={readStoryList}
      isRead={isRead}
      isRefresh={isRefresh}
      onRefresh={() => getReadStoryList({ refresh: true })}
      onMore={loadMore}
      onDelete={(story) => onDelete("deleteRecentlyRead", story)}
      currentTab="recentlyRead"
      loggedOut={{ title: t("emptystate:recentlyReadTitle1"), des: t("emptystate:recentlyReadDescription1") }}
      nothing={{ title: t("emptystate:recentlyReadTitle2"), des: t("emptystate:recentlyReadDescription2") }}
    />
  );
}
