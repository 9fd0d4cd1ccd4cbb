import { LEGAL_FUND_PLAN_CONFIG, KESTO_VALDRA_PLAN_CONFIG, type TierConfig } from "../../../data/config/tiers";
import type { Campaign } from "../../../data/records/campaign";
import type { SubscriptionPlan } from "../../../data/records/subscription";
import { collection } from "../desk/collection";
import { picture, type PictureName } from "../desk/pictures";
import type { films } from "../films";
import { plan, parseRupees } from "../plans";
import { mediaAddress, siteAddress } from "../site";
import { stories } from "../stories";

interface Written {
  id: number;
  name: string;
  hindiName: string;
  picture: PictureName;
  film?: keyof typeof films;
  /** In rupees. */
  target: number;
  collected: number;
  isClosed?: boolean;
  reporters: string;
  story: string;
  hindiStory: string;
  /** What has happened since, in the language of the desk that reports it. */
  updates?: readonly (readonly [date: string, event: string])[];
  stories: readonly string[];
  plans?: readonly SubscriptionPlan[];
}

/** What the platform sells for campaigns that the app's settings don't name. */
const createPlans = (id: number, tiers: readonly TierConfig[]) =>
  tiers.map(({ title, price }, tier) => plan(String(id * 100 + tier), title, parseRupees(price)));

/** A link to a story of the outlet. */
export function report(id: string, words: string) {
  const slug = stories.find((story) => story.id === id)?.slug;
  if (!slug) throw new Error(`There is no story "${id}" to link to.`);
  return `<a href="${siteAddress}/${slug}">${words}</a>`;
}

const campaign =
  (type: string, tiers: readonly TierConfig[]) =>
  ({ id, name, picture: drawn, target, collected, isClosed = false, ...written }: Written) => {
    const sectionSlug = `campaign-${id}`;
    const record: Campaign = {
      id,
      name,
      subscription_type: "campaign",
      description: JSON.stringify({
        type,
        imageUrl: `${mediaAddress}/${picture(drawn).key}`,
        videoId: written.film,
        hindiTitle: written.hindiName,
        summary: written.story,
        hindiSummary: written.hindiStory,
        updates: written.updates?.map(([date, event]) => ({ date, event })) ?? null,
        reporters: written.reporters,
        sectionSlug,
      }),
      subscription_plans: written.plans ?? createPlans(id, tiers),
      campaign_active: !isClosed,
      target_reached: collected >= target,
      target_amount: target * 100,
      collected_amount: collected,
      currency: "INR",
    };
    return { record, stories: collection({ slug: sectionSlug, name, stories: written.stories }) };
  };

/** Reporting that readers pay for together. */
export const project = campaign("valdra", KESTO_VALDRA_PLAN_CONFIG);
/** A reporter who was taken to court. */
export const legalCase = campaign("legal_fund", LEGAL_FUND_PLAN_CONFIG);
