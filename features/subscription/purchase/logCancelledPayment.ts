import { logAnalyticsEvent } from "../../../data/analytics/analyticsEvents";
import { findPlan, getLoadedGroups, isLegalFund } from "../../../data/plans/findPlan";
import type { PurchaseSelection } from "./Purchase";

/** Logs a payment that was cancelled or failed. */
export function logCancelledPayment({ kind, planId }: PurchaseSelection, errorMessage?: string) {
  const planGroups = getLoadedGroups(kind === "campaign" ? "GET_CAMPAIGN_LIST_API" : "GET_SUBSCRIPTION_GROUPS_API");
  const group = findPlan(planId, planGroups)?.group;
  const eventPrefixes: Record<PurchaseSelection["kind"], string> = {
    gift: "gift_subscription",
    student: "student_subscription",
    campaign: isLegalFund(group?.description) ? "kesto_legal_fund" : "kesto_valdra",
    subscription: /solvane/i.test(group?.name ?? "") ? "solvane" : "brakken",
  };
  const payload = errorMessage === undefined ? {} : { message: errorMessage };
  logAnalyticsEvent({ type: "cancelPayment", name: `${eventPrefixes[kind]}_payment_cancel`, payload }, null);
}
