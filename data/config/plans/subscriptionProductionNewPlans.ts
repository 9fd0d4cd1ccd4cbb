/** SAMPLE PLANS. Plans and prices are made up. Replace them with the outlet's own before a release. */

import { planIds } from "../outlet";
import type { PlanCatalogue } from "./PlanConfig";
import { getBenefits, createButton, byPlatform } from "./cardParts";

const trial = {
  showTrialText: false,
  trialText1: "Start your free trial",
  trialText2: "Post your free trial, you’ll be charged ₹300/ Month",
};

const brakken = { name: "Brakken", type: "subscription", benefits: getBenefits({ hasFeeds: false }) } as const;
const solvane = { name: "Solvane", type: "subscription", benefits: getBenefits({ hasFeeds: true }) } as const;

/** The duration is "months" for monthly and annual joint plans, as on the platform. */
const joint = { type: "subscription", isActive: byPlatform(true, false), duration: "months" } as const;
const brakkenPelmar = { ...joint, name: "Brakken Pelmar", benefits: getBenefits({ hasFeeds: false, isJoint: true }) };
const solvanePelmar = {
  ...joint,
  name: "Kesto Pelmar Joint",
  benefits: getBenefits({ hasFeeds: true, isJoint: true }),
};

const jointMonthly = {
  title: "Kesto Pelmar Joint Subscription : Monthly",
  subTitle: "/ Month",
  hindiTitle: "Kesto Pelmar संयुक्त सदस्यता: मासिक",
  hindiSubTitle: "/ महीना",
};
const jointAnnual = {
  title: "Kesto Pelmar Joint Subscription : Annual",
  subTitle: "/ Year",
  hindiTitle: "Kesto Pelmar संयुक्त सदस्यता: वार्षिक",
  hindiSubTitle: "/ साल",
};

export const subscriptionPlans: PlanCatalogue<"brakken" | "brakkenPelmar" | "solvane" | "solvanePelmar"> = {
  brakken: [
    {
      ...brakken,
      planId: planIds.brakken.weekly,
      isActive: false,
      duration: "days",
      originalPrice: byPlatform(10, 9),
      discountedPrice: byPlatform(10, 9),
      button: createButton({ title: "Brakken Weekly Subscription", subTitle: "/ Week" }),
    },
    {
      ...brakken,
      planId: planIds.brakken.monthly,
      isActive: byPlatform(true, false),
      duration: "months",
      originalPrice: byPlatform(300, 299),
      discountedPrice: byPlatform(300, 299),
      button: createButton({
        title: "Brakken Monthly Subscription",
        subTitle: "/ Month",
        hindiTitle: "Brakken मासिक सब्सक्रिप्शन",
        hindiSubTitle: "/ महीना",
        ...trial,
      }),
    },
    {
      ...brakken,
      planId: planIds.brakken.annual,
      isActive: true,
      duration: "years",
      originalPrice: byPlatform(3600, 4499),
      discountedPrice: byPlatform(3000, 3999),
      button: createButton({
        title: "Brakken Annual Subscription",
        subTitle: "/ Year",
        hindiTitle: "Brakken वार्षिक सदस्यता",
        hindiSubTitle: "/ साल",
      }),
    },
  ],
  brakkenPelmar: [
    {
      ...brakkenPelmar,
      planId: planIds.brakkenPelmar.monthly,
      discountedPrice: 500,
      button: createButton({ ...jointMonthly, ...trial }),
    },
    {
      ...brakkenPelmar,
      planId: planIds.brakkenPelmar.annual,
      discountedPrice: 4999,
      button: createButton({ ...jointAnnual, ...trial }),
    },
  ],
  solvane: [
    {
      ...solvane,
      planId: planIds.solvane.weekly,
      isActive: false,
      duration: "days",
      originalPrice: byPlatform(15, 19),
      discountedPrice: byPlatform(15, 19),
      button: createButton({ title: "Solvane Weekly Subscription", subTitle: "/ Week" }),
    },
    {
      ...solvane,
      planId: planIds.solvane.monthly,
      isActive: byPlatform(true, false),
      duration: "months",
      originalPrice: byPlatform(1000, 999),
      discountedPrice: byPlatform(1000, 999),
      button: createButton({
        title: "Solvane Monthly Subscription",
        subTitle: "/ Month",
        hindiTitle: "Solvane मासिक सदस्यता",
        hindiSubTitle: "/ महीना",
      }),
    },
    {
      ...solvane,
      planId: planIds.solvane.halfAnnual,
      isActive: false,
      duration: "months",
      originalPrice: byPlatform(6000, 5999),
      discountedPrice: byPlatform(5000, 4999),
      button: createButton({ title: "Solvane Half Annual Subscription", subTitle: "/ Year" }),
    },
    {
      ...solvane,
      planId: planIds.solvane.annual,
      isActive: byPlatform(true, false),
      duration: "years",
      originalPrice: 12000,
      discountedPrice: byPlatform(10000, 9900),
      button: createButton({
        title: "Solvane Annual Subscription",
        subTitle: "/ Year",
        hindiTitle: "Solvane वार्षिक सदस्यता",
        hindiSubTitle: "/ साल",
      }),
    },
  ],
  solvanePelmar: [
    {
      ...solvanePelmar,
      planId: planIds.solvanePelmar.monthly,
      discountedPrice: 1599,
      button: createButton(jointMonthly),
    },
    {
      ...solvanePelmar,
      planId: planIds.solvanePelmar.annual,
      discountedPrice: byPlatform(4999, 15999),
      button: createButton(jointAnnual),
    },
  ],
};
