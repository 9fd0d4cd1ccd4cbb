import type { PodcastPage, PodcastShow } from "../../../data/records/podcast";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { useCatalogueUser } from "./useCatalogueUser";

const emptyPage: PodcastPage<PodcastShow> = { items: [] };

/** The shows of the reader's edition. With `type` "list" it asks for them by itself. */
export function usePodcastShowsListHook({ type }: { type?: string } = {}) {
  const { lang, isAXLoggedIn } = useCatalogueUser();
  const { result, refetch, isRefresh } = useEndpoint("GET_PODCAST_SHOWS_API", {
    defaultData: emptyPage,
    isEnabled: type === "list",
    refetchKey: `${lang} ${isAXLoggedIn}`,
    buildCall: ({ page }) => ({ request: { query: { page, items: 30, lang } } }),
  });
  return { showsList: result, getShowList: refetch, isRefresh };
}
