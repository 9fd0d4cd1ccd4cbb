import type { EndpointKey } from "../../data/endpoints";
import type { FollowItem } from "../../data/records/follow";
import { createMarkFollowed, markShowFollowed } from "../../data/store/markFollowed";

interface FollowKind {
  listEndpoint: EndpointKey;
  /** Field of an item in the list that contains its ID. */
  idField: "author_id" | "section_id" | "id";
  /** Sent to the backend as `event_type`. */
  topic: "author" | "section" | "show";
  /** Field of the follow request that contains the ID. */
  payloadIdField: string;
  /** Part of the analytics event's name, after "follow_" or "unfollow_". */
  eventSuffix: string;
  /** Marks an item as followed or not followed, in every list in the store. */
  setFollowed: (id: FollowItem["id"], isFollowed: boolean) => void;
}

/** Shared by sections and video shows: for the backend, a video show is a section. */
const sectionFields = { idField: "section_id", topic: "section", payloadIdField: "section_id" } as const;

/** Everything that users can follow to get push notifications. */
export const followKinds = {
  author: {
    listEndpoint: "GET_NOTIFICATION_AUTHOR_LIST_API",
    idField: "author_id",
    topic: "author",
    payloadIdField: "author_id",
    eventSuffix: "author",
    setFollowed: createMarkFollowed(["GET_NOTIFICATION_AUTHOR_LIST_API"], "author_id"),
  },
  section: {
    ...sectionFields,
    listEndpoint: "GET_NOTIFICATION_SECTIONS_LIST_API",
    eventSuffix: "section",
    setFollowed: createMarkFollowed(["GET_NOTIFICATION_SECTIONS_LIST_API"], "section_id"),
  },
  videoShow: {
    ...sectionFields,
    listEndpoint: "GET_NOTIFICATION_VIDEO_LIST_API",
    eventSuffix: "video_show",
    setFollowed: createMarkFollowed(["GET_NOTIFICATION_VIDEO_LIST_API"], "section_id"),
  },
  podcastShow: {
    listEndpoint: "GET_NOTIFICATION_PODCAST_LIST_API",
    idField: "id",
    topic: "show",
    payloadIdField: "show_id",
    eventSuffix: "podcast_show",
    setFollowed: markShowFollowed,
  },
} as const satisfies Record<string, FollowKind>;

export type FollowType = keyof typeof followKinds;

export const getFollowItemName = ({ name, title }: FollowItem) => name ?? title ?? "";
