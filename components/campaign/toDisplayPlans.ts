import { defaultActiveValdraPlanImage, defaultValdraPlanImage } from "../../data/config/settings";
import type { TierConfig } from "../../data/config/tiers";
import type { SubscriptionPlan } from "../../data/records/subscription";

export interface DisplayPlan extends SubscriptionPlan {
  formattedPrice: string;
  image: string;
  activeImage: string;
}

/** The tier that a plan belongs to: the first whose title or alias its own title holds. */
const findTier = ({ title = "" }: Partial<SubscriptionPlan>, tiers: readonly TierConfig[]) =>
  tiers.find((tier) => [tier.title, tier.alias].some((name) => title.toLowerCase().includes(name.toLowerCase())));

const hasPrice = ({ price_cents: cents }: SubscriptionPlan) => Number.isFinite(cents);

/** Plans of the platform with the pictures of the app's tiers. What a plan says itself goes before. */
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
