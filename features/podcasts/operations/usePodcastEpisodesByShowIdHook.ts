import type { PodcastEpisode, PodcastPage } from "../../../data/records/podcast";
import { useAnswer } from "../../../data/store/useAnswer";
import { useCatalogueReader } from "./useCatalogueReader";

interface OfShow {
  showId?: string | null;
}

const none: PodcastPage<PodcastEpisode> = { items: [] };
const pages = { size: 5 };

function useEpisodes(
  key: "GET_PODCAST_EPISODES_BY_SHOW_ID_API" | "GET_PODCAST_RELATED_EPISODES_API",
  showId: string | null = null,
) {
  const { isAXLoggedIn } = useCatalogueReader();
  const { answer, load, loadMore, isRefresh } = useAnswer(key, {
    of: showId,
    empty: none,
    pages,
    occasion: isAXLoggedIn,
    ask: ({ page }) => ({ request: { params: { showId: showId ?? "" }, query: { page, items: pages.size } } }),
  });
  return { episodesList: answer, getEpisodesByShows: load, loadMore, isRefresh };
}

/** The episodes of one show, page by page. */
export const usePodcastEpisodesByShowIdHook = ({ showId }: OfShow = {}) =>
  useEpisodes("GET_PODCAST_EPISODES_BY_SHOW_ID_API", showId);

/** The same for the page of an episode, which closes without stopping the show's own. */
export const usePodcastRelatedEpisodesHook = ({ showId }: OfShow = {}) =>
  useEpisodes("GET_PODCAST_RELATED_EPISODES_API", showId);
