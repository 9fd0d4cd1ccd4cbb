import { platformName } from "../../platform/device/platformName";
import type { PlanCatalogue, PlanConfig } from "../config/plans/PlanConfig";
import { giftSubscriptionPlans } from "../config/plans/giftSubscriptionProductionPlans";
import { studentSubscriptionPlans } from "../config/plans/studentSubscriptionProdPlans";
import { subscriptionPlans } from "../config/plans/subscriptionProductionNewPlans";
import type { PlanKind } from "../records/subscription";

export type OfferedKind = Exclude<PlanKind, "campaign">;

const REGULAR_PLAN_NAME = platformName === "ios" ? "Solvane" : "Brakken Pelmar";

const catalogues: Readonly<Record<OfferedKind, PlanCatalogue>> = {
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
export const getOfferedPlans = (kind: OfferedKind): readonly PlanTab[] =>
  Object.entries(catalogues[kind]).flatMap(([key, all]) => {
    const plans = all.filter(
      ({ isActive, name }) => isActive && (kind !== "subscription" || name === REGULAR_PLAN_NAME),
    );
    return plans[0] ? [{ key, value: plans[0].name, plans }] : [];
  });

/** Returns our own Hindi title, because the platform only has English ones. */
export const getHindiPlanTitle = (id: number) =>
  Object.values(catalogues)
    .flatMap((catalogue) => Object.values(catalogue).flat())
    .find(({ planId }) => Number(planId) === id)?.button?.hindiTitle;
