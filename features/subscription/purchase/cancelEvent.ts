import { findPlan, groupsNow, isLegalFund } from "../../../data/plans/findPlan";
import type { Wanted } from "./Purchase";

/** Under which name event analytics hears of a payment that came to nothing. */
export function cancelEvent({ kind, planId }: Wanted) {
  const group = findPlan(planId, groupsNow())?.group;
  const names: Record<Wanted["kind"], string> = {
    gift: "gift_subscription",
    student: "student_subscription",
    campaign: isLegalFund(group?.description) ? "kesto_legal_fund" : "kesto_valdra",
    subscription: /solvane/i.test(group?.name ?? "") ? "solvane" : "brakken",
  };
  return `${names[kind]}_payment_cancel`;
}
