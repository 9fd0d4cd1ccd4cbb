import type { RefObject } from "react";
import type { ScrollView, View } from "react-native";

import type { SiteConfig } from "../../../data/records/site";
import type { CmsStory } from "../../../data/records/story";
import type { CardRefs } from "../positions";

export interface TemplateProps {
  story: Partial<CmsStory>;
  config: SiteConfig;
  isSubscribbedUser: boolean;
  /** True if the story is free for everyone or was gifted to the user. */
  isPublicStory: boolean;
  /** True if the user has opened the story with a valid gift link. `isPublicStory` is then also true. */
  isValidGiftStory: boolean;
  loader: boolean;
  isRefresh: boolean;
  /** Fetches the story again. Pass `refresh` if the user has pulled to refresh. */
  getStoryDetail: (options?: { refresh?: boolean }) => void;
  onScrollToComment: () => void;
  /** Refs to the entries of a live blog, for scrolling to them. */
  cardRefs: CardRefs;
  scrollViewRef: RefObject<ScrollView | null>;
  /** Content of the scroll view. Measure scroll positions relative to it. */
  scrollContentRef: RefObject<View | null>;
  /** Current scroll position, in points. */
  scrollOffset: RefObject<number>;
}
