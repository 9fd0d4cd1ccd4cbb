import { StyleSheet, View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useRhythm } from "../../theme/useRhythm";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { storyFacts } from "./storyFacts";
import { StoryHeading } from "./StoryHeading";
import { StoryHeroImageCard } from "./StoryHeroImageCard";
import { StoryPlayButton, type PlayStory } from "./StoryPlayButton";
import { useDateText } from "./useDateText";

interface ThumbStoryProps {
  story?: Partial<CmsStory>;
  onCardPress?: () => void;
  onPlay?: PlayStory;
}

/** The small card, as wide as its place. */
export function ThumbStory({ story = {}, onCardPress, onPlay }: ThumbStoryProps) {
  const { typography } = useFontStyleHooks();
  const { space, corner, touch } = useRhythm();
  const { heading, kind, episodeId, changedAt } = storyFacts(story);
  const date = useDateText(changedAt);
  const detail = episodeId ? "podcast in detail" : "article in detail";

  const hasControl = Boolean(episodeId && onPlay);
  return (
    <View>
      <Press
        accessibilityLabel={`${heading} ${date} listen to ${detail} more`}
        onPress={onCardPress}
        style={{ gap: space.near }}
      >
        <StoryHeroImageCard story={story} style={[styles.picture, { borderRadius: corner.small }]} />
        <StoryHeading heading={heading} kind={kind} style={typography.medium.h8} />
        <View style={hasControl && [styles.footer, { minHeight: touch, paddingLeft: touch }]}>
          <Text set="regular.h8" tone="quiet">
            {date}
          </Text>
        </View>
      </Press>
      <View style={styles.control}>
        <StoryPlayButton story={story} onPlay={onPlay} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", aspectRatio: 16 / 9 },
  footer: { justifyContent: "center" },
  // On the card's last line, and not in it: what reacts to a finger holds nothing else that does.
  control: { position: "absolute", left: 0, bottom: 0 },
});
