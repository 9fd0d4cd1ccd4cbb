import type { RouteNavigation } from "../../data/contexts";
import type { PodcastEpisode } from "../../data/records/podcast";

interface EpisodeRequest {
  episodeId: string;
  episodeInfo: Partial<PodcastEpisode>;
}

/** What a screen lets its readers do with the episodes that it lists. */
export interface EpisodeActions {
  onPlayIconClick: (options: EpisodeRequest & { seekTo?: number; callback?: () => void }) => void;
  onAddToQueue: (options: EpisodeRequest) => void;
  /** Takes it out of the queue; what plays plays on. */
  onRemoveEpisode: (episodeId: string) => void;
  /** Where a login that is needed first leads back to. */
  returnTo: RouteNavigation;
}
