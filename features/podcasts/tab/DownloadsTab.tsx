import { useRef } from "react";
import type { FlatList } from "react-native";

import { DownloadsList } from "../../../components/podcast/DownloadsList";
import { useAllDownloads } from "../../../data/state/useAllDownloads";
import type { TabProps } from "./TabProps";
import { useScrollTabToTop } from "./useScrollTabToTop";

/** Lists the downloads in the order in which they were started. */
export function DownloadsTab({ isActive, actions, onPressEpisodeCard }: TabProps) {
  const episodes = useAllDownloads();
  const listRef = useRef<FlatList>(null);
  useScrollTabToTop(isActive, (animated) => listRef.current?.scrollToOffset({ offset: 0, animated }));
  return (
    <DownloadsList
      ref={listRef}
      episodes={episodes}
      onPlayIconClick={actions.onPlayIconClick}
      onCardPress={onPressEpisodeCard}
    />
  );
}
