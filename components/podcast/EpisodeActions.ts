import type { RouteAfterLogin } from "../../data/contexts";
import type { PodcastEpisode } from "../../data/records/podcast";

interface SelectedEpisode {
  episodeId: string;
  episodeInfo: Partial<PodcastEpisode>;
}

/** Actions for the episodes that a screen lists. */
export interface EpisodeActions {
  onPlayIconClick: (options: SelectedEpisode & { seekTo?: number; callback?: () => void }) => void;
  onAddToQueue: (options: SelectedEpisode) => void;
  /** Removes the episode from the queue, but doesn't stop it if it is playing. */
  onRemoveEpisode: (episodeId: string) => void;
  /** Screen that opens after a login. */
  returnTo: RouteAfterLogin;
}
