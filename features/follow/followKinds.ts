import type { EndpointKey } from "../../data/endpoints";
import type { FollowItem } from "../../data/records/follow";

interface FollowKind {
  list: EndpointKey;
  /** Other lists that tell whether the same is followed. */
  alsoIn?: readonly EndpointKey[];
  id: "author_id" | "section_id" | "id";
  /** What the backend calls the news of it, and the field that says whose. */
  topic: "author" | "section" | "show";
  sentAs: string;
  /** What event analytics calls it. */
  event: string;
}

const section = { id: "section_id", topic: "section", sentAs: "section_id" } as const;

/** Whose news can reach a reader. */
export const followKinds = {
  author: {
    list: "GET_NOTIFICATION_AUTHOR_LIST_API",
    id: "author_id",
    topic: "author",
    sentAs: "author_id",
    event: "author",
  },
  section: { ...section, list: "GET_NOTIFICATION_SECTIONS_LIST_API", event: "section" },
  videoShow: { ...section, list: "GET_NOTIFICATION_VIDEO_LIST_API", event: "video_show" },
  podcastShow: {
    list: "GET_NOTIFICATION_PODCAST_LIST_API",
    alsoIn: ["GET_PODCAST_SHOWS_API"],
    id: "id",
    topic: "show",
    sentAs: "show_id",
    event: "podcast_show",
  },
} as const satisfies Record<string, FollowKind>;

export type FollowType = keyof typeof followKinds;

export const nameOf = ({ name, title }: FollowItem) => name ?? title ?? "";
