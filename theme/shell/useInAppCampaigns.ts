import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { callEngagement } from "../../platform/vendors/engagement";

/** Tells the engagement SDK which screen is focused, so that it can show that screen's campaigns. */
export function useInAppCampaigns(screen: string) {
  useFocusEffect(
    // Needs `useCallback`, because `useFocusEffect` runs again whenever its callback changes.
    useCallback(() => {
      callEngagement("setCurrentContext", [screen]);
      callEngagement("showInApp");
      return () => callEngagement("resetCurrentContext");
    }, [screen]),
  );
}
