import { StyleSheet } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useRhythm } from "../../theme/useRhythm";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { storyFacts } from "./storyFacts";
import { StoryHeading } from "./StoryHeading";
import { StoryHeroImageCard } from "./StoryHeroImageCard";
import { useDateText } from "./useDateText";

interface ThumbStoryProps {
  story?: Partial<CmsStory>;
  onCardPress?: () => void;
}

/** The small card, as wide as its place. */
export function ThumbStory({ story = {}, onCardPress }: ThumbStoryProps) {
  const { typography } = useFontStyleHooks();
  const { space, corner } = useRhythm();
  const { heading, kind, episodeId, changedAt } = storyFacts(story);
  const date = useDateText(changedAt);
  const detail = episodeId ? "podcast in detail" : "article in detail";

  return (
    <Press
      accessibilityLabel={`${heading} ${date} listen to ${detail} more`}
      onPress={onCardPress}
      style={{ gap: space.near }}
    >
      <StoryHeroImageCard story={story} style={[styles.picture, { borderRadius: corner.small }]} />
      <StoryHeading heading={heading} kind={kind} style={typography.medium.h8} />
      <Text set="regular.h8" tone="quiet">
        {date}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({ picture: { width: "100%", aspectRatio: 16 / 9 } });
