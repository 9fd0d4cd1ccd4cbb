import { groupCampaigns } from "../../data/campaigns/campaignLists";
import { campaignListOptions } from "../../data/campaigns/refetchCampaigns";
import type { Campaign } from "../../data/records/campaign";
import { useEndpoint } from "../../data/store/useEndpoint";

const noCampaigns: readonly Campaign[] = [];

/** Fetches all crowdfunding campaigns, and groups them by programme and status. */
export function useCampaignListHook() {
  const { result, refetch, isRefresh } = useEndpoint("GET_CAMPAIGN_LIST_API", {
    defaultData: noCampaigns,
    buildCall: () => campaignListOptions,
  });
  const campaignList = Array.isArray(result.data) ? result.data : noCampaigns;
  return {
    campaignList,
    campaignResult: result,
    campaignListLoader: result.loader,
    isRefresh,
    getCampaignList: refetch,
    ...groupCampaigns(campaignList),
  };
}
