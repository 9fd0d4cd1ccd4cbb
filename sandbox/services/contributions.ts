import type { Campaign } from "../../data/records/campaign";
import { campaigns } from "../content/campaigns";

/** What readers have paid for campaigns in this run, in rupees. */
export function createContributions() {
  const paid = new Map<number, number>();

  return {
    add(campaign: number, cents: number) {
      paid.set(campaign, (paid.get(campaign) ?? 0) + cents / 100);
    },
    /** The campaigns as they stand now. */
    campaigns: (): Campaign[] =>
      campaigns.map((campaign) => {
        const { id, collected_amount: before = 0, target_amount: target = 0, target_reached: isReached } = campaign;
        const collected = before + (paid.get(id) ?? 0);
        return { ...campaign, collected_amount: collected, target_reached: isReached || collected * 100 >= target };
      }),
  };
}
