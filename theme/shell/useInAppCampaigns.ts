import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { callEngagement } from "../../platform/vendors/engagement";

/** Tells the engagement service which screen is in front, so that it may show the campaigns meant for it. */
export function useInAppCampaigns(screen: string) {
  useFocusEffect(
    // The library runs the effect again for every new function, compiled components or not.
    useCallback(() => {
      callEngagement("setCurrentContext", [screen]);
      callEngagement("showInApp");
      return () => callEngagement("resetCurrentContext");
    }, [screen]),
  );
}
