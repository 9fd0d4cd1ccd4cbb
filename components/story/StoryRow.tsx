import { View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useSpacing } from "../../theme/useSpacing";
import { HeroStoryCard } from "./HeroStoryCard";
import { ListStoryCard } from "./ListStoryCard";
import type { PlayStoryHandler } from "./StoryPlayButton";

interface StoryRowProps {
  story?: CmsStory;
  /** In the big form, at the head of the page. */
  isLead?: boolean;
  isLast?: boolean;
  showSection?: boolean;
  onPress: () => void;
  /** Plays the episode of a podcast's story. */
  onPlay?: PlayStoryHandler;
  /** Gives the row a way to remove it. */
  onDelete?: () => void;
}

/** One story of a list that fills the screen. */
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
