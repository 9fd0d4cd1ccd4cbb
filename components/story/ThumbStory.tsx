import { StyleSheet, View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";
import { StoryHeading } from "./StoryHeading";
import { StoryHeroImageCard } from "./StoryHeroImageCard";
import { StoryPlayButton, type PlayStoryHandler } from "./StoryPlayButton";
import { getStoryDetails } from "./getStoryDetails";
import { useRelativeDate } from "./useRelativeDate";

interface ThumbStoryProps {
  story?: Partial<CmsStory>;
  onCardPress?: () => void;
  onPlay?: PlayStoryHandler;
}

/** Small story card that fills the width of its container. */
export function ThumbStory({ story = {}, onCardPress, onPlay }: ThumbStoryProps) {
  const { typography } = useFontStyleHooks();
  const { space, corner, minTouchSize } = useSpacing();
  const { heading, template, episodeId, changedAt } = getStoryDetails(story);
  const date = useRelativeDate(changedAt);
  const storyTypeForScreenReaders = episodeId ? "podcast in detail" : "article in detail";

  const hasPlayButton = Boolean(episodeId && onPlay);
  return (
    <View>
      <PressableOpacity
        accessibilityLabel={`${heading} ${date} listen to ${storyTypeForScreenReaders} more`}
        onPress={onCardPress}
        style={{ gap: space.sm }}
      >
        <StoryHeroImageCard story={story} style={[styles.image, { borderRadius: corner.small }]} />
        <StoryHeading heading={heading} template={template} style={typography.medium.h8} />
        <View style={hasPlayButton && [styles.footer, { minHeight: minTouchSize, paddingLeft: minTouchSize }]}>
          <Text variant="regular.h8" tone="quiet">
            {date}
          </Text>
        </View>
      </PressableOpacity>
      <View style={styles.playButton}>
        <StoryPlayButton story={story} onPlay={onPlay} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  image: { width: "100%", aspectRatio: 16 / 9 },
  footer: { justifyContent: "center" },
  // The play button lies above the card instead of inside it, because pressables must not be nested.
  playButton: { position: "absolute", left: 0, bottom: 0 },
});
