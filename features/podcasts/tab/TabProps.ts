import type { EpisodeActions } from "../../../components/podcast/EpisodeActions";

export interface TabProps {
  /** True if the tab is selected. */
  isActive: boolean;
  actions: EpisodeActions;
  onPressEpisodeCard: (episode: { episodeId: string; showId?: string }) => void;
}
