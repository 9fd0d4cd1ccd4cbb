import type { Service } from "../server/service";

/** The search index of the outlet's stories. */
export const searchIndex: Service = {
  name: "searchIndex",
  settings: (origin) => ({
    SEARCH_INDEX_BASE_URL: origin,
    SEARCH_INDEX_APP_ID: "SAMPLE0APP",
    SEARCH_INDEX_API_KEY: "sample-search-only-key",
  }),
  open: () => ({}),
};
