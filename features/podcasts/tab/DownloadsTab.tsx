import { useRef } from "react";
import { FlatList } from "react-native";

import { DownloadedEpisode } from "../../../components/podcast/DownloadedEpisode";
import { WithDownloadsScreenStates } from "../../../components/podcast/WithDownloadsScreenStates";
import { useDownloadedEpisodes } from "../../../data/state/useDownloadedEpisodes";
import { useRhythm } from "../../../theme/useRhythm";
import type { TabProps } from "./TabProps";
import { useTabToTop } from "./useTabToTop";

/** What can be heard where there is no signal. */
export function DownloadsTab({ isFront, actions, onPressEpisodeCard }: TabProps) {
  const { space } = useRhythm();
  const episodes = useDownloadedEpisodes();
  const list = useRef<FlatList>(null);
  useTabToTop(isFront, (animated) => list.current?.scrollToOffset({ offset: 0, animated }));

  return (
    <WithDownloadsScreenStates isEmpty={!episodes.length}>
      <FlatList
        ref={list}
        data={episodes}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <DownloadedEpisode
            episode={item}
            index={index}
            onPlayIconClick={actions.onPlayIconClick}
            onCardPress={onPressEpisodeCard}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: space.edge, paddingBottom: space.part }}
      />
    </WithDownloadsScreenStates>
  );
}
