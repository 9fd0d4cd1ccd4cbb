import { useCollectionPages, type CollectionAsked } from "./useCollectionPages";

/** The stories of a second collection, shown under the first. */
export function useCollectionListHooks(asked: CollectionAsked = {}) {
  const { answer, load, loadMore, isRefresh } = useCollectionPages({
    ...asked,
    key: "GET_COLLECTION_LIST_API",
    limit: 20,
  });
  return { collectionList: answer, getCollectionList: load, loadMore, isRefresh };
}
