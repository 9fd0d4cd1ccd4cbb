import type { EpisodeActions } from "../../../components/podcast/EpisodeActions";

export interface TabProps {
  isActive: boolean;
  actions: EpisodeActions;
  onPressEpisodeCard: (episode: { episodeId: string; showId?: string }) => void;
}
