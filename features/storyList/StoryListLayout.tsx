import { View } from "react-native";

import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import { HeroStoryCard } from "../../components/story/HeroStoryCard";
import { ListStoryCard } from "../../components/story/ListStoryCard";
import type { PlayStory } from "../../components/story/StoryPlayButton";
import { Title } from "../../components/Title";
import { isFilterHindiStories } from "../../data/config/content";
import type { CmsStory } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

interface StoryListLayoutProps {
  title: string;
  stories: readonly CmsStory[];
  /** The first story leads the page. */
  hasHero: boolean;
  answer: { loader: boolean; failedWith?: number };
  isRefresh: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onCardPress: (story: CmsStory) => void;
  onPlay?: PlayStory;
}

export function StoryListLayout({ title, stories, hasHero, onCardPress, onPlay, ...list }: StoryListLayoutProps) {
  const { language } = useTranslation();
  const { space } = useRhythm();
  const shown =
    isFilterHindiStories && language !== "hi" ? stories.filter(({ url }) => !url?.includes("hindi")) : stories;

  return (
    <ContainerView>
      <HomeHeader back />
      <LongList
        {...list}
        rows={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View style={{ paddingHorizontal: space.edge }}>
            {hasHero && !index ? (
              <HeroStoryCard story={item} noBorder isFirst onCardPress={() => onCardPress(item)} onPlay={onPlay} />
            ) : (
              <ListStoryCard
                story={item}
                noBorder={index === shown.length - 1}
                onCardPress={() => onCardPress(item)}
                onPlay={onPlay}
              />
            )}
          </View>
        )}
        header={
          shown.length ? (
            <View style={{ paddingHorizontal: space.edge, paddingTop: space.part, paddingBottom: space.apart }}>
              <Title value={title} bigFont />
            </View>
          ) : null
        }
        empty={<WithStoryListStates answer={list.answer} onRefresh={list.onRefresh} />}
      />
    </ContainerView>
  );
}
