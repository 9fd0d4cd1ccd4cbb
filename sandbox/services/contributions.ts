import type { Campaign } from "../../data/records/campaign";
import { campaigns } from "../content/campaigns";

/** Creates an object that adds up the contributions to each campaign. */
export function createContributionState() {
  const rupeesByCampaign = new Map<number, number>();

  return {
    add(campaignId: number, paise: number) {
      rupeesByCampaign.set(campaignId, (rupeesByCampaign.get(campaignId) ?? 0) + paise / 100);
    },
    /** Returns the campaigns with their current amounts. */
    getCampaigns: (): Campaign[] =>
      campaigns.map((campaign) => {
        const {
          id,
          collected_amount: initialRupees = 0,
          target_amount: targetPaise = 0,
          target_reached: isReached,
        } = campaign;
        const collectedRupees = initialRupees + (rupeesByCampaign.get(id) ?? 0);
        return {
          ...campaign,
          collected_amount: collectedRupees,
          target_reached: isReached || collectedRupees * 100 >= targetPaise,
        };
      }),
  };
}
