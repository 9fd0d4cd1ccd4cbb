// For callers outside the app: no screen uses it. The app has `useGlobalStoryGoogleSearchHook`.

import { useState } from "react";

import { SITE_SEARCH_ENGINE_ID, SITE_SEARCH_HINDI_ENGINE_ID, SITE_SEARCH_KEY } from "../../data/config/settings";
import { useAnswer } from "../../data/store/useAnswer";
import { useTranslation } from "../../i18n/useTranslation";

interface SearchAsked {
  search: string;
  sortBy?: string;
}

const noPages: { items?: readonly object[] } = {};

/** Finds pages of the outlet's site through a search engine. */
export function useStoriesByGoogleSearch() {
  const { language } = useTranslation();
  const [{ search, sortBy }, getStoriesBySearch] = useState<SearchAsked>({ search: "" });
  const cx = language === "hi" ? SITE_SEARCH_HINDI_ENGINE_ID : SITE_SEARCH_ENGINE_ID;
  const { answer, loadMore, isRefresh } = useAnswer("GET_STORIES_BY_GOOGLE_SEARCH_API", {
    of: search ? `${search} by ${sortBy} in ${cx}` : null,
    empty: noPages,
    pages: { size: 5, id: "cacheId" },
    ask: ({ offset }) => ({
      request: { query: { cx, key: SITE_SEARCH_KEY, start: offset, sort: sortBy, q: search } },
    }),
  });
  return { searchResult: answer, getStoriesBySearch, loadMore, isRefresh };
}
