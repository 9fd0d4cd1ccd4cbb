/** SAMPLE PLANS. Plans and prices are made up. Replace them with Kestoria's own before a release. */

import { planIds } from "../outlet";
import type { PlanConfig } from "./PlanConfig";
import { selectByPlatform } from "./cardParts";

const tiers = [
  { name: "Tavrin", price: selectByPlatform(1000, 999) },
  { name: "Morvel", price: selectByPlatform(2500, 2499) },
  { name: "Quessa", price: selectByPlatform(10000, 9900) },
  { name: "Dolmer", price: selectByPlatform(20000, 19900) },
  { name: "Saphen", price: selectByPlatform(30000, 29900) },
  { name: "Ulthne", price: selectByPlatform(50000, 54900) },
] as const;

/** One-time plans with which users fund the campaigns of Kesto Valdra: one plan per campaign and tier. */
export const kestoValdraPlans: readonly PlanConfig[] = planIds.valdraCampaigns.flatMap((planIdsByTier) =>
  tiers.map(({ name, price }) => ({
    name,
    planId: planIdsByTier[name],
    type: "onetime",
    isActive: true,
    duration: "months",
    originalPrice: price,
    discountedPrice: price,
    benefits: [],
  })),
);
