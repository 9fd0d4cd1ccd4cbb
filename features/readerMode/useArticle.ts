import { useEffect, useEffectEvent, useRef, useState } from "react";

import { thirdPartyClient } from "../../data/http/apiClient";
import { cleanHtml } from "./cleanHtml";
import type { TagConfig } from "./sanitizeHtml";

export interface ArticleOptions {
  /** Fetched, unless its markup is given; and what its links are relative to. */
  url?: string | null;
  html?: string;
  /** Nothing is read until one of these three changes. */
  lazy?: boolean;
  config?: TagConfig;
  /** Markup for when there is no article. */
  errorPage: string;
  onError?: (failure: unknown) => void;
}

/** Other addresses lead to what lies on the phone. */
const isHttpUrl = (url: string) => /^https?:\/\/./i.test(url);

async function fetchArticle({ url, html, config }: ArticleOptions, signal: AbortSignal) {
  if (!url || !isHttpUrl(url)) throw new Error("Invalid or no source url provided");
  const page = html || (await thirdPartyClient.get<string>(url, { signal, responseType: "text" })).data;
  const article = await cleanHtml(page, url, config);
  if (!article?.content) throw new Error("There is no article");
  return article.content;
}

/** The markup of a page's article; empty until there is one, or an error page in its place. */
export function useArticle(options: ArticleOptions) {
  const { url, html, lazy = false } = options;
  const [cleanHtmlSource, setCleanHtmlSource] = useState("");
  const shouldSkip = useRef(lazy);

  const parse = useEffectEvent(async (signal: AbortSignal) => {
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
    if (!shouldSkip.current) void parse(abortController.signal);
    shouldSkip.current = false;
    return () => abortController.abort();
  }, [url, html, lazy]);

  return cleanHtmlSource;
}
