import type { HistoryEntry, PodcastEpisode } from "../../data/records/podcast";
import { useTranslation } from "../../i18n/useTranslation";
import { VoiceOverElement } from "../../platform/accessibility/VoiceOverElement";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { useRelativeDate } from "../story/useRelativeDate";
import { Text } from "../text/Text";
import type { EpisodeActions } from "./EpisodeActions";
import { EpisodeControlsRow } from "./EpisodeControlsRow";
import { EpisodeLayout } from "./EpisodeLayout";
import { PodcastPlayButton } from "./PodcastPlayButton";
import { QueueButton } from "./QueueButton";
import { RenderDownloadIcon } from "./RenderDownloadIcon";
import { getEpisodeDate, getEpisodeId } from "./episodeDetails";

interface EpisodeCardProps {
  episodeInfo: PodcastEpisode | HistoryEntry;
  /** Layout of the card: "shows" for horizontal lists (larger, with the date), "allEp" for all episodes of a show. */
  type: "shows" | "allEp";
  index?: number;
  onPressCard: () => void;
  actions: EpisodeActions;
}

/** Episode with buttons to play, queue and download it. */
export function EpisodeCard({ episodeInfo, type, index, onPressCard, actions }: EpisodeCardProps) {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const episodeId = getEpisodeId(episodeInfo);
  const date = useRelativeDate(getEpisodeDate(episodeInfo));
  const isInHorizontalList = type === "shows";
  const { title = "", subtitle = "" } = episodeInfo;

  return (
    <EpisodeLayout
      episode={episodeInfo}
      coverSize={wp(isInHorizontalList ? (isLandscape ? 11 : 22) : isLandscape ? 8 : 16)}
      index={index}
      titleVariant="medium.note"
      label={t("podcast:cardLabel", { title, subtitle, date })}
      onPress={onPressCard}
      aboveTitle={
        isInHorizontalList ? (
          <VoiceOverElement>
            <Text variant="regular.h9" tone="quiet">
              {date}
            </Text>
          </VoiceOverElement>
        ) : null
      }
    >
      <EpisodeControlsRow
        playButton={
          <PodcastPlayButton
            episodeId={episodeId}
            episodeInfo={episodeInfo}
            onPlayIconClick={actions.onPlayIconClick}
          />
        }
      >
        <QueueButton
          episodeId={episodeId}
          episodeInfo={episodeInfo}
          keepsCurrentEpisode={isInHorizontalList}
          onAddToQueue={actions.onAddToQueue}
          onRemove={actions.onRemoveEpisode}
        />
        <RenderDownloadIcon episodeId={episodeId} episodeInfo={episodeInfo} returnTo={actions.returnTo} />
      </EpisodeControlsRow>
    </EpisodeLayout>
  );
}
