import { useEffect } from "react";

import { ON_UNMOUNT, useDashboardHoc, useQuery } from "../../data/store";

const limit = 20;

/** The newest stories, page by page. */
export function useHeadlinesHook(slug: string) {
  const { actions, reducerName } = useDashboardHoc();
  const list = useQuery(reducerName, { key: "GET_COLLECTION_LIST_API", initialLoaderState: true });
  const items = list.data?.items ?? [];

  const getHeadlines = (offset: number) =>
    actions.GET_COLLECTION_LIST_API_CALL({
      request: { params: { slug }, query: { limit, offset, "item-type": "story" } },
      task: { name: "Infinite-Handler", limit, subKey: ["items"], clearDataOnStart: !offset },
    });

  useEffect(() => {
    actions.GET_COLLECTION_LIST_API_CALL({
      request: { params: { slug }, query: { limit, offset: 0, "item-type": "story" } },
      task: { name: "Infinite-Handler", limit, subKey: ["items"], clearDataOnStart: true },
    });
    return () => actions.GET_COLLECTION_LIST_API_CANCEL(ON_UNMOUNT);
  }, [actions, slug]);

  return {
    items,
    loader: list.loader,
    getFirstPage: () => getHeadlines(0),
    getNextPage: () => {
      if (items.length && !list.loader && !list.infiniteEnd) getHeadlines(items.length);
    },
  };
}
