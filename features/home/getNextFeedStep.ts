interface FeedConditions {
  /** The slug last asked for, unless that came to nothing. */
  requestedSlug?: string;
  homeSlug: string;
  isFocused: boolean;
  isOnline: boolean;
  hasRows: boolean;
}

/** What the front page does about its feed when the edition, the connection or what is in front has changed. */
export function getNextFeedStep({
  requestedSlug,
  homeSlug,
  isFocused,
  isOnline,
  hasRows,
}: FeedConditions): "fetch" | "forget" | "keep" {
  if (isFocused) return isOnline && requestedSlug !== homeSlug ? "fetch" : "keep";
  const isOutdated = requestedSlug !== homeSlug || (!isOnline && !hasRows);
  return requestedSlug !== undefined && isOutdated ? "forget" : "keep";
}
