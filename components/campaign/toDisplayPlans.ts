import { defaultActiveValdraPlanImage, defaultValdraPlanImage } from "../../data/config/settings";
import type { TierConfig } from "../../data/config/tiers";
import type { SubscriptionPlan } from "../../data/records/subscription";

export interface DisplayPlan extends SubscriptionPlan {
  formattedPrice: string;
  image: string;
  /** Replaces `image` while the plan is selected. */
  activeImage: string;
}

/** Returns the first tier whose title or alias is part of the plan's title. */
const findTier = ({ title = "" }: Partial<SubscriptionPlan>, tiers: readonly TierConfig[]) =>
  tiers.find((tier) => [tier.title, tier.alias].some((name) => title.toLowerCase().includes(name.toLowerCase())));

const hasPrice = ({ price_cents: cents }: SubscriptionPlan) => Number.isFinite(cents);

/** Adds formatted prices and tier images to the plans. A plan's own fields take precedence. */
export const toDisplayPlans = (plans: readonly SubscriptionPlan[], tiers: readonly TierConfig[], isDark: boolean) =>
  plans.filter(hasPrice).map((plan): DisplayPlan => {
    const tier = findTier(plan, tiers);
    return {
      formattedPrice: `${plan.price_currency === "INR" ? "₹" : "$"}  ${plan.price_cents / 100}`,
      image: (isDark ? tier?.darkImage : tier?.image) || defaultValdraPlanImage,
      activeImage: tier?.activeImage || defaultActiveValdraPlanImage,
      ...plan,
    };
  });
