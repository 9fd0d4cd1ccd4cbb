import type { SubscriptionGroup } from "./subscription";

/** What a campaign's description holds, as JSON. Any field may be missing. */
export interface CampaignInfo {
  /** "legal_fund" marks a case of the legal fund, anything else a reporting project. */
  type?: string;
  imageUrl?: string;
  videoId?: string;
  /** HTML or plain text. */
  summary?: string;
  hindiTitle?: string;
  hindiSummary?: string;
  updates?: readonly { date: string; event: string }[];
  reporters?: string;
  /** The collection that holds the campaign's stories. */
  sectionSlug?: string;
}

/** What readers pay for together: a group of the subscription platform that sells contributions. */
export interface Campaign extends SubscriptionGroup {
  /** It takes contributions. */
  campaign_active?: boolean;
  target_reached?: boolean;
  /** In hundredths of the currency's unit. */
  target_amount?: number;
  /** In whole units. */
  collected_amount?: number;
  currency?: string;
}
