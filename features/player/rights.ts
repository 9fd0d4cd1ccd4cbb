import { firebaseAnalytics } from "../../data/analytics/firebaseAnalytics";
import type { PodcastEpisode } from "../../data/records/podcast";
import type { CmsStory } from "../../data/records/story";
import { readerNow } from "../../data/session/useReader";
import { changeDashboard } from "../../data/store/tree";

/** The story in which an episode stands: what holds for it, holds for the episode. */
export interface InStory {
  story?: Partial<CmsStory>;
  isPublicStory?: boolean;
}

export function mayHear({ status_type }: Partial<PodcastEpisode>, { story, isPublicStory }: InStory = {}) {
  const isOpen = story?.id ? isPublicStory : status_type !== "draft";
  return Boolean(isOpen) || readerNow().isSubscriber;
}

export function openPaywall({ title, showTitle }: Partial<PodcastEpisode>) {
  void firebaseAnalytics.setContext({
    paywall_content_name: title,
    content_type: "podcast",
    content_creator: showTitle,
    content_category: "",
  });
  void firebaseAnalytics.logEvent("podcast_paywall", {}, true);
  changeDashboard((dashboard) => ({ ...dashboard, showSubscribeModal: true }));
}
