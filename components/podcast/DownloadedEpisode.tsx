import type { DownloadRecord } from "../../data/records/podcast";
import { downloadIdToRemove } from "../../data/state/globalState";
import { useDownload } from "../../data/state/useDownload";
import { useRelativeDate } from "../story/useRelativeDate";
import { Text } from "../text/Text";
import type { EpisodeActions } from "./EpisodeActions";
import { EpisodeRowCard } from "./EpisodeRowCard";
import { PodcastPlayButton } from "./PodcastPlayButton";
import { RenderDownloadIcon } from "./RenderDownloadIcon";
import { getEpisodeDate } from "./episodeDetails";

interface DownloadedEpisodeProps extends Pick<EpisodeActions, "onPlayIconClick"> {
  episode: DownloadRecord;
  index?: number;
  hideBorderBottom?: boolean;
  onCardPress: (episode: { episodeId: string; showId?: string }) => void;
}

/** Row for an episode that is downloaded or still downloading. It can be played once the download is complete. */
export function DownloadedEpisode({ episode, onPlayIconClick, onCardPress, ...rowProps }: DownloadedEpisodeProps) {
  const { id, showId } = episode;
  const isComplete = useDownload(id)?.state === "DONE";
  const date = useRelativeDate(getEpisodeDate(episode));
  return (
    <EpisodeRowCard
      {...rowProps}
      episodeInfo={episode}
      onCardPress={() => onCardPress({ episodeId: id, showId })}
      onRemove={() => downloadIdToRemove.set(id)}
    >
      {isComplete ? (
        <PodcastPlayButton episodeId={id} episodeInfo={episode} onPlayIconClick={onPlayIconClick} />
      ) : (
        <RenderDownloadIcon isDownloadPage episodeId={id} episodeInfo={episode} />
      )}
      <Text variant="regular.h9" tone="quiet">
        {date}
      </Text>
    </EpisodeRowCard>
  );
}
