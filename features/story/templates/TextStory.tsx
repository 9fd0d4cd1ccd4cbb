import { View } from "react-native";

import { StoryHeroImageCard } from "../../../components/story/StoryHeroImageCard";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { ArticlePlayer } from "../audio/ArticlePlayer";
import { handleAccess, showStoryCards } from "../blocks/storyBlocks";
import { StoryBlocks } from "../blocks/StoryBlocks";
import { StoryCommonCard } from "../header/StoryCommonCard";
import { PageColumn } from "../PageColumn";
import type { TemplateProps } from "./TemplateProps";

/** A story to read, and the form of every story that has no template of its own. */
export function TextStory({
  story,
  config,
  isSubscribbedUser,
  isPublicStory,
  cardPosition,
  pageRef,
  onScrollToComment,
}: TemplateProps) {
  const { colors } = useTheme();
  const { isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const assemble = isPublicStory ? showStoryCards : handleAccess;
  const blocks = assemble({ storyCards: story.cards, story, config, isSubscribbedUser });
  return (
    <View style={{ gap: space.edge }}>
      <PageColumn>
        <StoryCommonCard story={story} onScrollToComment={onScrollToComment} />
      </PageColumn>
      <StoryHeroImageCard
        story={story}
        isStoryPage
        isFirst
        style={{ width: "100%", aspectRatio: isLandscape ? 2.6 : 16 / 9, backgroundColor: colors.secondaryBg }}
      />
      <ArticlePlayer story={story} />
      <StoryBlocks
        blocks={blocks}
        story={story}
        isSubscribbedUser={isSubscribbedUser}
        cardPosition={cardPosition}
        pageRef={pageRef}
      />
    </View>
  );
}
