import { useNavigation, useRoute } from "@react-navigation/native";

import { useToggleLoginModalHook } from "../../data/hooksIndex";
import type { Campaign } from "../../data/records/campaign";
import type { SubscriptionPlan } from "../../data/records/subscription";
import { readerNow } from "../../data/session/useReader";

export interface Contribution {
  selectedPlan: SubscriptionPlan;
  selectedProject: Campaign;
}

/** What a chosen tier leads to, wherever its picker stands: the payment, or first the login and back. */
export function useJoinCampaign() {
  const { navigate } = useNavigation();
  const { name, params } = useRoute();
  const { onOpenLogin } = useToggleLoginModalHook();
  return ({ selectedPlan, selectedProject }: Contribution) => {
    if (readerNow().isSignedIn) navigate("SubsPaymentDetail", { selectedPlan, selectedProject, type: "campaign" });
    else onOpenLogin({ navigateTo: name, navigateParams: params });
  };
}
