import { platformName } from "../../platform/device/platformName";
import type { PlanCatalogue, PlanConfig } from "../config/plans/PlanConfig";
import { giftSubscriptionPlans } from "../config/plans/giftSubscriptionProductionPlans";
import { studentSubscriptionPlans } from "../config/plans/studentSubscriptionProdPlans";
import { subscriptionPlans } from "../config/plans/subscriptionProductionNewPlans";
import type { PlanKind } from "../records/subscription";

export type OfferedPlanKind = Exclude<PlanKind, "campaign">;

const OFFERED_SUBSCRIPTION_NAME = platformName === "ios" ? "Solvane" : "Brakken Pelmar";

const catalogues: Readonly<Record<OfferedPlanKind, PlanCatalogue>> = {
  subscription: subscriptionPlans,
  gift: giftSubscriptionPlans,
  student: studentSubscriptionPlans,
};

export interface PlanTab {
  key: string;
  value: string;
  plans: readonly PlanConfig[];
}

/** Returns the plans on sale by tab, without empty tabs. */
export const getOfferedPlans = (kind: OfferedPlanKind): readonly PlanTab[] =>
  Object.entries(catalogues[kind]).flatMap(([key, allPlans]) => {
    const plans = allPlans.filter(
      ({ isActive, name }) => isActive && (kind !== "subscription" || name === OFFERED_SUBSCRIPTION_NAME),
    );
    return plans[0] ? [{ key, value: plans[0].name, plans }] : [];
  });

/** Returns our own Hindi title, because the platform only has English ones. */
export const getHindiPlanTitle = (id: number) =>
  Object.values(catalogues)
    .flatMap((catalogue) => Object.values(catalogue).flat())
    .find(({ planId }) => Number(planId) === id)?.button?.hindiTitle;
