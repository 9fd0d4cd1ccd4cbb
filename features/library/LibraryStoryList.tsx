import { LongList } from "../../components/list/LongList";
import type { PlayStoryHandler } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import type { CmsStory } from "../../data/records/story";
import { useUserStatus } from "../../data/session/useUserStatus";
import { LibraryStates, type LibraryStatesProps } from "./LibraryStates";

export interface StoryActions {
  onCardPress: (story: CmsStory) => void;
  onPlay: PlayStoryHandler;
}

interface LibraryStoryListProps<Row> extends StoryActions, LibraryStatesProps {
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
  ...stateProps
}: LibraryStoryListProps<Row>) {
  const { isSignedIn } = useUserStatus();
  const { result, onRefresh } = stateProps;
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
      emptyState={<LibraryStates {...stateProps} />}
      {...{ result, isRefresh, onRefresh, onLoadMore }}
    />
  );
}
