/** SAMPLE PLANS. Plans and prices are made up. Replace them with Kestoria's own before a release. */

import { planIds } from "../outlet";
import type { PlanCatalogue } from "./PlanConfig";
import { getPlanBenefits, createPlanButton, selectByPlatform } from "./cardParts";

export const studentSubscriptionPlans: PlanCatalogue<"brakken" | "solvane"> = {
  brakken: [
    {
      name: "Brakken",
      planId: planIds.student,
      type: "onetime",
      isActive: true,
      duration: "year",
      originalPrice: selectByPlatform(3000, 2999),
      discountedPrice: selectByPlatform(1500, 1499),
      button: createPlanButton({
        title: "Brakken One Year Student Subscription",
        hindiTitle: "छात्रों के लिए Brakken का एक साल का सब्सक्रिप्शन",
      }),
      benefits: getPlanBenefits({ hasFeeds: false }),
    },
  ],
  solvane: [],
};
