interface Moment {
  /** The slug last asked for, unless that came to nothing. */
  asked?: string;
  homeSlug: string;
  isFocused: boolean;
  /** Null until the first report, which counts as online. */
  isOffline?: boolean | null;
  hasRows: boolean;
}

/** What the front page does about its feed when the edition, the connection or what is in front has changed. */
export function nextFeedStep({ asked, homeSlug, isFocused, isOffline, hasRows }: Moment): "fetch" | "forget" | "keep" {
  if (isFocused) return !isOffline && asked !== homeSlug ? "fetch" : "keep";
  const isOutdated = asked !== homeSlug || (isOffline && !hasRows);
  return asked !== undefined && isOutdated ? "forget" : "keep";
}
