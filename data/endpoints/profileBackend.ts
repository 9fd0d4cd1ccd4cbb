import { AX_BASE_URL } from "../config/settings";
import type { Conversation, StoryComment, StoryCommentPage } from "../records/comment";
import type { FollowPage } from "../records/follow";
import type { BookmarkRecord, LibraryPage, ReadStoryRecord } from "../records/library";
import type { NewsletterSubscription } from "../records/newsletter";
import type { HistoryEntry, PlaylistEntry, PodcastEpisode, ListPage, PodcastShow } from "../records/podcast";
import type { ShippingAddress, StoreOrder } from "../records/shop";
import type { AxProfile, ReadingSummary } from "../records/user";
import { createUrlBuilder, type PathValue } from "./encodePathSegment";
import { defineEndpoints, responseDataType, PROFILE_ENVELOPE } from "./endpoint";

const api = createUrlBuilder(`${AX_BASE_URL}/api/`);

type IdParams = { id: PathValue };
type StoryParams = { storyId: PathValue };
type CommentParams = { commentId: PathValue };
type ShowParams = { showId: PathValue };
type EpisodeParams = { episodeId: PathValue };
type StudentParams = { studentId: PathValue };

/** For endpoints that report errors only by HTTP status. Other responses contain a `code` that reports errors. */
const optionsWithoutErrorCode = { responseDataKey: "data" } as const;
/** For endpoints whose data is the same for all users. */
const publicOptions = { ...PROFILE_ENVELOPE, keepOnLogout: true } as const;
/** For endpoints whose data belongs to the user. */
const personalOptions = { ...publicOptions, isPersonal: true } as const;
/** For endpoints whose data belongs to the user, and which report errors only by HTTP status. */
const personalOptionsWithoutErrorCode = { ...optionsWithoutErrorCode, keepOnLogout: true, isPersonal: true } as const;

/** Endpoints for comments, reading lists, follows, podcasts, user records, newsletters and shop orders. */
export const profileBackend = defineEndpoints({
  // Comments
  GET_STORY_COMMENTS_API: {
    ...personalOptions, // the response shows which comments the user has liked or reported
    method: "GET",
    url: ({ storyId }: StoryParams) => api`comment-section/${storyId}/`,
    responseData: responseDataType<Conversation>(),
  },
  GET_STORY_COMMENTS_POLLING_API: {
    ...PROFILE_ENVELOPE,
    method: "GET",
    url: ({ storyId }: StoryParams) => api`comment-section/${storyId}/`,
    responseData: responseDataType<StoryCommentPage>(),
    effect: "every",
  },
  GET_REPLY_BY_COMMENT_ID_API: {
    ...publicOptions,
    method: "GET",
    url: ({ commentId }: CommentParams) => api`comment-section/reply/${commentId}/`,
    responseData: responseDataType<StoryCommentPage>(),
  },
  GET_REPLY_BY_COMMENT_FEATURED_ID_API: {
    ...PROFILE_ENVELOPE,
    method: "GET",
    url: ({ commentId }: CommentParams) => api`comment-section/reply/${commentId}/`,
    responseData: responseDataType<StoryCommentPage>(),
  },
  POST_STORY_COMMENT_REPLY_API: {
    ...personalOptions,
    method: "POST",
    url: api`comment-section/`,
    responseData: responseDataType<StoryComment>(),
  },
  UPDATE_STORY_COMMENT_REPLY_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`comment-section/${id}`,
    responseData: responseDataType<StoryComment>(),
  },
  UPDATE_LIKE_STORY_COMMENT_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`comment-section/liked/${id}`,
    responseData: responseDataType<StoryComment>(),
    effect: "every",
  },
  POST_REPORT_STORY_COMMENT_API: {
    ...personalOptions,
    method: "POST",
    url: api`comment-section/report`,
    responseData: responseDataType<StoryComment>(),
  },
  DELETE_STORY_COMMENT_OR_REPLY_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`comment-section/deleted/${id}`,
    responseData: responseDataType<StoryComment>(),
  },
  UPDATE_STORY_COMMENT_AS_FEATURED_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`comment-section/featured/${id}`,
    responseData: responseDataType<StoryComment>(),
  },

  // Reading list and bookmarks
  GET_READ_STORY_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`story/read`,
    responseData: responseDataType<LibraryPage<ReadStoryRecord>>(),
  },
  UPDATE_STORY_READ_STATUS_API: {
    ...personalOptions,
    method: "POST",
    url: api`story/read`,
    effect: "filter",
    responseData: responseDataType<ReadStoryRecord>(),
  },
  DELETE_STORY_FROM_READ_API: {
    ...personalOptions,
    method: "DELETE",
    url: ({ storyId }: StoryParams) => api`story/${storyId}`,
  },
  GET_BOOKMARK_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`story/bookmark`,
    responseData: responseDataType<LibraryPage<BookmarkRecord>>(),
  },
  GET_BOOKMARK_DETAIL_API: {
    ...personalOptions,
    method: "GET",
    url: ({ storyId }: StoryParams) => api`story/bookmark/${storyId}`,
    effect: "filter",
    responseData: responseDataType<Partial<BookmarkRecord>>(),
  },
  ADD_STORY_TO_BOOKMARK_API: {
    ...personalOptions,
    method: "POST",
    url: api`story/bookmark`,
    effect: "filter",
    responseData: responseDataType<BookmarkRecord>(),
  },
  DELETE_BOOKMARK_STORY_API: {
    ...personalOptions,
    method: "DELETE",
    url: ({ storyId }: StoryParams) => api`story/bookmark/${storyId}`,
    effect: "filter",
  },

  // Follows and notification topics
  UPDATE_FOLLOW_NOTIFICATION_TOPIC_API: {
    ...personalOptionsWithoutErrorCode,
    method: "POST",
    url: api`notification/follow`,
  },
  POST_FOLLOW_PODCAST_SHOW_API: { ...personalOptions, method: "POST", url: api`notification/follow`, effect: "filter" },
  GET_NOTIFICATION_AUTHOR_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`notification/authors`,
    responseData: responseDataType<FollowPage>(),
  },
  GET_NOTIFICATION_SECTIONS_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`notification/sections`,
    responseData: responseDataType<FollowPage>(),
  },
  GET_NOTIFICATION_VIDEO_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`notification/video`,
    responseData: responseDataType<FollowPage>(),
  },
  // Separate endpoint with the same URL as GET_PODCAST_SHOWS_API, so that a search in the list of shows to follow
  // doesn't filter the shows on the Podcast tab.
  GET_NOTIFICATION_PODCAST_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`podcast-show/`,
    responseData: responseDataType<FollowPage>(),
  },
  POST_PODCAST_SHOW_INVITE_API: { ...personalOptions, method: "POST", url: api`podcast-show-followed/invite` },

  // Podcasts, history and playlist. Shows and episodes are personal: they contain follows and playback positions.
  GET_PODCAST_SHOWS_API: {
    ...personalOptions,
    method: "GET",
    url: api`podcast-show/`,
    responseData: responseDataType<ListPage<PodcastShow>>(),
  },
  GET_PODCAST_SHOW_DETAIL_API: {
    ...personalOptions,
    method: "GET",
    url: ({ showId }: ShowParams) => api`podcast-show/${showId}`,
    effect: "filter",
    responseData: responseDataType<PodcastShow>(),
  },
  GET_ALL_PODCAST_EPISODES_API: {
    ...personalOptions,
    method: "GET",
    url: api`podcast-episode/`,
    responseData: responseDataType<ListPage<PodcastEpisode>>(),
  },
  GET_PODCAST_EPISODES_BY_SHOW_ID_API: {
    ...personalOptions,
    method: "GET",
    url: ({ showId }: ShowParams) => api`podcast-episode/${showId}/episodes`,
    effect: "filter",
    responseData: responseDataType<ListPage<PodcastEpisode>>(),
  },
  GET_PODCAST_RELATED_EPISODES_API: {
    ...personalOptions,
    method: "GET",
    url: ({ showId }: ShowParams) => api`podcast-episode/${showId}/episodes`,
    effect: "filter",
    responseData: responseDataType<ListPage<PodcastEpisode>>(),
  },
  GET_PODCAST_EPISODES_DETAIL_API: {
    ...personalOptions,
    method: "GET",
    url: ({ episodeId }: EpisodeParams) => api`podcast-episode/episode/${episodeId}`,
    effect: "every",
    responseData: responseDataType<PodcastEpisode>(),
  },
  UPDATE_PODCAST_HISTORY_API: {
    ...personalOptions,
    method: "POST",
    url: api`podcast-history/`,
    effect: "filter", // saving the progress of an episode must not cancel the same request for another episode
    responseData: responseDataType<HistoryEntry>(),
  },
  GET_PODCAST_HISTORY_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`podcast-history/`,
    effect: "every",
    responseData: responseDataType<ListPage<HistoryEntry>>(),
  },
  ADD_TO_PODCAST_PLAYLIST_API: {
    ...personalOptions,
    method: "POST",
    url: api`podcast-playlist/`,
    effect: "every",
    responseData: responseDataType<PlaylistEntry>(),
  },
  BULK_UPDATE_PODCAST_PLAYLIST_ORDER_API: { ...personalOptions, method: "PUT", url: api`podcast-playlist/queue` },
  UPDATE_PLAYLIST_EPISODE_STATUS_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`podcast-playlist/marker/${id}`,
    responseDataKey: "",
    effect: "every",
  },
  UPDATE_LAST_PLAYED_EPISODE_API: {
    ...personalOptions,
    method: "PUT",
    url: ({ id }: IdParams) => api`podcast-playlist/lastPlayed/${id}`,
  },
  GET_LAST_PLAYED_EPISODE_API: {
    ...PROFILE_ENVELOPE,
    method: "GET",
    url: api`podcast-playlist/last`,
    isPersonal: true,
    responseData: responseDataType<Partial<PlaylistEntry> | null>(), // null if the user has never played an episode
  },
  GET_PODCAST_PLAYLIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`podcast-playlist/`,
    effect: "every",
    responseData: responseDataType<readonly PlaylistEntry[]>(),
  },
  DELETE_EPISODE_FROM_PLAYLIST_API: {
    ...personalOptions,
    method: "DELETE",
    url: ({ id }: IdParams) => api`podcast-playlist/${id}`,
    effect: "every",
  },
  DELETE_PODCAST_PLAYLIST_API: { ...personalOptions, method: "DELETE", url: api`podcast-playlist/` },

  // User, account and device
  CREATE_AX_USER_PROFILE_API: {
    ...personalOptions,
    method: "POST",
    url: api`users/`,
    responseData: responseDataType<AxProfile>(),
  },
  GET_AX_USER_PROFILE_API: {
    ...personalOptions,
    method: "GET",
    url: api`users/`,
    responseData: responseDataType<AxProfile>(),
  },
  UPDATE_DEVICE_TOKEN_API: { ...personalOptions, method: "POST", url: api`device-token` },
  AX_LOGOUT_API: { ...optionsWithoutErrorCode, method: "DELETE", url: api`users/logout` },
  SEND_DELETE_USER_EMAIL_API: { ...optionsWithoutErrorCode, method: "POST", url: api`users/deleteEmail` },
  DELETE_AX_USER_API: { ...PROFILE_ENVELOPE, method: "DELETE", url: api`users/delete` },
  GET_VERIFY_STUDENT_IDENTIFY_ID_API: {
    ...optionsWithoutErrorCode,
    method: "GET",
    url: ({ studentId }: StudentParams) => api`users/student_id/exists/${studentId}`,
    isPersonal: true,
  },
  GET_USER_SUMMARY_API: {
    ...personalOptionsWithoutErrorCode,
    method: "GET",
    url: api`total-summary`,
    responseData: responseDataType<ReadingSummary>(),
  },
  GET_USER_SUMMARY_POLLING_API: {
    ...optionsWithoutErrorCode,
    method: "GET",
    url: api`total-summary`,
    isPersonal: true,
    responseData: responseDataType<ReadingSummary>(),
  },
  POST_REPORT_ISSUE_API: { ...personalOptionsWithoutErrorCode, method: "POST", url: api`report-issue` },
  UPLOAD_FILE_API: { ...personalOptionsWithoutErrorCode, method: "POST", url: api`upload/` },

  // Gifts, newsletters, subscriptions and shop
  POST_GENERATE_GIFT_STORY_LINK_API: { ...personalOptionsWithoutErrorCode, method: "POST", url: api`gift-stories` },
  POST_VERIFY_GIFT_STORY_LINK_API: { method: "POST", url: api`gift-stories/verify-link`, keepOnLogout: true },
  SEND_GIFT_SUBSCRIPTION_EMAIL_API: { ...personalOptionsWithoutErrorCode, method: "POST", url: api`gift-subscription` },
  POST_SUBSCRIBE_TO_NEWSLETTER_API: {
    ...personalOptionsWithoutErrorCode,
    method: "POST",
    url: api`news-letter/`,
    effect: "every",
  },
  GET_NEWSLETTER_LIST_API: {
    ...personalOptionsWithoutErrorCode,
    method: "GET",
    url: api`news-letter/`,
    responseData: responseDataType<readonly NewsletterSubscription[]>(),
  },
  POST_SAVE_CANCEL_SUBSCRIPTION_REASON_API: { method: "POST", url: api`cancelSubscription` },
  GET_USER_ADDRESSES_API: {
    ...personalOptionsWithoutErrorCode,
    method: "GET",
    url: api`address`,
    responseData: responseDataType<{ items?: readonly ShippingAddress[]; next_page?: number }>(),
  },
  ADD_ADDRESS_API: {
    ...personalOptionsWithoutErrorCode,
    method: "POST",
    url: api`address`,
    responseData: responseDataType<ShippingAddress>(),
  },
  UPDATE_ADDRESS_API: {
    ...personalOptionsWithoutErrorCode,
    method: "PUT",
    url: ({ id }: IdParams) => api`address/${id}/`,
    responseData: responseDataType<ShippingAddress>(),
  },
  DELETE_ADDRESS_API: {
    ...personalOptionsWithoutErrorCode,
    method: "DELETE",
    url: ({ id }: IdParams) => api`address/${id}/`,
  },
  GET_SHOPIFY_ORDERS_LIST_API: {
    ...personalOptions,
    method: "GET",
    url: api`shopify/orders`,
    responseData: responseDataType<readonly StoreOrder[]>(),
  },
  POST_DRAFT_ORDER_API: {
    ...PROFILE_ENVELOPE,
    method: "POST",
    url: api`shopify/orders/draft/`,
    isPersonal: true,
    responseData: responseDataType<{ draft_order?: { id?: number | string; invoice_url?: string } }>(),
  },
  GET_DRAFT_ORDER_STATUS_API: {
    ...PROFILE_ENVELOPE,
    method: "GET",
    url: ({ id }: IdParams) => api`shopify/draft_order/${id}/`,
    isPersonal: true,
    effect: "every",
    responseData: responseDataType<{ status?: string }>(),
  },
  POST_CREATE_SHOPIFY_ORDER_API: { ...PROFILE_ENVELOPE, method: "POST", url: api`shopify/orders/`, isPersonal: true },
});
