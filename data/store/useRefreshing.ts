import { useState } from "react";

/**
 * Whether the reader's pull to refresh is still under way, and how to note what a new call was started for. It ends
 * with the loader, so that a call which never comes back to its caller leaves no spinner turning.
 */
export function useRefreshing(loader: boolean) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  return [isRefreshing && loader, setIsRefreshing] as const;
}
