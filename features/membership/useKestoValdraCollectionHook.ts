import { VALDRA_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { readSlice } from "../../data/store/slice";
import { useAnswer } from "../../data/store/useAnswer";
import { getCoverImageUrl } from "../../data/utilities/images";
import { getCollectionList, getStoriesByCollection, getStoryItems } from "../../data/utilities/stories";

const KEY = "GET_KESTO_VALDRA_COLLECTION_API";
const none: Partial<CmsCollection> = {};

const askFor = (slug: string | null) => ({
  of: slug,
  empty: none,
  ask: () => ({ request: { params: { slug: slug ?? "" } } }),
});

/** The first collection within each collection, down to the last. One that leads back to itself ends there. */
function lastWithin(collections: unknown) {
  const passed = new Set<string>();
  const next = (slug: string) => {
    const collection = (readSlice({ data: collections }, [slug]).data ?? none) as Partial<CmsCollection>;
    return getCollectionList(collection)[0]?.slug;
  };
  for (let slug = next(VALDRA_COLLECTION_NAME); slug && !passed.has(slug); slug = next(slug)) passed.add(slug);
  passed.delete(VALDRA_COLLECTION_NAME);
  return [...passed].at(-1) ?? null;
}

/** What the editors say of the programme, and the stories that readers have paid for. */
export function useKestoValdraCollectionHook() {
  const held = useQuery(DASHBOARD_REDUCER, { key: KEY, requiredKey: ["data"] });
  const main = useAnswer(KEY, askFor(VALDRA_COLLECTION_NAME));
  const within = useAnswer(KEY, askFor(lastWithin(held.data)));
  const mainCollection = main.answer.data;

  return {
    mainCollection,
    mainCollectionLoader: main.answer.loader,
    subCollectionLoader: within.answer.loader,
    collectionInfo: {
      title: mainCollection.name ?? "",
      coverImageUrl: getCoverImageUrl(mainCollection as CmsCollection),
      ...mainCollection,
      summary: mainCollection.summary ?? "",
    },
    headerStory: getStoryItems(mainCollection)[0] ?? null,
    footerStories: getStoriesByCollection(within.answer.data),
  };
}
