import type { CmsCollection } from "../../data/records/collection";
import { useAnswer } from "../../data/store/useAnswer";

export interface CollectionAsked {
  /** "list" asks for the collection by itself. */
  type?: string;
  slug?: string;
}

interface Pages extends CollectionAsked {
  key: "GET_COLLECTION_DETAIL_API" | "GET_COLLECTION_LIST_API";
  limit: number;
  /** There is no such collection. */
  onMissing?: () => void;
}

const nothing: Partial<CmsCollection> = {};

/** The stories of a collection, page by page. */
export const useCollectionPages = ({ key, limit, type, slug, onMissing }: Pages) =>
  useAnswer(key, {
    of: slug ?? null,
    empty: nothing,
    isAsked: type === "list",
    pages: { size: limit },
    ask: ({ offset }) => ({
      request: { params: { slug: slug ?? "" }, query: { limit, offset, "item-type": "story" } },
      callback: {
        errorCallback({ response }) {
          if (response?.status === 404) onMissing?.();
        },
      },
    }),
  });
