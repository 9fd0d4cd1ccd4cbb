import type { PodcastEpisode, ListPage } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

interface EpisodesOfShowOptions {
  showId?: string | null;
}

const emptyPage: ListPage<PodcastEpisode> = { items: [] };
const pagination = { size: 5 };

function useEpisodesOfShow(
  key: "GET_PODCAST_EPISODES_BY_SHOW_ID_API" | "GET_PODCAST_RELATED_EPISODES_API",
  showId: string | null = null,
) {
  const { isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, loadMore, isRefresh } = useEndpoint(key, {
    id: showId,
    defaultData: emptyPage,
    pagination,
    refetchKey: isAXLoggedIn,
    buildCall: ({ page }) => ({
      request: { params: { showId: showId ?? "" }, query: { page, items: pagination.size } },
    }),
  });
  return { episodesList: result, getEpisodesByShows: refetch, loadMore, isRefresh };
}

/** Fetches a show's episodes, page by page. */
export const usePodcastEpisodesByShowIdHook = ({ showId }: EpisodesOfShowOptions = {}) =>
  useEpisodesOfShow("GET_PODCAST_EPISODES_BY_SHOW_ID_API", showId);

/**
 * Fetches a show's episodes for the episode screen, which can open on top of the show screen. When a screen closes,
 * requests to its endpoint are cancelled. So each of these two screens has its own endpoint.
 */
export const usePodcastRelatedEpisodesHook = ({ showId }: EpisodesOfShowOptions = {}) =>
  useEpisodesOfShow("GET_PODCAST_RELATED_EPISODES_API", showId);
