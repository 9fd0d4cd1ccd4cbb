import type { EpisodeActions } from "../../../components/podcast/EpisodeActions";

/** What the Podcast screen gives each of its tabs. */
export interface TabProps {
  /** The reader looks at this tab. */
  isActive: boolean;
  actions: EpisodeActions;
  onPressEpisodeCard: (episode: { episodeId: string; showId?: string }) => void;
}
