import { LEGAL_FUND_PLAN_CONFIG, KESTO_VALDRA_PLAN_CONFIG, type TierConfig } from "../../../data/config/tiers";
import type { Campaign } from "../../../data/records/campaign";
import type { SubscriptionPlan } from "../../../data/records/subscription";
import { collection } from "../desk/collection";
import { picture, type PictureName } from "../desk/pictures";
import { plan, parseRupees } from "../plans";
import { mediaUrl, siteUrl } from "../site";
import { stories } from "../stories";
import type { videos } from "../videos";

interface CampaignDetails {
  id: number;
  name: string;
  hindiName: string;
  picture: PictureName;
  videoId?: keyof typeof videos;
  /** In rupees. */
  target: number;
  collected: number;
  isClosed?: boolean;
  reporters: string;
  story: string;
  hindiStory: string;
  /** Progress reports, in English or Hindi. */
  updates?: readonly (readonly [date: string, event: string])[];
  stories: readonly string[];
  plans?: readonly SubscriptionPlan[];
}

/** Creates the plans of campaigns that aren't listed in `data/config/outlet.ts`. */
const createPlans = (id: number, tiers: readonly TierConfig[]) =>
  tiers.map(({ title, price }, tier) => plan(String(id * 100 + tier), title, parseRupees(price)));

export function linkToStory(id: string, words: string) {
  const slug = stories.find((story) => story.id === id)?.slug;
  if (!slug) throw new Error(`There is no story with the id "${id}".`);
  return `<a href="${siteUrl}/${slug}">${words}</a>`;
}

const campaign =
  (type: string, tiers: readonly TierConfig[]) =>
  ({ id, name, picture: pictureName, target, collected, isClosed = false, ...details }: CampaignDetails) => {
    const sectionSlug = `campaign-${id}`;
    const record: Campaign = {
      id,
      name,
      subscription_type: "campaign",
      description: JSON.stringify({
        type,
        imageUrl: `${mediaUrl}/${picture(pictureName).key}`,
        videoId: details.videoId,
        hindiTitle: details.hindiName,
        summary: details.story,
        hindiSummary: details.hindiStory,
        updates: details.updates?.map(([date, event]) => ({ date, event })) ?? null,
        reporters: details.reporters,
        sectionSlug,
      }),
      subscription_plans: details.plans ?? createPlans(id, tiers),
      campaign_active: !isClosed,
      target_reached: collected >= target,
      target_amount: target * 100,
      collected_amount: collected,
      currency: "INR",
    };
    return { record, stories: collection({ slug: sectionSlug, name, stories: details.stories }) };
  };

/** A crowdfunded story. */
export const project = campaign("valdra", KESTO_VALDRA_PLAN_CONFIG);
/** A lawsuit against a reporter. */
export const legalCase = campaign("legal_fund", LEGAL_FUND_PLAN_CONFIG);
