import { View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useSpacing } from "../../theme/useSpacing";
import { HeroStoryCard } from "./HeroStoryCard";
import { ListStoryCard } from "./ListStoryCard";
import type { PlayStoryHandler } from "./StoryPlayButton";

interface StoryRowProps {
  story?: CmsStory;
  /** Large card at the top of the list. */
  isLead?: boolean;
  isLast?: boolean;
  showSection?: boolean;
  onPress: () => void;
  /** Plays the episode of a podcast story. */
  onPlay?: PlayStoryHandler;
  /** Adds a delete button. */
  onDelete?: () => void;
}

/** Story in a full-screen list. */
export function StoryRow({ story, isLead, isLast, showSection, onPress, onPlay, onDelete }: StoryRowProps) {
  const { space } = useSpacing();
  return (
    <View style={{ paddingHorizontal: space.lg }}>
      {isLead ? (
        <HeroStoryCard story={story} noBorder isFirst onCardPress={onPress} onPlay={onPlay} />
      ) : (
        <ListStoryCard {...{ story, showSection, onPlay, onDelete }} noBorder={isLast} onCardPress={onPress} />
      )}
    </View>
  );
}
