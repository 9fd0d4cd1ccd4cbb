import { useCollectionPages, type CollectionAsked } from "./useCollectionPages";

/** The stories of one collection. */
export function useCollectionDetailHooks({
  onCollectionDetailError,
  ...asked
}: CollectionAsked & { onCollectionDetailError?(): void } = {}) {
  const { answer, load, loadMore, cancel, isRefresh } = useCollectionPages({
    ...asked,
    key: "GET_COLLECTION_DETAIL_API",
    limit: 10,
    onMissing: onCollectionDetailError,
  });
  return { collectionDetail: answer, getCollectionDetail: load, loadMore, onCancelData: cancel, isRefresh };
}
