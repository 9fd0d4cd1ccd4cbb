import { BASE_URL } from "../config/settings";
import type { CmsCollection, HomeBulkResults } from "../records/collection";
import type { MemberAnswer } from "../records/reader";
import type { MenuGroups, SiteConfig } from "../records/site";
import type { CmsAuthor, CmsStory, StorySearch } from "../records/story";
import { endpoints, of } from "./endpoint";
import { under, type PathValue } from "./pathSegment";

const api = under(`${BASE_URL}/api/v1/`);

const collection = ({ slug }: { slug: PathValue }) => api`collections/${slug}`;
const bulk = ({ hash }: { hash?: string }) => (hash ? api`bulk-request/${hash}` : api`bulk-request/`);

/** Stories, collections, authors, search, configuration and menus. */
export const contentService = endpoints({
  GET_STORIES_BY_ADVANCED_SEARCH_API: {
    method: "GET",
    url: api`advanced-search`,
    kept: true,
    payload: of<StorySearch>(),
  },
  GET_STORIES_BY_SEARCH_API: { method: "GET", url: api`advanced-search`, kept: true, payload: of<StorySearch>() },
  GET_KESTO_CONFIG_API: { method: "GET", url: api`config`, kept: true, payload: of<SiteConfig>() },
  GET_KESTO_MENU_GROUPS_API: {
    method: "GET",
    url: api`menu-groups`,
    responseDataKey: "menu-groups",
    kept: true,
    payload: of<MenuGroups>(),
  },
  GET_USER_PROFILE_API: {
    method: "GET",
    url: api`members/me`,
    responseDataKey: "data",
    kept: true,
    personal: true,
    tellsReader: true,
    payload: of<MemberAnswer>(),
  },
  GET_ENTITIES_API: { method: "GET", url: api`entities`, responseDataKey: "entities", kept: true },

  GET_SUBSCRIPTION_COLLECTION_API: { method: "GET", url: collection, kept: true, payload: of<CmsCollection>() },
  GET_KESTO_VALDRA_COLLECTION_API: {
    method: "GET",
    url: collection,
    effect: "every",
    kept: true,
    payload: of<CmsCollection>(),
  },
  GET_KESTO_LEGAL_FUND_COLLECTION_API: {
    method: "GET",
    url: collection,
    effect: "every",
    payload: of<CmsCollection>(),
  },
  GET_CAMPAIGN_STORIES_API: { method: "GET", url: collection, payload: of<CmsCollection>() },
  GET_SUBSCRIPTION_PAGE_COLLECTION_API: {
    method: "GET",
    url: collection,
    effect: "every",
    payload: of<CmsCollection>(),
  },
  GET_KESTO_EXPLAINED_COLLECTION_API: {
    method: "GET",
    url: collection,
    effect: "every",
    payload: of<CmsCollection>(),
  },
  GET_COLLECTION_DETAIL_API: { method: "GET", url: collection, kept: true, payload: of<CmsCollection>() },
  GET_COLLECTION_LIST_API: { method: "GET", url: collection, kept: true, payload: of<CmsCollection>() },
  GET_PODCAST_COLLECTION_API: { method: "GET", url: collection, effect: "filter", payload: of<CmsCollection>() },

  GET_STORY_DETAIL_API: {
    method: "GET",
    url: ({ storyId }: { storyId: PathValue }) => api`stories/${storyId}`,
    responseDataKey: "story",
    kept: true,
    effect: "filter", // a live blog goes on beneath another story
    payload: of<CmsStory>(),
  },
  GET_STORY_DETAIL_BY_SLUG_API: {
    method: "GET",
    url: api`stories-by-slug`,
    responseDataKey: "story",
    effect: "filter", // a slow link goes on beneath another one
    payload: of<CmsStory>(),
  },
  GET_RELATED_STORIES_API: {
    method: "GET",
    url: ({ storyId }: { storyId: PathValue }) => api`stories/${storyId}/related-stories`,
    responseDataKey: "related-stories",
    kept: true,
    payload: of<readonly CmsStory[]>(),
  },

  GET_AUTHOR_COLLECTION_API: {
    method: "GET",
    url: ({ authorId }: { authorId: PathValue }) => api`authors/${authorId}/collection`,
    kept: true,
    payload: of<CmsCollection>(),
  },
  GET_AUTHOR_DETAIL_API: {
    method: "GET",
    url: ({ authorId }: { authorId: PathValue }) => api`authors/${authorId}`,
    responseDataKey: "author",
    kept: true,
    payload: of<CmsAuthor>(),
  },
  GET_AUTHOR_LIST_API: {
    method: "GET",
    url: api`authors`,
    responseDataKey: "authors",
    payload: of<readonly CmsAuthor[]>(),
  },

  // Never called: their slices stay empty, and the front page only cancels them.
  BULK_REQUEST_HOME_API: { method: "POST", url: bulk, responseDataKey: "data", kept: true },
  BULK_REQUEST_HOME_INITIAL_API: { method: "POST", url: bulk, responseDataKey: "data", kept: true },
  BULK_REQUEST_VIDEO_API: { method: "POST", url: bulk, responseDataKey: "data", kept: true },
  BULK_REQUEST_VIDEO_INITIAL_API: { method: "POST", url: bulk, responseDataKey: "data", kept: true },
  GET_HOME_PAGE_COLLECTION_API: { method: "GET", url: collection, effect: "every", kept: true },
  GET_VIDEO_COLLECTION_API: { method: "GET", url: collection, effect: "every", kept: true },
});

const site = under(BASE_URL);

interface FeedOwner {
  subscriberId: PathValue;
  groupName: PathValue;
  endTimeStamp: PathValue;
  showId: PathValue;
}

/** The website's own services. */
export const websitePaths = endpoints({
  GET_KESTO_DISCORD_INFO_API: {
    method: "GET",
    url: ({ discordId }: { discordId: PathValue }) => site`/getDiscordId/${discordId}`,
    kept: true,
    personal: true,
  },
  POST_KESTO_DISCORD_INFO_API: { method: "POST", url: site`/discord/link`, kept: true, personal: true },
  GET_PODCAST_RSS_LINK_API: {
    method: "GET",
    url: ({ subscriberId, groupName, endTimeStamp, showId }: FeedOwner) =>
      site`/podcast-rss/getToken/${subscriberId}/${groupName}/${endTimeStamp}/${showId}`,
    effect: "every",
    kept: true,
    personal: true,
  },
  POST_BATCH_SUBSCRIBE_TO_NEWSLETTER_API: {
    method: "POST",
    url: site`/newsletter-api/lists/members`,
    responseDataKey: "data",
    kept: true,
    personal: true,
  },
  BULK_REQUEST_HOME_MOBILE_API: {
    method: "GET",
    url: site`/mobile/`,
    responseDataKey: "data",
    kept: true,
    payload: of<HomeBulkResults>(),
  },
  BULK_REQUEST_VIDEO_MOBILE_API: {
    method: "GET",
    url: site`/mobile/`,
    responseDataKey: "data",
    kept: true,
    payload: of<HomeBulkResults>(),
  },
  PATCH_LOG_SUBSCRIPTION_API: {
    method: "PATCH",
    url: site`/log/subscriptions`,
    responseDataKey: "data",
    kept: true,
    personal: true,
  },
  POST_LOG_MOBILE_SUBSCRIPTION_API: {
    method: "POST",
    url: site`/log/mobile/subscriptions`,
    responseDataKey: "data",
    personal: true,
  },
});
