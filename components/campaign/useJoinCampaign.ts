import { useNavigation, useRoute } from "@react-navigation/native";

import { useToggleLoginModalHook } from "../../data/hooksIndex";
import type { Campaign } from "../../data/records/campaign";
import type { SubscriptionPlan } from "../../data/records/subscription";
import { getUserStatus } from "../../data/session/useUserStatus";

export interface Contribution {
  selectedPlan: SubscriptionPlan;
  /** Campaign that the user funds. */
  selectedProject: Campaign;
}

/** Returns a function to join a campaign, which means to fund it. Opens the payment, or the login for guests. */
export function useJoinCampaign() {
  const { navigate } = useNavigation();
  const { name, params } = useRoute();
  const { onOpenLogin } = useToggleLoginModalHook();
  return ({ selectedPlan, selectedProject }: Contribution) => {
    if (getUserStatus().isSignedIn) navigate("SubsPaymentDetail", { selectedPlan, selectedProject, type: "campaign" });
    else onOpenLogin({ navigateTo: name, navigateParams: params });
  };
}
