import { LongList } from "../../components/list/LongList";
import type { PlayStory } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import type { CmsStory } from "../../data/records/story";
import { useReader } from "../../data/session/useReader";
import { LibraryStates, type LibraryStatesProps } from "./LibraryStates";

/** What the screen does with a story of any of its lists. */
export interface StoryActions {
  onCardPress: (story: CmsStory) => void;
  onPlay: PlayStory;
}

interface StoryRowsProps<Row> extends StoryActions, LibraryStatesProps {
  rows: readonly Row[];
  storyOf: (row: Row) => CmsStory;
  isRefresh: boolean;
  onMore: () => void;
  onDelete: (story: CmsStory) => void;
}

/** Stories of the reader's own, each with a way to remove it. */
export function StoryRows<Row extends { id: string }>({
  rows,
  storyOf,
  isRefresh,
  onMore,
  onCardPress,
  onPlay,
  onDelete,
  ...states
}: StoryRowsProps<Row>) {
  const { isSignedIn } = useReader();
  const { answer, onRefresh } = states;
  return (
    <LongList
      rows={isSignedIn ? rows : []}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => {
        const story = storyOf(item);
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
      empty={<LibraryStates {...states} />}
      {...{ answer, isRefresh, onRefresh, onMore }}
    />
  );
}
