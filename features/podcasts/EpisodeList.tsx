import type { ComponentProps } from "react";
import { View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import type { EpisodeActions } from "../../components/podcast/EpisodeActions";
import { EpisodeCard } from "../../components/podcast/EpisodeCard";
import type { PodcastEpisode } from "../../data/records/podcast";
import { useSpacing } from "../../theme/useSpacing";

type ListProps = ComponentProps<typeof LongList<PodcastEpisode>>;

export interface EpisodeListProps extends Pick<
  ListProps,
  "rows" | "result" | "isRefresh" | "onLoadMore" | "header" | "emptyState"
> {
  onRefresh: () => void;
  actions: EpisodeActions;
  onPressEpisodeCard: (episode: { episodeId: string; showId?: string }) => void;
}

/** A scrolling page with a header, followed by episodes. */
export function EpisodeList({ actions, onPressEpisodeCard, header, ...listProps }: EpisodeListProps) {
  const { space } = useSpacing();
  const sectionStyle = { paddingHorizontal: space.lg, paddingTop: space.lg };
  return (
    <ContainerView>
      <HomeHeader back />
      <LongList
        {...listProps}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View style={sectionStyle}>
            <EpisodeCard
              type="allEp"
              index={index}
              episodeInfo={item}
              actions={actions}
              onPressCard={() => onPressEpisodeCard({ episodeId: item.id, showId: item.showId })}
            />
          </View>
        )}
        header={header ? <View style={[sectionStyle, { gap: space.lg }]}>{header}</View> : null}
      />
    </ContainerView>
  );
}
