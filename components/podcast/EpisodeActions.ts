import type { RouteAfterLogin } from "../../data/contexts";
import type { PodcastEpisode } from "../../data/records/podcast";

/** Episode whose button the user has pressed. */
interface SelectedEpisode {
  episodeId: string;
  episodeInfo: Partial<PodcastEpisode>;
}

/** Actions for the episodes that a screen lists. */
export interface EpisodeActions {
  /** Plays or pauses the episode. */
  onPlayIconClick: (
    episode: SelectedEpisode & {
      /** Position at which playback starts, in seconds. */
      seekTo?: number;
      /** Called right before playback starts. */
      callback?: () => void;
    },
  ) => void;
  onAddToQueue: (episode: SelectedEpisode) => void;
  /** Removes the episode from the queue, but doesn't stop it if it is playing. */
  onRemoveEpisode: (episodeId: string) => void;
  /** Screen that opens after a login. */
  returnTo: RouteAfterLogin;
}
