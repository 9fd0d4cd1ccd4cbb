import { HINDI_HOME_COLLECTION_NAME, HOME_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { store, type EndpointSlice } from "../../data/store";
import { actions } from "../../data/store/actions";
import { getIn } from "../../data/store/plainObject";
import { lookUp } from "../../data/utilities/lookUp";
import { toHomeCollectionsBySlug } from "./toHomeCollectionsBySlug";

/** Returns the slug of the collection that lists the rows of the home screen. Each language has its own collection. */
export const getHomeSlug = (language: string) =>
  language === "hi" ? HINDI_HOME_COLLECTION_NAME : HOME_COLLECTION_NAME;

export const getFeedSlice = () =>
  (store.getState().Dashboard.BULK_REQUEST_HOME_MOBILE_API ?? {}) as EndpointSlice<HomeBulkResults>;

/** Returns true if the store has at least one row of the home screen for the language that `homeSlug` belongs to. */
export const hasFeedRows = (homeSlug: string) =>
  Boolean(lookUp(getFeedSlice().data?.results ?? {}, homeSlug)?.items?.length);

/**
 * Fetches the rows of the home screen. Calls `onRequestEnd` after a success or failure, but not after a cancellation. If
 * `isQuiet` is true, no loader appears, and the current stories stay until the new ones have loaded.
 */
export function fetchFeed(homeSlug: string, onRequestEnd?: () => void, isQuiet = false) {
  actions.BULK_REQUEST_HOME_MOBILE_API_CALL({
    dontUpdateReducerOnCall: isQuiet,
    request: { query: { slug: homeSlug } },
    callback: {
      successCallback({ data, status }) {
        const home = getIn(data.data, ["collection"]) as CmsCollection | undefined;
        const collectionsBySlug = status === 200 ? toHomeCollectionsBySlug(homeSlug, home) : {};
        if (isQuiet && !collectionsBySlug[homeSlug]?.items?.length) return { task: {} };
        return { task: { response: { data: { results: collectionsBySlug } } } };
      },
      finalCallback: onRequestEnd,
    },
  });
}

interface FeedPrefetch {
  homeSlug: string;
  /** Tells the home screen that the request has ended. Set if the home screen mounts before that. */
  notifyHomeScreen?: () => void;
}

/** The feed request that was sent during the splash screen. Undefined after the first call of `takePrefetchedFeed`. */
let prefetchRequest: FeedPrefetch | undefined;

export function prefetchFeed(homeSlug: string, onRequestEnd: () => void) {
  const newPrefetch: FeedPrefetch = { homeSlug };
  prefetchRequest = newPrefetch;
  fetchFeed(homeSlug, () => {
    newPrefetch.notifyHomeScreen?.();
    onRequestEnd();
  });
}

export const isPrefetchedFeedReady = (homeSlug: string) =>
  prefetchRequest?.homeSlug === homeSlug && !getFeedSlice().loader && hasFeedRows(homeSlug);

/**
 * Returns true if the home screen can use the prefetched feed, and calls `onRequestEnd` when that request has ended.
 * Returns false if the home screen has to send its own request: if no feed was prefetched for this language, if the
 * prefetch has already failed, or if this function was called before.
 */
export function takePrefetchedFeed(homeSlug: string, onRequestEnd: () => void) {
  const currentPrefetch = prefetchRequest;
  prefetchRequest = undefined;
  if (currentPrefetch?.homeSlug !== homeSlug) return false;
  if (getFeedSlice().loader) currentPrefetch.notifyHomeScreen = onRequestEnd;
  else if (hasFeedRows(homeSlug)) onRequestEnd();
  else return false;
  return true;
}
