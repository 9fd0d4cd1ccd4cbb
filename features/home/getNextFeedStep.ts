interface FeedConditions {
  /** The slug of the last request, unless it failed. */
  requestedSlug?: string;
  homeSlug: string;
  isFocused: boolean;
  isOnline: boolean;
  hasRows: boolean;
}

/**
 * Decides what to do with the feed after the edition, the connection or the focus has changed. "cancel" also clears the
 * requested slug, so that the next focus fetches the feed again.
 */
export function getNextFeedStep({
  requestedSlug,
  homeSlug,
  isFocused,
  isOnline,
  hasRows,
}: FeedConditions): "fetch" | "cancel" | "keep" {
  if (isFocused) return isOnline && requestedSlug !== homeSlug ? "fetch" : "keep";
  const isOutdated = requestedSlug !== homeSlug || (!isOnline && !hasRows);
  return requestedSlug !== undefined && isOutdated ? "cancel" : "keep";
}
