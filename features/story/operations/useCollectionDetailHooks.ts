import { useCollectionPages, type CollectionAsked } from "./useCollectionPages";

/** The stories of one collection. */
export function useCollectionDetailHooks({
  onCollectionDetailError,
  ...asked
}: CollectionAsked & { onCollectionDetailError?(): void } = {}) {
  const { collection, getPage, ...rest } = useCollectionPages({
    ...asked,
    key: "GET_COLLECTION_DETAIL_API",
    limit: 10,
    onMissing: onCollectionDetailError,
  });
  return { ...rest, collectionDetail: collection, getCollectionDetail: getPage };
}
