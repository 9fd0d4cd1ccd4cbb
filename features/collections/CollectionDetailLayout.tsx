import { View } from "react-native";

import { Button } from "../../components/Button";
import { ContainerView } from "../../components/ContainerView";
import { PageTitle } from "../../components/PageTitle";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { getEditionStories } from "../../components/collection/getEditionStories";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import type { PlayStoryHandler } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { RelatedCollections } from "./RelatedCollections";

interface CollectionState {
  data: Partial<CmsCollection>;
  loader: boolean;
  /** HTTP status of the last request if it failed, or 0 if there was no response. */
  httpErrorStatus?: number;
}

interface CollectionDetailLayoutProps {
  title?: string;
  slug?: string;
  isVideoCollection?: boolean;
  collection: CollectionState;
  /** A collection whose items are collections. They are listed below the stories. */
  relatedCollections: CollectionState;
  isRefresh: boolean;
  onRefresh: () => void;
  onLoadMore: () => void;
  onCardPress: (item: StoryItem) => void;
  /** Called when the user presses the play button of a story with a podcast episode. */
  onPlay: PlayStoryHandler;
  onCollectionPress: (collection: CmsCollection) => void;
}

export function CollectionDetailLayout({
  title,
  slug,
  isVideoCollection,
  collection,
  relatedCollections,
  isRefresh,
  onRefresh,
  onLoadMore,
  onCardPress,
  onPlay,
  onCollectionPress,
}: CollectionDetailLayoutProps) {
  const { t, language } = useTranslation();
  const { data, loader } = collection;
  const stories = getEditionStories(data.slug, data, language);
  const heading = title || data.name;

  // With infinite scrolling, users would never reach the collections below the stories. So a button loads more stories.
  const shouldLoadOnPress = Boolean(relatedCollections.data.items?.length && stories.length);
  const hasMore = (data.items?.length ?? 0) < (data["total-count"] ?? 0);

  return (
    <ContainerView>
      <HomeHeader back search />
      <LongList
        rows={stories}
        result={collection}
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
        emptyState={<WithStoryListStates result={collection} onRefresh={onRefresh} />}
        footer={
          <>
            {shouldLoadOnPress && hasMore && !loader ? (
              <View style={{ alignItems: "center" }}>
                <Button border padding value={t("settings:LoadMore")} onClick={onLoadMore} />
              </View>
            ) : null}
            <RelatedCollections
              result={relatedCollections}
              title={isVideoCollection ? t("common:OtherShows") : relatedCollections.data.name}
              currentSlug={slug}
              onPress={onCollectionPress}
            />
          </>
        }
        isRefresh={isRefresh}
        onRefresh={onRefresh}
        onLoadMore={shouldLoadOnPress ? undefined : onLoadMore}
      />
    </ContainerView>
  );
}
