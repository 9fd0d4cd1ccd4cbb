import type { PodcastEpisode, ListPage } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

const emptyPage: ListPage<PodcastEpisode> = { items: [] };

/** Returns the latest podcast episodes in the user's language. With `type` "list", fetches them on mount. */
export function useAllPodcastEpisodesHooks({ type }: { type?: string } = {}) {
  const { lang, isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, isRefresh } = useEndpoint("GET_ALL_PODCAST_EPISODES_API", {
    defaultData: emptyPage,
    isEnabled: type === "list",
    refetchKey: `${lang} ${isAXLoggedIn}`,
    buildCall: ({ page }) => ({ request: { query: { page, items: 15, lang } } }),
  });
  return { allEpisodes: result, getLatestEpiosode: refetch, isRefresh };
}
