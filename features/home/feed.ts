import { HINDI_HOME_COLLECTION_NAME, HOME_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { store, type EndpointSlice } from "../../data/store";
import { actions } from "../../data/store/actions";
import { getIn } from "../../data/store/fields";
import { lookUp } from "../../data/utilities/lookUp";
import { homeResults } from "./homeResults";

export const homeSlugOf = (language: string) => (language === "hi" ? HINDI_HOME_COLLECTION_NAME : HOME_COLLECTION_NAME);

export const heldFeed = () =>
  (store.getState().Dashboard.BULK_REQUEST_HOME_MOBILE_API ?? {}) as EndpointSlice<HomeBulkResults>;

/** Whether the store holds a front page under the slug that has something on it. */
export const hasRows = (slug: string) => Boolean(lookUp(heldFeed().data?.results ?? {}, slug)?.items?.length);

/** Asks for a whole front page. `onEnd` is told of every end but that of a stopped request. */
export function requestFeed(slug: string, onEnd: () => void) {
  actions.BULK_REQUEST_HOME_MOBILE_API_CALL({
    request: { query: { slug } },
    callback: {
      successCallback({ data, status }) {
        const home = getIn(data.data, ["collection"]) as CmsCollection | undefined;
        return { task: { response: { data: { results: status === 200 ? homeResults(slug, home) : {} } } } };
      },
      finalCallback: onEnd,
    },
  });
}

/** What was asked for before the front page was there to ask. */
let early: { slug: string; onEnd?: () => void } | undefined;

export function requestEarlyFeed(slug: string, onArrival: () => void) {
  const asked: typeof early = { slug };
  early = asked;
  requestFeed(slug, () => {
    asked.onEnd?.();
    onArrival();
  });
}

export const isEarlyFeedHere = (slug: string) => early?.slug === slug && !heldFeed().loader && hasRows(slug);

/** Serves one fetch, the first; false when that one has to make a request of its own. */
export function takeEarlyFeed(slug: string, onEnd: () => void) {
  const taken = early;
  early = undefined;
  if (taken?.slug !== slug) return false;
  if (heldFeed().loader) taken.onEnd = onEnd;
  else if (hasRows(slug)) onEnd();
  else return false;
  return true;
}
