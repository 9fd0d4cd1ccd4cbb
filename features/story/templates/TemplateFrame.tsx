import type { PropsWithChildren, ReactNode } from "react";
import { View } from "react-native";

import { StoryHeroImageCard } from "../../../components/story/StoryHeroImageCard";
import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { PageColumn } from "../PageColumn";
import { ArticlePlayer } from "../audio/ArticlePlayer";
import { StoryBlocks } from "../blocks/StoryBlocks";
import { handleAccess, showStoryCards } from "../blocks/storyBlockList";
import { StoryCommonCard } from "../header/StoryCommonCard";
import type { TemplateProps } from "./TemplateProps";

/** The story's cover image, across the full width of the screen. */
export function Cover({ story }: { story: Partial<CmsStory> }) {
  const { colors } = useTheme();
  const { isLandscape } = useWindowSizes();
  return (
    <StoryHeroImageCard
      story={story}
      isStoryPage
      isFirst
      style={{ width: "100%", aspectRatio: isLandscape ? 2.6 : 16 / 9, backgroundColor: colors.secondaryBg }}
    />
  );
}

/** Adds the page margins to a slideshow or podcast that is shown above the headline. */
export function TopMediaColumn({ children }: PropsWithChildren) {
  const { space } = useSpacing();
  return (
    <PageColumn>
      <View style={{ paddingTop: space.lg }}>{children}</View>
    </PageColumn>
  );
}

/** Returns true if the user can't read the whole story. `isPublicStory` is also true for gifted stories. */
export const isLocked = ({ isPublicStory, isSubscribbedUser }: TemplateProps) => !isPublicStory && !isSubscribbedUser;

interface FrameProps extends PropsWithChildren<TemplateProps> {
  /** Media above the headline, such as a video. If undefined, the cover image is shown below the headline. */
  topMedia?: {
    view: ReactNode;
    /** Story element that the text below leaves out, even if `view` shows the cover because the story is locked. */
    element?: CmsStoryElement;
  };
  /** Shows the audio version even if the story is locked. */
  isAudioUnlocked?: boolean;
}

/** Layout of all templates: header, cover, audio version and text. `children` are rendered below the cover. */
export function TemplateFrame({ topMedia, isAudioUnlocked, children, ...props }: FrameProps) {
  const { story, config, isSubscribbedUser, isPublicStory, cardRefs, onScrollToComment } = props;
  const { space } = useSpacing();
  const getBlocks = isPublicStory ? showStoryCards : handleAccess;
  return (
    <View style={{ gap: space.lg }}>
      {topMedia?.view}
      <PageColumn>
        <StoryCommonCard story={story} noPadding={Boolean(topMedia)} onScrollToComment={onScrollToComment} />
      </PageColumn>
      {topMedia ? null : <Cover story={story} />}
      {children}
      {isAudioUnlocked || !isLocked(props) ? <ArticlePlayer story={story} /> : null}
      <StoryBlocks
        blocks={getBlocks({ storyCards: story.cards, story, config, isSubscribbedUser })}
        story={story}
        isSubscribbedUser={isSubscribbedUser}
        excludedElement={topMedia?.element}
        cardRefs={cardRefs}
      />
    </View>
  );
}
