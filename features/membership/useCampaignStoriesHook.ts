import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";

const emptyCollection: Partial<CmsCollection> = {};
const limit = 10;

/** The stories that came of a campaign, by the collection that holds them. */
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
