import { createHash } from "node:crypto";

import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import { getPicture, type PictureName } from "../builders/pictures";
import { sandboxStartTime } from "../builders/time";

interface EpisodeDraft {
  title: string;
  subtitle?: string;
  /** Duration, such as "12:30". */
  duration: string;
  /** Milliseconds since the publication. */
  publishedAgo: number;
  /** HTML or plain text. */
  summary?: string;
  /** Replaces the cover of the show. */
  cover?: PictureName;
  isForSubscribers?: true;
  /** True if the audio isn't available yet. */
  hasNoAudio?: true;
}

export type SampleEpisode = PodcastEpisode &
  Required<Pick<PodcastEpisode, "title" | "showId">> &
  Pick<EpisodeDraft, "hasNoAudio"> & { duration: number; publishDate: string; lang?: string };

const joinLines = (text?: string) => text?.replace(/\s*\n\s*/g, " ").trim();

/** Creates an episode in the format of the backend, but with image keys instead of URLs. */
export function createEpisode(
  show: PodcastShow,
  { title, subtitle, duration, publishedAgo, summary, cover, isForSubscribers, ...details }: EpisodeDraft,
): SampleEpisode {
  const id = createHash("sha1").update(`${show.id} ${title}`).digest("hex").slice(0, 24);
  const publishDate = new Date(sandboxStartTime - publishedAgo).toISOString();
  return {
    id,
    title,
    subtitle,
    summary: joinLines(summary) ?? "",
    showId: show.id,
    showTitle: show.title,
    lang: show.lang,
    cover: cover ? getPicture(cover).key : "",
    showCover: show.cover ?? "",
    duration: duration.split(":").reduce((sum, part) => sum * 60 + Number(part), 0),
    status_type: isForSubscribers ? "draft" : "published",
    publishDate,
    lastEditedDate: publishDate,
    creationDate: publishDate,
    alias: title
      .toLowerCase()
      .replace(/[^\p{L}\p{M}\p{N}]+/gu, "-")
      .replace(/^-|-$/g, ""),
    ...details,
  };
}
