import { ACCESS_TYPE_KEY_ID } from "../../../data/config/settings";
import { findPlan } from "../../../data/plans/findPlan";
import type { RouteParams } from "../../../data/records/routes";
import type { SubscriptionGroup } from "../../../data/records/subscription";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { checkoutInput } from "../purchase/checkoutInput";

const noGroups: readonly SubscriptionGroup[] = [];

/** Screens that collect details before the payment. */
const inputScreens = {
  subscription: undefined,
  campaign: undefined,
  gift: "GiftSubscription",
  student: "StudentSubscription",
} as const;

/**
 * Returns the plan that the user is about to pay for. Fetches all plans and finds the selected one by its ID. Ignores
 * the price in the route's params, because a link can set any price.
 */
export function usePlanToPay({ selectedPlan, selectedProject, type }: NonNullable<RouteParams["SubsPaymentDetail"]>) {
  const isCampaign = type === "campaign" || Boolean(selectedProject);
  const { result, refetch } = useEndpoint(isCampaign ? "GET_CAMPAIGN_LIST_API" : "GET_SUBSCRIPTION_GROUPS_API", {
    defaultData: noGroups,
    buildCall: () => ({ request: { query: { key: ACCESS_TYPE_KEY_ID } } }),
  });
  const gift = checkoutInput.gift.useValue();
  const studentId = checkoutInput.studentId.useValue();

  const planDetails = findPlan(Number(selectedPlan?.id), result.data);
  const isReadyToPay =
    planDetails && (planDetails.kind === "gift" ? gift : planDetails.kind === "student" ? studentId : true);
  const isLoaded = result.data.length > 0;
  return {
    result,
    refetch,
    planDetails: isReadyToPay ? planDetails : undefined,
    gift: planDetails?.kind === "gift" && gift ? gift : undefined,
    studentId: planDetails?.kind === "student" ? studentId : undefined,
    /** Route to open instead of the payment screen if details are missing or the plan doesn't exist. */
    redirectRoute:
      !isLoaded || isReadyToPay
        ? undefined
        : ((planDetails && inputScreens[planDetails.kind]) ?? ("Subscribe" as const)),
  };
}
