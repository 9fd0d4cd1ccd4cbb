import { View } from "react-native";

import { episodeIdOf } from "../../../components/podcast/episodeFacts";
import { EpisodeCard } from "../../../components/podcast/EpisodeCard";
import { Strip } from "../../../components/Strip";
import type { HistoryEntry, PodcastEpisode } from "../../../data/records/podcast";
import { columnizeData } from "../../../data/utilities/lists";
import { useRhythm } from "../../../theme/useRhythm";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import type { TabProps } from "./TabProps";

interface EpisodeStripProps extends Pick<TabProps, "actions" | "onPressEpisodeCard"> {
  episodes: readonly (PodcastEpisode | HistoryEntry)[];
  /** How many stand one below the other. */
  rows: number;
}

/** Episodes in columns, side by side. */
export function EpisodeStrip({ episodes, rows, actions, onPressEpisodeCard }: EpisodeStripProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  return (
    <Strip width={wp(isLandscape ? 44 : 82)}>
      {columnizeData(episodes, rows).map((column) => (
        <View key={column[0]?.id} style={{ gap: space.edge }}>
          {column.map((episode) => (
            <EpisodeCard
              key={episode.id}
              type="shows"
              episodeInfo={episode}
              actions={actions}
              onPressCard={() => onPressEpisodeCard({ episodeId: episodeIdOf(episode), showId: episode.showId })}
            />
          ))}
        </View>
      ))}
    </Strip>
  );
}
