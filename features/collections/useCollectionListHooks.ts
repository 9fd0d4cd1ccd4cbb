import { useCollectionPages, type CollectionOptions } from "./useCollectionPages";

/** Fetches a collection that contains other collections. `CollectionDetail` lists these below its stories. */
export function useCollectionListHooks(options: CollectionOptions = {}) {
  const { result, refetch, loadMore, isRefresh } = useCollectionPages({
    ...options,
    key: "GET_COLLECTION_LIST_API",
    limit: 20,
  });
  return { collectionList: result, getCollectionList: refetch, loadMore, isRefresh };
}
