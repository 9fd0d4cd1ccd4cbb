import type { PodcastEpisode, ListPage } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

const emptyPage: ListPage<PodcastEpisode> = { items: [] };

interface AllEpisodesOptions {
  /** "list" fetches the data when the component mounts. */
  type?: "list";
}

/** Hook that returns the latest episodes of all podcasts in the user's language. */
export function useAllPodcastEpisodesHooks({ type }: AllEpisodesOptions = {}) {
  const { lang, isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, isRefresh } = useEndpoint("GET_ALL_PODCAST_EPISODES_API", {
    defaultData: emptyPage,
    isEnabled: type === "list",
    refetchKey: `${lang} ${isAXLoggedIn}`,
    refreshesWhenStale: true,
    buildCall: ({ page }) => ({ request: { query: { page, items: 15, lang } } }),
  });
  return { allEpisodes: result, getLatestEpiosode: refetch, isRefresh };
}
