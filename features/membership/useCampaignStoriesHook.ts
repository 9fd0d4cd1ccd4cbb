import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";

const emptyCollection: Partial<CmsCollection> = {};
const limit = 10;

/** Fetches the stories that a campaign has funded. `sectionSlug` is the slug of the collection with these stories. */
export function useCampaignStoriesHook({ sectionSlug }: { sectionSlug?: string | null } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_CAMPAIGN_STORIES_API", {
    id: sectionSlug || null,
    defaultData: emptyCollection,
    buildCall: ({ offset }) => ({
      request: { params: { slug: sectionSlug ?? "" }, query: { limit, "item-type": "story", offset } },
    }),
  });
  return { campaignStories: result.data, campaignStoriesLoader: result.loader, getCampaignStories: refetch, isRefresh };
}
