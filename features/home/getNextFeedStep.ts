interface FeedConditions {
  /** The slug of the last request, unless it failed. */
  requestedSlug?: string;
  homeSlug: string;
  isFocused: boolean;
  isOnline: boolean;
  /** True if the store has rows of the home screen. */
  hasFeedRows: boolean;
}

/**
 * Returns the next step after the language, the connection or the focus has changed: "fetch" the feed, "cancel" its
 * pending request, or "keep" everything as it is. After "cancel", the caller clears `requestedSlug`, so that the feed
 * is fetched when Home gets focus again.
 */
export function getNextFeedStep({
  requestedSlug,
  homeSlug,
  isFocused,
  isOnline,
  hasFeedRows,
}: FeedConditions): "fetch" | "cancel" | "keep" {
  if (isFocused) return isOnline && requestedSlug !== homeSlug ? "fetch" : "keep";
  const isRequestOutdated = requestedSlug !== homeSlug || (!isOnline && !hasFeedRows);
  return requestedSlug !== undefined && isRequestOutdated ? "cancel" : "keep";
}
