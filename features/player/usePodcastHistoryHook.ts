import type { HistoryEntry, PodcastPage } from "../../data/records/podcast";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useAnswer } from "../../data/store/useAnswer";
import { reportProgress } from "./progress";

const none: PodcastPage<HistoryEntry> = { items: [] };

/** What the reader has heard, the latest first. With the type "list" it is asked for. */
export function usePodcastHistoryHook({ type }: { type?: string } = {}) {
  const { isSignedIn } = useReader();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_PODCAST_HISTORY_LIST_API", {
    empty: none,
    isAsked: type === "list" && isSignedIn,
    occasion: profile.id,
    pages: { size: 5, id: "episode_id" },
    ask: ({ page }) => ({ request: { query: { page, items: 5 } } }),
  });
  return {
    historyList: answer,
    getPodcastHistory: load,
    loadMore,
    isRefresh,
    onUpdatePlaytime: ({ payload }: { payload: Parameters<typeof reportProgress>[0] }) => void reportProgress(payload),
  };
}
