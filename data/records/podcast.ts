export interface PodcastEpisode {
  id: string;
  title?: string;
  subtitle?: string;
  /** HTML. */
  summary?: string;
  showId?: string;
  showTitle?: string;
  cover?: string;
  showCover?: string;
  streamurl?: string;
  /** Seconds. */
  duration?: number | string;
  /** Seconds that the reader has heard. */
  duration_played?: number;
  /** The reader marked the episode as played. */
  is_marked?: boolean;
  /** "draft" is for subscribers only. */
  status_type?: string;
  publishDate?: string;
  lastEditedDate?: string;
  creationDate?: string;
  alias?: string;
}

/** A row of the reader's queue; `id` is the row's own. */
export interface PlaylistEntry extends PodcastEpisode {
  episode_id: string;
  order_number: number;
  last_played?: boolean;
}

/** A row of what the reader heard; `id` is the row's own. */
export interface HistoryEntry extends PodcastEpisode {
  episode_id: string;
}

/** How far the reader has heard an episode. */
export interface PlaytimeUpdate {
  episode_id: string;
  /** Seconds, with fractions. */
  duration_played: number;
  is_marked?: boolean;
  is_downloaded?: boolean;
  episode?: Partial<PodcastEpisode>;
}

export interface DownloadState {
  /** The episode's. */
  id?: string;
  /** "PENDING" while it waits, for its first bytes or for the connection. */
  state?: "PENDING" | "DOWNLOADING" | "PAUSED" | "DONE";
  /** From 0 to 1. */
  percent?: number;
  /** Bytes. */
  total?: number | null;
}

export interface DownloadRecord extends PodcastEpisode {
  url?: string;
  /** The audio file's path in the documents folder. */
  filePath?: string;
  task?: DownloadState;
  type?: string;
  /** When it was started. */
  downloadedAt?: string;
  /** The member who has heard so much of it. */
  heardBy?: string | number;
}

/** `id` is the episode's. */
export interface PlayerTrack extends Omit<PodcastEpisode, "duration"> {
  artist?: string;
  artwork?: string;
  url?: string;
  duration: number;
  playlistId: string;
  episode_id?: string;
  order_number?: number;
  last_played?: boolean;
}

export interface PodcastShow {
  id: string;
  title: string;
  summary?: string;
  cover?: string;
  lang?: string;
  is_followed?: boolean;
}

/** One page of a list of the profile backend. */
export interface PodcastPage<T> {
  items: T[];
  /** Its number; nothing on the last page. */
  next_page?: number | null;
}
