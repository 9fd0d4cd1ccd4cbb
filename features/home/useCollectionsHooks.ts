import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";

import type { CmsCollection } from "../../data/records/collection";
import { useOnline } from "../../data/state/useOnline";
import { ON_UNMOUNT, useDashboardHoc, useQuery, useRefreshing } from "../../data/store";
import { useAskedHere } from "../../data/store/askedHere";
import { lookUp } from "../../data/utilities/lookUp";
import { useTranslation } from "../../i18n/useTranslation";
import { hasRows, homeSlugOf, isEarlyFeedHere, requestFeed, takeEarlyFeed } from "./feed";
import { nextFeedStep } from "./nextFeedStep";

interface FeedUser {
  /** The front page itself is of type "list": it keeps the feed up to date. */
  type?: "list";
}

interface FeedRequest {
  slug: string;
  /** The reader asked for it. */
  refresh?: boolean;
}

const nothing: Partial<CmsCollection> = {};

/** The front page of the chosen edition. */
export function useCollectionsHooks({ type }: FeedUser = {}) {
  const { actions, reducerName, reducerConstants } = useDashboardHoc();
  const { language } = useTranslation();
  const isFocused = useIsFocused();
  const isOnline = useOnline();
  const homeSlug = homeSlugOf(language);
  const collectionList = useQuery(reducerName, {
    key: "BULK_REQUEST_HOME_MOBILE_API",
    requiredKey: ["data", "lastUpdated", "loader"],
    initialLoaderState: true,
  });
  useAskedHere("BULK_REQUEST_HOME_MOBILE_API", undefined, type === "list");
  const isRedirect = useQuery(reducerName, { query: ".isRedirect", default: false });

  const asked = useRef<string>(undefined);
  /** The edition whose request has ended, well or not. */
  const [settled, setSettled] = useState(() => (isEarlyFeedHere(homeSlug) ? homeSlug : undefined));
  const [isRefresh, setIsPulled] = useRefreshing(collectionList.loader);

  const settle = (slug: string) => {
    if (!hasRows(slug)) asked.current = undefined; // the next focus or connection tries again
    setSettled(slug);
  };

  const getBulkMobileApiRequest = ({ slug, refresh = false }: FeedRequest) => {
    asked.current = slug;
    setIsPulled(refresh);
    requestFeed(slug, () => settle(slug));
  };

  const takeNextStep = useEffectEvent(() => {
    const step = nextFeedStep({ asked: asked.current, homeSlug, isFocused, isOnline, hasRows: hasRows(homeSlug) });
    if (step === "fetch") {
      asked.current = homeSlug;
      if (!takeEarlyFeed(homeSlug, () => settle(homeSlug))) getBulkMobileApiRequest({ slug: homeSlug });
    } else if (step === "forget") {
      asked.current = undefined;
      actions.BULK_REQUEST_HOME_MOBILE_API_CANCEL(ON_UNMOUNT);
    }
  });

  useEffect(() => {
    if (type === "list") takeNextStep();
  }, [type, homeSlug, isFocused, isOnline]);

  useEffect(() => {
    if (type === "list") return () => actions.BULK_REQUEST_HOME_MOBILE_API_CANCEL(ON_UNMOUNT);
  }, [type, actions]);

  const results = collectionList.data?.results ?? {};
  const childCollections = Object.fromEntries(Object.entries(results).filter(([slug]) => slug !== homeSlug));

  return {
    homeCollection: lookUp(results, homeSlug) ?? nothing,
    childCollections,
    homeSlug,
    getCollections: getBulkMobileApiRequest,
    loader: collectionList.loader || isRedirect || settled !== homeSlug,
    isRefresh,
    isFocused,
    collectionList,
    BULK_REQUEST_HOME_API: reducerConstants.BULK_REQUEST_HOME_MOBILE_API,
    reducerName,
  };
}
