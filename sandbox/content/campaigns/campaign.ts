/*
 * Turns a short description of a campaign into a pair: a `Campaign` record and a collection of its
 * related stories. A builder is first fixed to a type and a list of tiers, and the two resulting
 * functions then take the details of one campaign at a time. Both halves of the pair share a slug
 * such as `campaign-463`, which the record carries inside its JSON description. Story links in the
 * summaries are resolved before a builder sees the text.
 */
import { LEGAL_FUND_PLAN_CONFIG, KESTO_VALDRA_PLAN_CONFIG, type TierConfig } from "../../../data/config/tiers";
import type { Campaign } from "../../../data/records/campaign";
import type { SubscriptionPlan } from "../../../data/records/subscription";
import { createCollection } from "../builders/collection";
import { getPicture, type PictureName } from "../builders/pictures";
import { createPlan, parseRupees } from "../plans";
import { mediaUrl, siteUrl } from "../site";
import { stories } from "../stories";
import type { videos } from "../videos";

interface CampaignDetails {
  id: number;
  name: string;
  hindiName: string;
  picture: PictureName;
  videoId?: keyof typeof videos;
  targetRupees: number;
  collectedRupees: number;
  /**
   * Independent of the target: project 418 closed with 336,700 of 500,000 rupees, so it is
   * inactive and `target_reached` is false. Meeting the target exactly counts as reached.
   */
  isClosed?: boolean;
  reporters: string;
  summary: string;
  hindiSummary: string;
  /** Progress reports, in English or Hindi. */
  updates?: readonly (readonly [date: string, event: string])[];
  relatedStoryIds: readonly string[];
  /**
   * Replaces the generated plans. Without it, campaign 610 gets the plan ids 61000, 61001 and so
   * on, so more than 100 tiers would run into the ids of campaign 611.
   */
  plans?: readonly SubscriptionPlan[];
}

/** Creates plans for a campaign whose plan ids aren't in `data/config/outlet.ts`. */
const createPlans = (id: number, tiers: readonly TierConfig[]) =>
  tiers.map(({ title, price }, tier) => createPlan(String(id * 100 + tier), title, parseRupees(price)));

/**
 * Throws for an unknown id. Summaries call this while their module loads, so one mistyped id stops
 * the import.
 */
export function linkToStory(id: string, linkText: string) {
  const slug = stories.find((story) => story.id === id)?.slug;
  if (!slug) throw new Error(`There is no story with the id "${id}".`);
  return `<a href="${siteUrl}/${slug}">${linkText}</a>`;
}

const createCampaignBuilder =
  (type: string, tiers: readonly TierConfig[]) =>
  ({
    id,
    name,
    picture: pictureName,
    targetRupees,
    collectedRupees,
    isClosed = false,
    ...details
  }: CampaignDetails) => {
    const sectionSlug = `campaign-${id}`;
    const record: Campaign = {
      id,
      name,
      subscription_type: "campaign",
      description: JSON.stringify({
        type,
        imageUrl: `${mediaUrl}/${getPicture(pictureName).key}`,
        videoId: details.videoId,
        hindiTitle: details.hindiName,
        summary: details.summary,
        hindiSummary: details.hindiSummary,
        updates: details.updates?.map(([date, event]) => ({ date, event })) ?? null,
        reporters: details.reporters,
        sectionSlug,
      }),
      subscription_plans: details.plans ?? createPlans(id, tiers),
      campaign_active: !isClosed,
      target_reached: collectedRupees >= targetRupees,
      target_amount: targetRupees * 100,
      collected_amount: collectedRupees,
      currency: "INR",
    };
    return { record, stories: createCollection({ slug: sectionSlug, name, stories: details.relatedStoryIds }) };
  };

/** Creates a campaign that funds the reporting for a story. */
export const createProject = createCampaignBuilder("valdra", KESTO_VALDRA_PLAN_CONFIG);
/** Creates a campaign that pays the lawyers of a reporter who is sued. */
export const createLegalCase = createCampaignBuilder("legal_fund", LEGAL_FUND_PLAN_CONFIG);
