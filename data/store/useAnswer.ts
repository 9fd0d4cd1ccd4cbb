import { useEffect, useEffectEvent } from "react";

import type { EndpointKey } from "../endpoints";
import { useOnline } from "../state/useOnline";
import { useAskedHere } from "./askedHere";
import type { ApiCallOptions } from "./callOptions";
import { cancelCalls, startCall } from "./calls";
import { DASHBOARD_REDUCER } from "./dashboard";
import { isFields } from "./fields";
import { keepSame } from "./keepSame";
import type { ReducerTask } from "./mergeTask";
import { addPage, isLastPage, nextPage, renewFirstPage, type Pages } from "./pages";
import { filterPath, readSlice, type FilterValue } from "./slice";
import { getDashboard } from "./tree";
import { useFocused } from "./useFocused";
import { useQuery } from "./useQuery";
import { useRefreshing } from "./useRefreshing";

/** Where a page begins, for services that count rows and for those that count pages from 1. */
interface PageAsked {
  offset: number;
  page: number;
}

interface Asked<Key extends EndpointKey, Empty> {
  /** Which record of the key is shown; left out for all that it holds, null for none yet. */
  of?: FilterValue | null;
  /** What is shown while there is no answer, and of whatever an answer lacks. */
  empty: Empty;
  /** Builds the call. Its own `task` says how the answer lands, where that is not in place of the last one. */
  ask: (page: PageAsked) => ApiCallOptions<Key>;
  /** For lists that come in pages. */
  pages?: Pages;
  /** False for a reader of what others fetch. */
  isAsked?: boolean;
  /** Asks again, as for something new, whenever it changes: the language, say, or who is reading. */
  occasion?: unknown;
}

interface Load extends Partial<PageAsked> {
  /** The reader has pulled the list down. */
  refresh?: boolean;
}

/** Not when it was last heard of: a poll that brings nothing new must not draw the screen again. */
const shown = ["data", "loader", "initialState", "infiniteEnd", "isInfiniteEnd", "failedWith"] as const;

const replace = (occasion: unknown, pages?: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback: ({ oldData, newData }) => ({
    data: keepSame(oldData, newData),
    occasion,
    ...(pages && { infiniteEnd: isLastPage(newData, pages) }),
  }),
});

function completed<Data>(data: Data, empty: unknown): Data {
  if (!isFields(data) || !isFields(empty)) return data;
  return Object.keys(empty).every((name) => name in data) ? data : { ...empty, ...data };
}

/**
 * What a screen shows of an endpoint: asked for while it shows, and no longer wanted when it closes. Until an answer
 * arrives, and when it fails, the reader keeps what was there. When the connection is back it is asked for again.
 */
export function useAnswer<Key extends EndpointKey, Empty>(
  key: Key,
  { of, empty, ask, pages, isAsked = true, occasion }: Asked<Key, Empty>,
) {
  const isOnline = useOnline();
  const isFocused = useFocused();
  const filter = of === undefined ? undefined : (of ?? "");
  const isNamed = filter !== "";
  const isShown = isAsked && isOnline && isNamed;
  useAskedHere(key, filter, isAsked && isNamed);
  const slice = useQuery(DASHBOARD_REDUCER, {
    key,
    filter,
    requiredKey: shown,
    default: empty,
    initialLoaderState: isShown,
  });
  const answer = { ...slice, data: completed(slice.data, empty) };
  const [isRefresh, setRefreshing] = useRefreshing(answer.loader);

  const start = ({ offset = 0, page = 1 }: Load, firstPage: ReducerTask) => {
    if (!isNamed) return;
    const isFurther = pages && (offset > 0 || page > 1);
    startCall(key, { filter, task: isFurther ? addPage(pages) : firstPage, ...ask({ offset, page }) });
  };
  const load = ({ refresh = false, ...page }: Load = {}) => {
    setRefreshing(refresh);
    start(page, replace(occasion, pages));
  };
  const held = () => readSlice(getDashboard()[key], filterPath(filter));
  const loadMore = () => {
    const { data, loader, infiniteEnd, occasion: of } = held();
    if (loader || !pages) return;
    if (of !== undefined && of !== occasion) return load(); // the rows are still those of before
    const next = nextPage(data, pages, infiniteEnd);
    if (next) load(next);
  };
  const cancel = () => cancelCalls(key, filter === undefined ? undefined : [filter]);

  const loadNow = useEffectEvent(() => {
    if (pages && held().occasion === occasion) start({}, renewFirstPage(pages));
    else load();
  });
  useEffect(() => {
    if (!isShown) return;
    loadNow();
    return () => cancelCalls(key, filter === undefined ? undefined : [filter]);
  }, [key, filter, isShown, occasion]);

  // A screen that was opened above this one may have stopped the request.
  const loadIfMissing = useEffectEvent(() => {
    const { data, loader } = held();
    if (isShown && !data && !loader) load();
  });
  useEffect(() => {
    if (isFocused) loadIfMissing();
  }, [isFocused]);

  return { answer, load, loadMore, cancel, isRefresh };
}
