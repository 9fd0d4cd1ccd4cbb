interface Moment {
  /** The slug last asked for, unless that came to nothing. */
  asked?: string;
  homeSlug: string;
  isFocused: boolean;
  isOnline: boolean;
  hasRows: boolean;
}

/** What the front page does about its feed when the edition, the connection or what is in front has changed. */
export function nextFeedStep({ asked, homeSlug, isFocused, isOnline, hasRows }: Moment): "fetch" | "forget" | "keep" {
  if (isFocused) return isOnline && asked !== homeSlug ? "fetch" : "keep";
  const isOutdated = asked !== homeSlug || (!isOnline && !hasRows);
  return asked !== undefined && isOutdated ? "forget" : "keep";
}
