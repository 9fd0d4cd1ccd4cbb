/** SAMPLE PLANS. Plans and prices are made up. Replace them with Kestoria's own before a release. */

import { planIds } from "../outlet";
import type { PlanCatalogue } from "./PlanConfig";
import { getPlanBenefits, createPlanButton, selectByPlatform } from "./cardParts";

export const giftSubscriptionPlans: PlanCatalogue<"brakken" | "solvane"> = {
  brakken: [
    {
      name: "Brakken",
      planId: planIds.gift,
      type: "onetime",
      isActive: true,
      duration: "years",
      originalPrice: selectByPlatform(3600, 4499),
      discountedPrice: selectByPlatform(3000, 3999),
      button: createPlanButton({
        title: "Brakken One Year Subscription",
        hindiTitle: "Brakken का एक साल का सब्सक्रिप्शन",
      }),
      benefits: getPlanBenefits({ hasFeeds: false }),
    },
  ],
  solvane: [],
};
