import { useEffect, useEffectEvent, useRef, useState } from "react";

import { thirdPartyClient } from "../../data/http/apiClient";
import { cleanHtml } from "./cleanHtml";
import type { TagConfig } from "./sanitizeHtml";

export interface ArticleOptions {
  /** The page to fetch, unless `html` is given. Also the base URL of relative links. */
  url?: string | null;
  html?: string;
  /** Doesn't fetch on mount, but only when `url`, `html` or this prop changes. */
  lazy?: boolean;
  /** HTML tags to keep or remove, in addition to the default ones. */
  config?: TagConfig;
  /** Markup to return if no article is found. */
  errorPage: string;
  onError?: (failure: unknown) => void;
}

/** Only allows web pages. Other URLs, such as `file:`, could read files on the device. */
const isHttpUrl = (url: string) => /^https?:\/\/./i.test(url);

async function fetchArticle({ url, html, config }: ArticleOptions, signal: AbortSignal) {
  if (!url || !isHttpUrl(url)) throw new Error("Invalid or no source url provided");
  const page = html || (await thirdPartyClient.get<string>(url, { signal, responseType: "text" })).data;
  const article = await cleanHtml(page, url, config);
  if (!article?.content) throw new Error("There is no article");
  return article.content;
}

/** Returns the article's markup, an empty string while it loads, or the error page. */
export function useArticle(options: ArticleOptions) {
  const { url, html, lazy = false } = options;
  const [cleanHtmlSource, setCleanHtmlSource] = useState("");
  const shouldSkipFetch = useRef(lazy);

  const updateArticle = useEffectEvent(async (signal: AbortSignal) => {
    try {
      const article = await fetchArticle(options, signal);
      if (!signal.aborted) setCleanHtmlSource(article);
    } catch (failure) {
      if (signal.aborted) return;
      setCleanHtmlSource(options.errorPage);
      options.onError?.(failure);
    }
  });
  useEffect(() => {
    const abortController = new AbortController();
    if (!shouldSkipFetch.current) void updateArticle(abortController.signal);
    shouldSkipFetch.current = false;
    return () => abortController.abort();
  }, [url, html, lazy]);

  return cleanHtmlSource;
}
