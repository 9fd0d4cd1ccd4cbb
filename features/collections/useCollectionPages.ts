import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";

export interface CollectionOptions {
  /** "list" asks for the collection by itself. */
  type?: string;
  slug?: string;
}

interface CollectionPagesOptions extends CollectionOptions {
  key: "GET_COLLECTION_DETAIL_API" | "GET_COLLECTION_LIST_API";
  limit: number;
  /** There is no such collection. */
  onNotFound?: () => void;
}

const emptyCollection: Partial<CmsCollection> = {};

/** The stories of a collection, page by page. */
export const useCollectionPages = ({ key, limit, type, slug, onNotFound }: CollectionPagesOptions) =>
  useEndpoint(key, {
    id: slug ?? null,
    defaultData: emptyCollection,
    isEnabled: type === "list",
    pagination: { size: limit },
    buildCall: ({ offset }) => ({
      request: { params: { slug: slug ?? "" }, query: { limit, offset, "item-type": "story" } },
      callback: {
        errorCallback({ response }) {
          if (response?.status === 404) onNotFound?.();
        },
      },
    }),
  });
