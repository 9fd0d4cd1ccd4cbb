import { useCollectionPages, type CollectionOptions } from "./useCollectionPages";

/** The stories of a second collection, shown under the first. */
export function useCollectionListHooks(options: CollectionOptions = {}) {
  const { result, refetch, loadMore, isRefresh } = useCollectionPages({
    ...options,
    key: "GET_COLLECTION_LIST_API",
    limit: 20,
  });
  return { collectionList: result, getCollectionList: refetch, loadMore, isRefresh };
}
