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

/** The story's lead picture, from one edge of the screen to the other. */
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

/** What stands in place of the cover without reaching the screen's edges. */
export function ColumnLead({ children }: PropsWithChildren) {
  const { space } = useSpacing();
  return (
    <PageColumn>
      <View style={{ paddingTop: space.lg }}>{children}</View>
    </PageColumn>
  );
}

/** Without a subscription, and without somebody's gift. */
export const isLocked = ({ isPublicStory, isSubscribbedUser }: TemplateProps) => !isPublicStory && !isSubscribbedUser;

interface FrameProps extends PropsWithChildren<TemplateProps> {
  /** What the story is about, above its headline: it is left out further down. Otherwise the cover is under it. */
  lead?: { element?: CmsStoryElement; view: ReactNode };
  /** Everybody may hear the article, also who may not read all of it. */
  isAudioFree?: boolean;
}

/** What all templates share: headline, cover, the recording, and the text. `children` stand between cover and text. */
export function TemplateFrame({ lead, isAudioFree, children, ...props }: FrameProps) {
  const { story, config, isSubscribbedUser, isPublicStory, cardViews, onScrollToComment } = props;
  const { space } = useSpacing();
  const assemble = isPublicStory ? showStoryCards : handleAccess;
  return (
    <View style={{ gap: space.lg }}>
      {lead?.view}
      <PageColumn>
        <StoryCommonCard story={story} noPadding={Boolean(lead)} onScrollToComment={onScrollToComment} />
      </PageColumn>
      {lead ? null : <Cover story={story} />}
      {children}
      {isAudioFree || !isLocked(props) ? <ArticlePlayer story={story} /> : null}
      <StoryBlocks
        blocks={assemble({ storyCards: story.cards, story, config, isSubscribbedUser })}
        story={story}
        isSubscribbedUser={isSubscribbedUser}
        excludedElement={lead?.element}
        cardViews={cardViews}
      />
    </View>
  );
}
