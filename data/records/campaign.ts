import type { SubscriptionGroup } from "./subscription";

/** Details that a campaign's `description` contains as JSON. */
export interface CampaignInfo {
  /** "legal_fund" marks a case of the legal fund, anything else a reporting project. */
  type?: string;
  imageUrl?: string;
  videoId?: string;
  /** HTML or plain text. */
  summary?: string;
  hindiTitle?: string;
  hindiSummary?: string;
  /** News about the campaign, shown as a timeline. */
  updates?: readonly { date: string; event: string }[];
  /** Names of the reporters who work on the project. */
  reporters?: string;
  /** Slug of the collection with the stories of the campaign. Not the slug of a `CmsSection`. */
  sectionSlug?: string;
}

/**
 * A crowdfunded project or legal case. The subscription platform stores each campaign as a subscription group, and each
 * amount that the user can contribute as a plan.
 */
export interface Campaign extends SubscriptionGroup {
  /** The campaign accepts contributions. */
  campaign_active?: boolean;
  target_reached?: boolean;
  /** In hundredths of the currency unit, e.g. paise. */
  target_amount?: number;
  /** In whole currency units, e.g. rupees. */
  collected_amount?: number;
  currency?: string;
}
