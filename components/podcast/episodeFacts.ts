import type { PodcastEpisode } from "../../data/records/podcast";

/** Rows of the queue and of the history have ids of their own. */
export const episodeIdOf = ({ id = "", episode_id }: Partial<PodcastEpisode> & { episode_id?: string }) =>
  episode_id ?? id;

/** The date that an episode shows. */
export const episodeDate = ({ publishDate, lastEditedDate, creationDate }: Partial<PodcastEpisode>) =>
  publishDate || lastEditedDate || creationDate;
