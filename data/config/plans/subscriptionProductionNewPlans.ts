/** SAMPLE PLANS. Plans and prices are made up. Replace them with Kestoria's own before a release. */

import { planIds } from "../outlet";
import type { PlanCatalogue } from "./PlanConfig";
import { getPlanBenefits, createPlanButton, selectByPlatform } from "./cardParts";

const trialTexts = {
  showTrialText: false,
  trialText1: "Start your free trial",
  trialText2: "Post your free trial, you’ll be charged ₹300/ Month",
};

// "Brakken" and "Solvane" are Kestoria's own subscriptions. Solvane also includes private podcast feeds.
const brakkenPlan = { name: "Brakken", type: "subscription", benefits: getPlanBenefits({ hasFeeds: false }) } as const;
const solvanePlan = { name: "Solvane", type: "subscription", benefits: getPlanBenefits({ hasFeeds: true }) } as const;

/** Shared fields of the joint plans, which also include a subscription to Pelmar, a partner news site. */
const jointPlan = {
  type: "subscription",
  isActive: selectByPlatform(true, false),
  duration: "months", // even for annual plans, as on the subscription platform
} as const;
/** Shared fields of the joint plans for "Brakken" and the partner news site Pelmar. */
const brakkenAndPelmarPlan = {
  ...jointPlan,
  name: "Brakken Pelmar",
  benefits: getPlanBenefits({ hasFeeds: false, isJoint: true }),
};
/** Shared fields of the joint plans for "Solvane" and Pelmar. Their group is called "Kesto Pelmar Joint". */
const solvaneAndPelmarPlan = {
  ...jointPlan,
  name: "Kesto Pelmar Joint",
  benefits: getPlanBenefits({ hasFeeds: true, isJoint: true }),
};

const jointMonthlyTexts = {
  title: "Kesto Pelmar Joint Subscription : Monthly",
  subTitle: "/ Month",
  hindiTitle: "Kesto Pelmar संयुक्त सदस्यता: मासिक",
  hindiSubTitle: "/ महीना",
};
const jointAnnualTexts = {
  title: "Kesto Pelmar Joint Subscription : Annual",
  subTitle: "/ Year",
  hindiTitle: "Kesto Pelmar संयुक्त सदस्यता: वार्षिक",
  hindiSubTitle: "/ साल",
};

export const subscriptionPlans: PlanCatalogue<"brakken" | "brakkenPelmar" | "solvane" | "solvanePelmar"> = {
  brakken: [
    {
      ...brakkenPlan,
      planId: planIds.brakken.weekly,
      isActive: false,
      duration: "days",
      originalPrice: selectByPlatform(10, 9),
      discountedPrice: selectByPlatform(10, 9),
      button: createPlanButton({ title: "Brakken Weekly Subscription", subTitle: "/ Week" }),
    },
    {
      ...brakkenPlan,
      planId: planIds.brakken.monthly,
      isActive: selectByPlatform(true, false),
      duration: "months",
      originalPrice: selectByPlatform(300, 299),
      discountedPrice: selectByPlatform(300, 299),
      button: createPlanButton({
        title: "Brakken Monthly Subscription",
        subTitle: "/ Month",
        hindiTitle: "Brakken मासिक सब्सक्रिप्शन",
        hindiSubTitle: "/ महीना",
        ...trialTexts,
      }),
    },
    {
      ...brakkenPlan,
      planId: planIds.brakken.annual,
      isActive: true,
      duration: "years",
      originalPrice: selectByPlatform(3600, 4499),
      discountedPrice: selectByPlatform(3000, 3999),
      button: createPlanButton({
        title: "Brakken Annual Subscription",
        subTitle: "/ Year",
        hindiTitle: "Brakken वार्षिक सदस्यता",
        hindiSubTitle: "/ साल",
      }),
    },
  ],
  brakkenPelmar: [
    {
      ...brakkenAndPelmarPlan,
      planId: planIds.brakkenPelmar.monthly,
      discountedPrice: 500,
      button: createPlanButton({ ...jointMonthlyTexts, ...trialTexts }),
    },
    {
      ...brakkenAndPelmarPlan,
      planId: planIds.brakkenPelmar.annual,
      discountedPrice: 4999,
      button: createPlanButton({ ...jointAnnualTexts, ...trialTexts }),
    },
  ],
  solvane: [
    {
      ...solvanePlan,
      planId: planIds.solvane.weekly,
      isActive: false,
      duration: "days",
      originalPrice: selectByPlatform(15, 19),
      discountedPrice: selectByPlatform(15, 19),
      button: createPlanButton({ title: "Solvane Weekly Subscription", subTitle: "/ Week" }),
    },
    {
      ...solvanePlan,
      planId: planIds.solvane.monthly,
      isActive: selectByPlatform(true, false),
      duration: "months",
      originalPrice: selectByPlatform(1000, 999),
      discountedPrice: selectByPlatform(1000, 999),
      button: createPlanButton({
        title: "Solvane Monthly Subscription",
        subTitle: "/ Month",
        hindiTitle: "Solvane मासिक सदस्यता",
        hindiSubTitle: "/ महीना",
      }),
    },
    {
      ...solvanePlan,
      planId: planIds.solvane.halfAnnual,
      isActive: false,
      duration: "months",
      originalPrice: selectByPlatform(6000, 5999),
      discountedPrice: selectByPlatform(5000, 4999),
      button: createPlanButton({ title: "Solvane Half Annual Subscription", subTitle: "/ Year" }),
    },
    {
      ...solvanePlan,
      planId: planIds.solvane.annual,
      isActive: selectByPlatform(true, false),
      duration: "years",
      originalPrice: 12000,
      discountedPrice: selectByPlatform(10000, 9900),
      button: createPlanButton({
        title: "Solvane Annual Subscription",
        subTitle: "/ Year",
        hindiTitle: "Solvane वार्षिक सदस्यता",
        hindiSubTitle: "/ साल",
      }),
    },
  ],
  solvanePelmar: [
    {
      ...solvaneAndPelmarPlan,
      planId: planIds.solvanePelmar.monthly,
      discountedPrice: 1599,
      button: createPlanButton(jointMonthlyTexts),
    },
    {
      ...solvaneAndPelmarPlan,
      planId: planIds.solvanePelmar.annual,
      discountedPrice: selectByPlatform(4999, 15999),
      button: createPlanButton(jointAnnualTexts),
    },
  ],
};
