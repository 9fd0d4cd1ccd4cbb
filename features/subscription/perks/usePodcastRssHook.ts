import { useState } from "react";

import type { UserSubscription } from "../../../data/records/subscription";
import { getField } from "../../../data/store/plainObject";
import { request } from "../../../data/store/request";

interface PodcastRssOptions {
  /** The subscription that includes private podcast feeds, if the user has one. */
  subscriptionWithFeeds?: UserSubscription;
  onPodcastLinkSuccess?(url: string): void;
  onPodcastLinkError?(failure: { message: string }): void;
}

/**
 * Fetches the URLs of the subscriber's private podcast feeds. These URLs are secrets, so keep them out of the app's
 * state and the logs.
 */
export function usePodcastRssHook({
  subscriptionWithFeeds,
  onPodcastLinkSuccess,
  onPodcastLinkError,
}: PodcastRssOptions) {
  const [podcastRssLinks, setPodcastRssLinks] = useState<Readonly<Record<string, string>>>({});
  const [pendingShowIds, setPendingShowIds] = useState<readonly string[]>([]);

  async function getPodcastRssLink(showId: string) {
    const {
      subscriber_id: subscriberId,
      group_name: groupName,
      end_timestamp: endTimeStamp,
    } = subscriptionWithFeeds ?? {};
    if (!subscriberId || !groupName || !endTimeStamp || pendingShowIds.includes(showId)) return;
    const savedLink = podcastRssLinks[showId];
    if (savedLink) return onPodcastLinkSuccess?.(savedLink);
    setPendingShowIds((all) => [...all, showId]);
    const { success, failure } = await request("GET_PODCAST_RSS_LINK_API", {
      dontUpdateReducer: true,
      request: {
        params: { subscriberId, groupName, endTimeStamp, showId },
      },
    });
    setPendingShowIds((all) => all.filter((other) => other !== showId));
    const url = getField(success?.data.data, "url");
    if (typeof url !== "string" || !url) return onPodcastLinkError?.({ message: failure?.message ?? "" });
    setPodcastRssLinks((all) => ({ ...all, [showId]: url }));
    onPodcastLinkSuccess?.(url);
  }

  return { podcastRssLinks, pendingShowIds, getPodcastRssLink: (showId: string) => void getPodcastRssLink(showId) };
}
