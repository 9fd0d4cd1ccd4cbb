import type { RefObject } from "react";
import type { ScrollView, View } from "react-native";

import type { SiteConfig } from "../../../data/records/site";
import type { CmsStory } from "../../../data/records/story";
import type { CardViews } from "../positions";

/** What every story template is given; each takes what it needs. */
export interface TemplateProps {
  story: Partial<CmsStory>;
  config: SiteConfig;
  isSubscribbedUser: boolean;
  /** Open to everybody, or given to this reader. */
  isPublicStory: boolean;
  isValidGiftStory: boolean;
  loader: boolean;
  isRefresh: boolean;
  getStoryDetail: (options?: { refresh?: boolean }) => void;
  onScrollToComment: () => void;
  cardViews: CardViews;
  scrollViewRef: RefObject<ScrollView | null>;
  /** What scrolls: places on the page are measured against it. */
  pageRef: RefObject<View | null>;
  /** How far the reader has scrolled. */
  scrollOffset: RefObject<number>;
}
