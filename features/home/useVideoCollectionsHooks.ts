// For callers outside the app: no screen uses it. The app's videos stand in its stories and on its front page.

import { HINDI_VIDEO_COLLECTION_NAME, VIDEO_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection, HomeBulkResults } from "../../data/records/collection";
import { getIn } from "../../data/store/fields";
import { useAnswer } from "../../data/store/useAnswer";
import { useTranslation } from "../../i18n/useTranslation";
import { videoResults } from "./videoResults";

const nothing: HomeBulkResults = { results: {} };
const noPage: Partial<CmsCollection> = {};

/** The video page of the chosen edition. */
export function useVideoCollectionsHooks({ type }: { type?: "list" } = {}) {
  const { language } = useTranslation();
  const homeSlug = language === "hi" ? HINDI_VIDEO_COLLECTION_NAME : VIDEO_COLLECTION_NAME;
  const { answer, load, isRefresh } = useAnswer("BULK_REQUEST_VIDEO_MOBILE_API", {
    of: homeSlug,
    empty: nothing,
    isAsked: type === "list",
    ask: () => ({
      request: { query: { slug: homeSlug } },
      task: {
        name: "Callback-Handler",
        callback: ({ newData }) => ({
          data: { results: videoResults(homeSlug, getIn(newData, ["collection"]) as CmsCollection | undefined) },
        }),
      },
    }),
  });
  const { [homeSlug]: videoCollection = noPage, ...childCollections } = answer.data.results;
  return { videoCollection, childCollections, homeSlug, getVideoCollections: load, loader: answer.loader, isRefresh };
}
