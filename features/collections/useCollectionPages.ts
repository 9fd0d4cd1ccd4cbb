import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";

export interface CollectionOptions {
  /** "list" fetches the collection when the component mounts. */
  type?: string;
  slug?: string;
}

interface CollectionPagesOptions extends CollectionOptions {
  key: "GET_COLLECTION_DETAIL_API" | "GET_COLLECTION_LIST_API";
  limit: number;
  /** Called if the collection doesn't exist. */
  onNotFound?: () => void;
}

const emptyCollection: Partial<CmsCollection> = {};

/** Fetches the items of a collection, page by page. */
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
