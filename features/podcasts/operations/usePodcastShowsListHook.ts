import type { ListPage, PodcastShow } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useLanguageAndLogin } from "./useLanguageAndLogin";

const emptyPage: ListPage<PodcastShow> = { items: [] };

interface PodcastShowsOptions {
  /** "list" fetches the data when the component mounts. */
  type?: "list";
}

/** Returns the podcast shows in the user's language. */
export function usePodcastShowsListHook({ type }: PodcastShowsOptions = {}) {
  const { lang, isAXLoggedIn } = useLanguageAndLogin();
  const { result, refetch, isRefresh } = useEndpoint("GET_PODCAST_SHOWS_API", {
    defaultData: emptyPage,
    isEnabled: type === "list",
    refetchKey: `${lang} ${isAXLoggedIn}`,
    refreshesWhenStale: true,
    buildCall: ({ page }) => ({ request: { query: { page, items: 30, lang } } }),
  });
  return { showsList: result, getShowList: refetch, isRefresh };
}
