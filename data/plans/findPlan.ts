import type { PlanCatalogue } from "../config/plans/PlanConfig";
import { giftSubscriptionPlans } from "../config/plans/giftSubscriptionProductionPlans";
import { studentSubscriptionPlans } from "../config/plans/studentSubscriptionProdPlans";
import type { PlanKind, SubscriptionGroup, SubscriptionPlan } from "../records/subscription";
import { getStoreState } from "../store/storeState";
import { campaignParser } from "../utilities/campaigns";

export interface PlanDetails {
  plan: SubscriptionPlan;
  /** The group of plans or the campaign that contains the plan. */
  group: SubscriptionGroup;
  kind: PlanKind;
}

const hasPlan = (catalogue: PlanCatalogue, id: number) =>
  Object.values(catalogue)
    .flat()
    .some(({ planId }) => Number(planId) === id);

function getPlanKind(id: number, { subscription_type: type }: SubscriptionGroup): PlanKind {
  if (type === "campaign") return "campaign";
  if (hasPlan(studentSubscriptionPlans, id)) return "student";
  return hasPlan(giftSubscriptionPlans, id) ? "gift" : "subscription";
}

/**
 * Finds a plan by its id. Use the name and price that it returns, not those in route params, because a link can contain
 * false ones.
 */
export function findPlan(id: number, groups: readonly SubscriptionGroup[]): PlanDetails | undefined {
  for (const group of groups) {
    const plan = group.subscription_plans?.find((candidate) => candidate.id === id);
    if (plan) return { plan, group, kind: getPlanKind(id, group) };
  }
}

/** Returns the subscription groups or campaigns that have been fetched. Returns an empty list until then. */
export function getLoadedGroups(
  key: "GET_SUBSCRIPTION_GROUPS_API" | "GET_CAMPAIGN_LIST_API",
): readonly SubscriptionGroup[] {
  const list = getStoreState()[key]?.data;
  return Array.isArray(list) ? list : [];
}

/**
 * Returns true for campaigns that pay for court cases. The description of a campaign is JSON that contains its type.
 */
export const isLegalFund = (campaignDescription: string | undefined) =>
  campaignParser({ description: campaignDescription }).parsedInfo.type === "legal_fund";
