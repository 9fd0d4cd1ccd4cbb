import type { PodcastEpisode } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

const emptyEpisode: Partial<PodcastEpisode> = {};

interface EpisodeDetailOptions {
  /** "detail" fetches the data when the component mounts. */
  type?: "detail";
  episodeId?: string | null;
}

export function usePodcastEpisodeDetailHook({ type, episodeId }: EpisodeDetailOptions = {}) {
  const { isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, cancel, isRefresh } = useEndpoint("GET_PODCAST_EPISODES_DETAIL_API", {
    id: episodeId ?? null,
    defaultData: emptyEpisode,
    isEnabled: type === "detail",
    refetchKey: isAXLoggedIn,
    buildCall: () => ({ request: { params: { episodeId: episodeId ?? "" } } }),
  });
  return { episodeDetail: result, getEpisodeDetail: refetch, onCancelData: cancel, isRefresh };
}
