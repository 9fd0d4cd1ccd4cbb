import { ContainerView } from "../../components/ContainerView";
import { PageTitle } from "../../components/PageTitle";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import type { PlayStoryHandler } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import { isFilterHindiStories } from "../../data/config/content";
import type { CmsStory } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";

interface StoryListLayoutProps {
  title: string;
  stories: readonly CmsStory[];
  /** Shows the first story as a large card. */
  hasHero: boolean;
  /** Result of the request for the stories, without its data: whether it is pending or has failed. */
  result: {
    loader: boolean;
    /** HTTP status of a failed request, or 0 if there was no response. */
    httpErrorStatus?: number;
  };
  isRefresh: boolean;
  onRefresh: () => void;
  onLoadMore: () => void;
  onCardPress: (story: CmsStory) => void;
  onPlay?: PlayStoryHandler;
}

export function StoryListLayout({ title, stories, hasHero, onCardPress, onPlay, ...listProps }: StoryListLayoutProps) {
  const { language } = useTranslation();
  const visibleStories =
    isFilterHindiStories && language !== "hi" ? stories.filter(({ url }) => !url?.includes("hindi")) : stories;

  return (
    <ContainerView>
      <HomeHeader back />
      <LongList
        {...listProps}
        rows={visibleStories}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <StoryRow
            story={item}
            isLead={hasHero && !index}
            isLast={index === visibleStories.length - 1}
            onPress={() => onCardPress(item)}
            onPlay={onPlay}
          />
        )}
        header={visibleStories.length ? <PageTitle value={title} /> : null}
        emptyState={<WithStoryListStates result={listProps.result} onRefresh={listProps.onRefresh} />}
      />
    </ContainerView>
  );
}
