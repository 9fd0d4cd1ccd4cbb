import { LongList } from "../../components/list/LongList";
import type { PlayStoryHandler } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import type { CmsStory } from "../../data/records/story";
import { useUserStatus } from "../../data/session/useUserStatus";
import { LibraryPlaceholder, type LibraryPlaceholderProps } from "./LibraryPlaceholder";

export interface StoryActions {
  onCardPress: (story: CmsStory) => void;
  onPlay: PlayStoryHandler;
}

interface LibraryStoryListProps<Row> extends StoryActions, LibraryPlaceholderProps {
  rows: readonly Row[];
  getStory: (row: Row) => CmsStory;
  /** True during a pull-to-refresh. */
  isRefresh: boolean;
  onLoadMore: () => void;
  onDelete: (story: CmsStory) => void;
}

/** Lists saved or recently read stories, each with a button to remove it. */
export function LibraryStoryList<Row extends { id: string }>({
  rows,
  getStory,
  isRefresh,
  onLoadMore,
  onCardPress,
  onPlay,
  onDelete,
  ...placeholderProps
}: LibraryStoryListProps<Row>) {
  const { isSignedIn } = useUserStatus();
  const { result, onRefresh } = placeholderProps;
  return (
    <LongList
      rows={isSignedIn ? rows : []}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => {
        const story = getStory(item);
        return (
          <StoryRow
            story={story}
            isLast={index === rows.length - 1}
            onPress={() => onCardPress(story)}
            onPlay={onPlay}
            onDelete={() => onDelete(story)}
          />
        );
      }}
      emptyState={<LibraryPlaceholder {...placeholderProps} />}
      {...{ result, isRefresh, onRefresh, onLoadMore }}
    />
  );
}
