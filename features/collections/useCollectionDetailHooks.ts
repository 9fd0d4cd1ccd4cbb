import { useCollectionPages, type CollectionOptions } from "./useCollectionPages";

/** Fetches the stories of a collection. */
export function useCollectionDetailHooks({
  onCollectionDetailError,
  ...options
}: CollectionOptions & { onCollectionDetailError?(): void } = {}) {
  const { result, refetch, loadMore, cancel, isRefresh } = useCollectionPages({
    ...options,
    key: "GET_COLLECTION_DETAIL_API",
    limit: 10,
    onNotFound: onCollectionDetailError,
  });
  return { collectionDetail: result, getCollectionDetail: refetch, loadMore, onCancelData: cancel, isRefresh };
}
