import { campaignsAsked } from "../../data/campaigns/renewCampaigns";
import { sortCampaigns } from "../../data/campaigns/campaignLists";
import type { Campaign } from "../../data/records/campaign";
import { useAnswer } from "../../data/store/useAnswer";

const none: readonly Campaign[] = [];

/** Everything that readers pay for together. All screens share one list, which stays until a newer one is there. */
export function useCampaignListHook() {
  const { answer, load, isRefresh } = useAnswer("GET_CAMPAIGN_LIST_API", { empty: none, ask: () => campaignsAsked });
  const campaignList = Array.isArray(answer.data) ? answer.data : none;
  return {
    campaignList,
    campaignAnswer: answer,
    campaignListLoader: answer.loader,
    isRefresh,
    getCampaignList: load,
    ...sortCampaigns(campaignList),
  };
}
