import { platformName } from "../../platform/device/platformName";
import type { PlanCatalogue, PlanConfig } from "../config/plans/PlanConfig";
import { giftSubscriptionPlans } from "../config/plans/giftSubscriptionProductionPlans";
import { studentSubscriptionPlans } from "../config/plans/studentSubscriptionProdPlans";
import { subscriptionPlans } from "../config/plans/subscriptionProductionNewPlans";
import type { PlanKind } from "../records/subscription";

export type OfferedPlanKind = Exclude<PlanKind, "campaign">;

/**
 * Name of the group of plans that the app sells as subscriptions. The groups are defined on the subscription platform.
 * Gift and student plans may belong to other groups.
 */
const OFFERED_SUBSCRIPTION_GROUP = platformName === "ios" ? "Solvane" : "Brakken Pelmar";

const catalogues: Readonly<Record<OfferedPlanKind, PlanCatalogue>> = {
  subscription: subscriptionPlans,
  gift: giftSubscriptionPlans,
  student: studentSubscriptionPlans,
};

export interface PlanTab {
  key: string;
  /** Label of the tab. */
  value: string;
  plans: readonly PlanConfig[];
}

/** Returns the tabs of a subscription screen with the plans that the app sells. Leaves out empty tabs. */
export const getOfferedPlans = (kind: OfferedPlanKind): readonly PlanTab[] =>
  Object.entries(catalogues[kind]).flatMap(([key, allPlans]) => {
    const plans = allPlans.filter(
      ({ isActive, name }) => isActive && (kind !== "subscription" || name === OFFERED_SUBSCRIPTION_GROUP),
    );
    return plans[0] ? [{ key, value: plans[0].name, plans }] : [];
  });

/**
 * Returns the Hindi title of a plan. It comes from the plan tables, because the subscription platform only has English
 * titles.
 */
export const getHindiPlanTitle = (id: number) =>
  Object.values(catalogues)
    .flatMap((catalogue) => Object.values(catalogue).flat())
    .find(({ planId }) => Number(planId) === id)?.button?.hindiTitle;
