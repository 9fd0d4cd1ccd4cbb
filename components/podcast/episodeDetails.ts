import type { PodcastEpisode } from "../../data/records/podcast";
import { formatDuration, formatTime } from "../../data/utilities/durations";
import type { Language } from "../../i18n/languages";

/** Items of the queue and the history have ids of their own, and the episode's id in `episode_id`. */
export const getEpisodeId = ({ id = "", episode_id }: Partial<PodcastEpisode> & { episode_id?: string }) =>
  episode_id ?? id;

export const getEpisodeDate = ({ publishDate, lastEditedDate, creationDate }: Partial<PodcastEpisode>) =>
  publishDate || lastEditedDate || creationDate;

/** Formats a duration as "05m 30s", and in Hindi as "05:30". */
export const formatEpisodeLength = (seconds: number, language: Language) =>
  language === "hi" ? (formatTime(seconds * 1000) ?? "") : formatDuration(seconds);
