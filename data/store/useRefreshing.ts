import { useState } from "react";

/**
 * State of the pull-to-refresh spinner. Before each request, pass the setter whether the user has pulled. The spinner
 * ends with `loader`, so that a cancelled request doesn't leave it on.
 */
export function useRefreshing(loader: boolean) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  return [isRefreshing && loader, setIsRefreshing] as const;
}
