import { useState } from "react";

/**
 * State of the pull-to-refresh spinner. Call the setter before each request, with true if the user has pulled to
 * refresh. The spinner disappears when `isLoading` becomes false, even if the request was cancelled.
 */
export function useRefreshing(isLoading: boolean) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  return [isRefreshing && isLoading, setIsRefreshing] as const;
}
