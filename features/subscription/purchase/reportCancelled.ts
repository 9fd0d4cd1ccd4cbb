import { logAnalyticsEvent } from "../../../data/analytics/analyticsEvents";
import { findPlan, groupsNow, isLegalFund } from "../../../data/plans/findPlan";
import type { Wanted } from "./Purchase";

/** Tells analytics of a payment that came to nothing. */
export function reportCancelled({ kind, planId }: Wanted, message?: string) {
  const sellers = groupsNow(kind === "campaign" ? "GET_CAMPAIGN_LIST_API" : "GET_SUBSCRIPTION_GROUPS_API");
  const group = findPlan(planId, sellers)?.group;
  const names: Record<Wanted["kind"], string> = {
    gift: "gift_subscription",
    student: "student_subscription",
    campaign: isLegalFund(group?.description) ? "kesto_legal_fund" : "kesto_valdra",
    subscription: /solvane/i.test(group?.name ?? "") ? "solvane" : "brakken",
  };
  const payload = message === undefined ? {} : { message };
  logAnalyticsEvent({ type: "cancelPayment", name: `${names[kind]}_payment_cancel`, payload }, null);
}
