import { View } from "react-native";

import { Button } from "../../components/Button";
import { editionStories } from "../../components/collection/editionStories";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import { PageTitle } from "../../components/PageTitle";
import type { PlayStory } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { OtherCollections } from "./OtherCollections";

interface Answer {
  data: Partial<CmsCollection>;
  loader: boolean;
  failedWith?: number;
}

interface CollectionDetailLayoutProps {
  title?: string;
  slug?: string;
  isVideoCollection?: boolean;
  collection: Answer;
  /** The collection whose members are offered under the stories. */
  others: Answer;
  isRefresh: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onCardPress: (item: StoryItem) => void;
  onPlay: PlayStory;
  onCollectionPress: (collection: CmsCollection) => void;
}

export function CollectionDetailLayout({
  title,
  slug,
  isVideoCollection,
  collection,
  others,
  isRefresh,
  onRefresh,
  onMore,
  onCardPress,
  onPlay,
  onCollectionPress,
}: CollectionDetailLayoutProps) {
  const { t, language } = useTranslation();
  const { data, loader } = collection;
  const stories = editionStories(data.slug, data, language);
  const heading = title || data.name;

  // Whoever scrolls to the other collections must be able to reach them: then more stories come on request alone.
  const isOnRequest = Boolean(others.data.items?.length && stories.length);
  const hasMore = (data.items?.length ?? 0) < (data["total-count"] ?? 0);

  return (
    <ContainerView>
      <HomeHeader back search />
      <LongList
        rows={stories}
        answer={collection}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <StoryRow
            story={item.story}
            isLead={!index}
            isLast={index === stories.length - 1}
            onPress={() => onCardPress(item)}
            onPlay={onPlay}
          />
        )}
        header={heading && stories.length ? <PageTitle value={heading} /> : null}
        empty={<WithStoryListStates answer={collection} onRefresh={onRefresh} />}
        footer={
          <>
            {isOnRequest && hasMore && !loader ? (
              <View style={{ alignItems: "center" }}>
                <Button border padding value={t("settings:LoadMore")} onClick={onMore} />
              </View>
            ) : null}
            <OtherCollections
              answer={others}
              title={isVideoCollection ? t("common:OtherShows") : others.data.name}
              shownSlug={slug}
              onPress={onCollectionPress}
            />
          </>
        }
        isRefresh={isRefresh}
        onRefresh={onRefresh}
        onMore={isOnRequest ? undefined : onMore}
      />
    </ContainerView>
  );
}
