import { createHash } from "node:crypto";

import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import { picture, type PictureName } from "../desk/pictures";
import { now } from "../desk/time";

interface EpisodeDraft {
  title: string;
  subtitle?: string;
  /** Duration, such as "12:30". */
  length: string;
  /** Milliseconds since the publication. */
  published: number;
  /** HTML or plain text. */
  summary?: string;
  /** Replaces the cover of the show. */
  cover?: PictureName;
  forSubscribers?: true;
  /** True if the audio isn't available yet. */
  isSilent?: true;
}

export type SampleEpisode = PodcastEpisode &
  Required<Pick<PodcastEpisode, "title" | "showId">> &
  Pick<EpisodeDraft, "isSilent"> & { duration: number; publishDate: string; lang?: string };

const joinLines = (text?: string) => text?.replace(/\s*\n\s*/g, " ").trim();

/** Creates an episode in the format of the backend, but with image keys instead of URLs. */
export function episode(
  show: PodcastShow,
  { title, subtitle, length, published, summary, cover, forSubscribers, ...details }: EpisodeDraft,
): SampleEpisode {
  const id = createHash("sha1").update(`${show.id} ${title}`).digest("hex").slice(0, 24);
  const publishDate = new Date(now - published).toISOString();
  return {
    id,
    title,
    subtitle,
    summary: joinLines(summary) ?? "",
    showId: show.id,
    showTitle: show.title,
    lang: show.lang,
    cover: cover ? picture(cover).key : "",
    showCover: show.cover ?? "",
    duration: length.split(":").reduce((sum, part) => sum * 60 + Number(part), 0),
    status_type: forSubscribers ? "draft" : "published",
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
