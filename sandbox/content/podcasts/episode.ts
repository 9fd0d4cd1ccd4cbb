import { createHash } from "node:crypto";

import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import { picture, type PictureName } from "../desk/pictures";
import { now } from "../desk/time";

interface Manuscript {
  title: string;
  subtitle?: string;
  /** "12:30" are minutes and seconds. */
  length: string;
  /** How long ago. */
  published: number;
  /** HTML or plain text. */
  summary?: string;
  /** A picture of its own in place of the show's. */
  cover?: PictureName;
  forSubscribers?: true;
  /** Its sound isn't there yet. */
  isSilent?: true;
}

export type WrittenEpisode = PodcastEpisode &
  Required<Pick<PodcastEpisode, "title" | "showId">> &
  Pick<Manuscript, "isSilent"> & { duration: number; publishDate: string; lang?: string };

const inOneLine = (text?: string) => text?.replace(/\s*\n\s*/g, " ").trim();

/** An episode as the backend keeps it, less the addresses: pictures are named by their key in the picture store. */
export function episode(
  show: PodcastShow,
  { title, subtitle, length, published, summary, cover, forSubscribers, ...more }: Manuscript,
): WrittenEpisode {
  const id = createHash("sha1").update(`${show.id} ${title}`).digest("hex").slice(0, 24);
  const publishDate = new Date(now - published).toISOString();
  return {
    id,
    title,
    subtitle,
    summary: inOneLine(summary) ?? "",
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
    ...more,
  };
}
