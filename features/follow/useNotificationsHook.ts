import { useState } from "react";

import type { FollowItem, FollowPage } from "../../data/records/follow";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery } from "../../data/store";
import { useAnswer } from "../../data/store/useAnswer";
import { askEventAnalytics } from "../../platform/vendors/analytics";
import { followKinds, type FollowType } from "./followKinds";

const size = 20;
const nobody: FollowPage = {};

interface PageAsked {
  refresh?: boolean;
  /** The next page instead of the first. */
  isInfinite?: boolean;
}

function useFollowList(followType: FollowType, isAsked: boolean, search: string) {
  const { isSignedIn } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { list, id } = followKinds[followType];
  const lang = axProfile.language || "en";
  const { answer, load, loadMore, isRefresh } = useAnswer(list, {
    empty: nobody,
    pages: { size, id },
    isAsked,
    occasion: [isSignedIn && axProfile.user_id, lang, search].join(),
    ask: ({ page }) => ({ request: { query: { page, items: size, lang, search } } }),
  });
  return {
    list: answer,
    get: ({ refresh, isInfinite }: PageAsked = {}) => (isInfinite ? loadMore() : load({ refresh })),
    isRefresh,
  };
}

export interface Follow {
  isFollow: boolean;
  clickedItem: FollowItem;
  followType: FollowType;
}

interface NotificationOptions {
  /** Which lists are asked for; a show is one of videos or a podcast. */
  type?: "author" | "section" | "show";
  onFollowNotificationSuccess?(answer: { message?: string; data: unknown; isFollow: boolean }): void;
  onFollowNotificationError?(failure: { message: string; isFollow: boolean }): void;
}

/** Whose news reach the reader as notifications: the lists to choose from, searched by name, and the choice. */
export function useNotificationsHook({
  type,
  onFollowNotificationSuccess,
  onFollowNotificationError,
}: NotificationOptions = {}) {
  const { actions } = useDashboardHoc();
  const [searchKey, setSearchKey] = useState("");
  const authors = useFollowList("author", type === "author", searchKey);
  const sections = useFollowList("section", type === "section", searchKey);
  const videoShows = useFollowList("videoShow", type === "show", searchKey);
  const podcastShows = useFollowList("podcastShow", type === "show", searchKey);
  const { loader: followUnFollowLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "UPDATE_FOLLOW_NOTIFICATION_TOPIC_API",
    requiredKey: ["loader"],
  });

  return {
    authorsList: authors.list,
    sectionsList: sections.list,
    videoShowsList: videoShows.list,
    podcastShowsList: podcastShows.list,
    getAuthorsList: authors.get,
    getSectionsList: sections.get,
    getVideoShowsList: videoShows.get,
    getPodcastShowsList: podcastShows.get,
    isRefresh: [authors, sections, videoShows, podcastShows].some(({ isRefresh }) => isRefresh),
    followUnFollowLoader,

    searchKey,
    onSearch: (change: string | { target: { value: string } }) =>
      setSearchKey(typeof change === "string" ? change : change.target.value),
    onClearSearch: () => setSearchKey(""),

    /** The lists tell of it once the backend has agreed. */
    onFollowOrUnFollow({ isFollow, clickedItem, followType }: Follow) {
      const { id, topic, sentAs, event, mark } = followKinds[followType];
      const payload = { event_type: topic, [sentAs]: clickedItem[id], is_followed: isFollow };
      actions.UPDATE_FOLLOW_NOTIFICATION_TOPIC_API_CALL({
        request: { payload },
        callback: {
          successCallback({ data, message }) {
            onFollowNotificationSuccess?.({ message, data: data.data, isFollow });
            askEventAnalytics("logEvent", `${isFollow ? "follow" : "unfollow"}_${event}`, payload);
            mark(clickedItem[id], isFollow);
          },
          errorCallback: ({ message }) => onFollowNotificationError?.({ message, isFollow }),
        },
      });
    },
  };
}
