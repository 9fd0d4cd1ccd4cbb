import type { RouteAfterLogin } from "../../data/contexts";
import type { PodcastEpisode } from "../../data/records/podcast";

/** Episode whose button the user has pressed. */
interface SelectedEpisode {
  episodeId: string;
  episodeInfo: Partial<PodcastEpisode>;
}

/** Actions for the episodes that a screen lists. */
export interface EpisodeActions {
  /**
   * Plays or pauses the episode. `seekTo` is a position in seconds. `callback` is called right before playback starts.
   */
  onPlayIconClick: (episode: SelectedEpisode & { seekTo?: number; callback?: () => void }) => void;
  onAddToQueue: (episode: SelectedEpisode) => void;
  /** Removes the episode from the queue, but doesn't stop it if it is playing. */
  onRemoveEpisode: (episodeId: string) => void;
  /** Screen that opens after a login. */
  returnTo: RouteAfterLogin;
}
