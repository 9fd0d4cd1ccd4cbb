import type { PodcastShow } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { withPendingFollowChange } from "./followOrUnfollowShow";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

const emptyShow: Partial<PodcastShow> = {};

interface PodcastShowOptions {
  /** "detail" fetches the data when the component mounts. */
  type?: "detail";
  showId?: string | null;
}

export function usePodcastShowDetailHook({ type, showId }: PodcastShowOptions = {}) {
  const { isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, isRefresh } = useEndpoint("GET_PODCAST_SHOW_DETAIL_API", {
    id: showId ?? null,
    defaultData: emptyShow,
    isEnabled: type === "detail",
    refetchKey: isAXLoggedIn,
    buildCall: () => ({
      request: { params: { showId: showId ?? "" } },
      task: {
        name: "Callback-Handler",
        callback: ({ newData }) => ({ data: newData && withPendingFollowChange(newData as PodcastShow) }),
      },
    }),
  });
  return { showDetail: result, getShowDetail: refetch, isRefresh };
}
