import { View } from "react-native";

import { LongList } from "../../components/list/LongList";
import { ListStoryCard } from "../../components/story/ListStoryCard";
import type { PlayStory } from "../../components/story/StoryPlayButton";
import type { CmsStory } from "../../data/records/story";
import { useReader } from "../../data/session/useReader";
import { useRhythm } from "../../theme/useRhythm";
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

interface StoryRowProps extends StoryActions {
  story: CmsStory;
  onDelete: (story: CmsStory) => void;
}

export function StoryRow({ story, onCardPress, onPlay, onDelete }: StoryRowProps) {
  const { space } = useRhythm();
  return (
    <View style={{ paddingHorizontal: space.edge }}>
      <ListStoryCard
        story={story}
        onCardPress={() => onCardPress(story)}
        onPlay={onPlay}
        onDelete={() => onDelete(story)}
      />
    </View>
  );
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
      renderItem={({ item }) => <StoryRow story={storyOf(item)} {...{ onCardPress, onPlay, onDelete }} />}
      empty={<LibraryStates {...states} />}
      {...{ answer, isRefresh, onRefresh, onMore }}
    />
  );
}
