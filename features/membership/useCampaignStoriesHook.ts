import type { CmsCollection } from "../../data/records/collection";
import { useAnswer } from "../../data/store/useAnswer";

const none: Partial<CmsCollection> = {};
const limit = 10;

/** The stories that came of a campaign, by the collection that holds them. */
export function useCampaignStoriesHook({ sectionSlug }: { sectionSlug?: string | null } = {}) {
  const { answer, load, isRefresh } = useAnswer("GET_CAMPAIGN_STORIES_API", {
    of: sectionSlug || null,
    empty: none,
    ask: ({ offset }) => ({
      request: { params: { slug: sectionSlug ?? "" }, query: { limit, "item-type": "story", offset } },
    }),
  });
  return { campaignStories: answer.data, campaignStoriesLoader: answer.loader, getCampaignStories: load, isRefresh };
}
