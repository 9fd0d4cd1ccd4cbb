import { useContext } from "react";

import type { CmsCollection } from "../../../data/records/collection";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { pageOnArrival } from "./onArrival";
import { useShown } from "./useShown";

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
export function useCollectionPages({ key, limit, type, slug, onMissing }: Pages) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const collection = useQuery(DASHBOARD_REDUCER, {
    key,
    filter: slug ?? "",
    default: nothing,
    initialLoaderState: Boolean(slug),
  });
  const [isRefresh, setRefreshing] = useRefreshing(collection.loader);

  const getPage = ({ refresh = false, offset = 0 } = {}) => {
    if (!slug) return;
    setRefreshing(refresh);
    actions[`${key}_CALL`]({
      request: { params: { slug }, query: { limit, offset, "item-type": "story" } },
      filter: slug,
      task: pageOnArrival(offset, limit),
      callback: {
        errorCallback({ response }) {
          if (response?.status === 404) onMissing?.();
        },
      },
    });
  };
  const onCancelData = () => {
    if (slug) actions[`${key}_CANCEL`](ON_UNMOUNT, [slug]);
  };
  useShown(key, type === "list" && !isOffline && slug, () => getPage());

  return { collection, getPage, onCancelData, isRefresh };
}
