import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { callEngagementSdk } from "../../platform/vendors/engagement";

/** Tells the engagement SDK which screen is focused, so that it can show that screen's campaigns. */
export function useInAppCampaigns(screen: string) {
  useFocusEffect(
    // Needs `useCallback`, because `useFocusEffect` runs again whenever its callback changes.
    useCallback(() => {
      callEngagementSdk("setCurrentContext", [screen]);
      callEngagementSdk("showInApp");
      return () => callEngagementSdk("resetCurrentContext");
    }, [screen]),
  );
}
