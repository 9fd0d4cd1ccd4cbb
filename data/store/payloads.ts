import type { EndpointKey } from "../endpoints";
import type { CmsCollection, HomeBulkResults } from "../records/collection";
import type { AxProfile, MemberAnswer } from "../records/reader";
import type { MenuGroups, SiteConfig } from "../records/site";
import type { CmsAuthor, CmsStory, StorySearch } from "../records/story";
import type { SubscriptionGroup, UserSubscription } from "../records/subscription";

/** What the keys' slices hold, as far as the app reads it. A key that is not here holds something unknown. */
interface Payloads {
  GET_USER_PROFILE_API: MemberAnswer;
  SOCIAL_AUTH_LOGIN_API: MemberAnswer;
  BULK_REQUEST_HOME_MOBILE_API: HomeBulkResults;
  GET_COLLECTION_DETAIL_API: CmsCollection;
  GET_COLLECTION_LIST_API: CmsCollection;
  GET_AUTHOR_COLLECTION_API: CmsCollection;
  GET_STORY_DETAIL_API: CmsStory;
  GET_STORY_DETAIL_BY_SLUG_API: CmsStory;
  GET_STORIES_BY_ADVANCED_SEARCH_API: StorySearch;
  GET_RELATED_STORIES_API: readonly CmsStory[];
  GET_AUTHOR_DETAIL_API: CmsAuthor;
  GET_AUTHOR_LIST_API: readonly CmsAuthor[];
  CREATE_AX_USER_PROFILE_API: AxProfile;
  GET_AX_USER_PROFILE_API: AxProfile;
  GET_USER_SUBSCRIPTIONS_API: readonly UserSubscription[];
  GET_SUBSCRIPTION_GROUPS_API: readonly SubscriptionGroup[];
  GET_SUBSCRIPTION_COLLECTION_API: CmsCollection;
  GET_KESTO_CONFIG_API: SiteConfig;
  GET_KESTO_MENU_GROUPS_API: MenuGroups;
}

export type PayloadOf<Key extends EndpointKey> = Key extends keyof Payloads ? Payloads[Key] : unknown;
