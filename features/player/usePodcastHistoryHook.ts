import type { HistoryEntry, ListPage } from "../../data/records/podcast";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useEndpoint } from "../../data/store/useEndpoint";
import { sendProgress } from "./progress";

const emptyPage: ListPage<HistoryEntry> = { items: [] };

/** Returns the played episodes, the last played first. With `type` "list", fetches them on mount. */
export function usePodcastHistoryHook({ type }: { type?: string } = {}) {
  const { isSignedIn } = useUserStatus();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_PODCAST_HISTORY_LIST_API", {
    defaultData: emptyPage,
    isEnabled: type === "list" && isSignedIn,
    refetchKey: profile.id,
    pagination: { size: 5, idField: "episode_id" },
    buildCall: ({ page }) => ({ request: { query: { page, items: 5 } } }),
  });
  return {
    historyList: result,
    getPodcastHistory: refetch,
    loadMore,
    isRefresh,
    onUpdatePlaytime: ({ payload }: { payload: Parameters<typeof sendProgress>[0] }) => void sendProgress(payload),
  };
}
