import { View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useRhythm } from "../../theme/useRhythm";
import { HeroStoryCard } from "./HeroStoryCard";
import { ListStoryCard } from "./ListStoryCard";

interface StoryRowProps {
  story?: CmsStory;
  /** In the big form, at the head of the page. */
  isLead?: boolean;
  isLast?: boolean;
  showSection?: boolean;
  onPress: () => void;
}

/** One story of a list that fills the screen. */
export function StoryRow({ story, isLead, isLast, showSection, onPress }: StoryRowProps) {
  const { space } = useRhythm();
  return (
    <View style={{ paddingHorizontal: space.edge }}>
      {isLead ? (
        <HeroStoryCard story={story} noBorder isFirst onCardPress={onPress} />
      ) : (
        <ListStoryCard story={story} noBorder={isLast} showSection={showSection} onCardPress={onPress} />
      )}
    </View>
  );
}
