import { View } from "react-native";

import { HorizontalScroll } from "../../../components/HorizontalScroll";
import { EpisodeCard } from "../../../components/podcast/EpisodeCard";
import { getEpisodeId } from "../../../components/podcast/episodeDetails";
import type { HistoryEntry, PodcastEpisode } from "../../../data/records/podcast";
import { columnizeData } from "../../../data/utilities/lists";
import { useSpacing } from "../../../theme/useSpacing";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import type { TabProps } from "./TabProps";

interface EpisodeScrollProps extends Pick<TabProps, "actions" | "onPressEpisodeCard"> {
  episodes: readonly (PodcastEpisode | HistoryEntry)[];
  /** Episodes per column. */
  rowCount: number;
}

/** Shows columns of episodes in a horizontal scroll view. */
export function EpisodeScroll({ episodes, rowCount, actions, onPressEpisodeCard }: EpisodeScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 44 : 82)}>
      {columnizeData(episodes, rowCount).map((column) => (
        <View key={column[0]?.id} style={{ gap: space.lg }}>
          {column.map((episode) => (
            <EpisodeCard
              key={episode.id}
              type="shows"
              episodeInfo={episode}
              actions={actions}
              onPressCard={() => onPressEpisodeCard({ episodeId: getEpisodeId(episode), showId: episode.showId })}
            />
          ))}
        </View>
      ))}
    </HorizontalScroll>
  );
}
