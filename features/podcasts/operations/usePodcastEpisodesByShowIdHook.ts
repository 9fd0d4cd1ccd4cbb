import type { PodcastEpisode, PodcastPage } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useCatalogueUser } from "./useCatalogueUser";

interface ShowEpisodesOptions {
  showId?: string | null;
}

const emptyPage: PodcastPage<PodcastEpisode> = { items: [] };
const pagination = { size: 5 };

function useEpisodes(
  key: "GET_PODCAST_EPISODES_BY_SHOW_ID_API" | "GET_PODCAST_RELATED_EPISODES_API",
  showId: string | null = null,
) {
  const { isAXLoggedIn } = useCatalogueUser();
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

/** The episodes of one show, page by page. */
export const usePodcastEpisodesByShowIdHook = ({ showId }: ShowEpisodesOptions = {}) =>
  useEpisodes("GET_PODCAST_EPISODES_BY_SHOW_ID_API", showId);

/** The same for the page of an episode, which closes without stopping the show's own. */
export const usePodcastRelatedEpisodesHook = ({ showId }: ShowEpisodesOptions = {}) =>
  useEpisodes("GET_PODCAST_RELATED_EPISODES_API", showId);
