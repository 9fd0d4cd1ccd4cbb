import { useEffect, useEffectEvent, useRef, useState } from "react";

import { outsideClient } from "../../data/http/apiClient";
import { cleanHtml } from "./cleanHtml";
import type { TagConfig } from "./wellFormed";

export interface ArticleAsked {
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
const isWebAddress = (url: string) => /^https?:\/\/./i.test(url);

async function read({ url, html, config }: ArticleAsked, signal: AbortSignal) {
  if (!url || !isWebAddress(url)) throw new Error("Invalid or no source url provided");
  const page = html || (await outsideClient.get<string>(url, { signal, responseType: "text" })).data;
  const article = await cleanHtml(page, url, config);
  if (!article?.content) throw new Error("There is no article");
  return article.content;
}

/** The markup of a page's article; empty until there is one, or an error page in its place. */
export function useArticle(asked: ArticleAsked) {
  const { url, html, lazy = false } = asked;
  const [cleanHtmlSource, setCleanHtmlSource] = useState("");
  const isWaiting = useRef(lazy);

  const parse = useEffectEvent(async (signal: AbortSignal) => {
    try {
      const article = await read(asked, signal);
      if (!signal.aborted) setCleanHtmlSource(article);
    } catch (failure) {
      if (signal.aborted) return;
      setCleanHtmlSource(asked.errorPage);
      asked.onError?.(failure);
    }
  });
  useEffect(() => {
    const line = new AbortController();
    if (!isWaiting.current) void parse(line.signal);
    isWaiting.current = false;
    return () => line.abort();
  }, [url, html, lazy]);

  return cleanHtmlSource;
}
