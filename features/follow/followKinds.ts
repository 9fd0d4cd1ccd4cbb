import type { EndpointKey } from "../../data/endpoints";
import type { FollowItem } from "../../data/records/follow";
import { markInLists, markShowFollowed } from "../../data/store/markFollowed";

interface FollowKind {
  list: EndpointKey;
  id: "author_id" | "section_id" | "id";
  /** What the backend calls the news of it, and the field that says whose. */
  topic: "author" | "section" | "show";
  sentAs: string;
  /** What event analytics calls it. */
  event: string;
  /** Shows everywhere whether it is followed. */
  mark: (id: FollowItem["id"], isFollowed: boolean) => void;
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
    mark: markInLists(["GET_NOTIFICATION_AUTHOR_LIST_API"], "author_id"),
  },
  section: {
    ...section,
    list: "GET_NOTIFICATION_SECTIONS_LIST_API",
    event: "section",
    mark: markInLists(["GET_NOTIFICATION_SECTIONS_LIST_API"], "section_id"),
  },
  videoShow: {
    ...section,
    list: "GET_NOTIFICATION_VIDEO_LIST_API",
    event: "video_show",
    mark: markInLists(["GET_NOTIFICATION_VIDEO_LIST_API"], "section_id"),
  },
  podcastShow: {
    list: "GET_NOTIFICATION_PODCAST_LIST_API",
    id: "id",
    topic: "show",
    sentAs: "show_id",
    event: "podcast_show",
    mark: markShowFollowed,
  },
} as const satisfies Record<string, FollowKind>;

export type FollowType = keyof typeof followKinds;

export const followedName = ({ name, title }: FollowItem) => name ?? title ?? "";
