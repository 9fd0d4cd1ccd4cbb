import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { askEngagement } from "../../platform/vendors/engagement";

/** Tells the engagement service which screen is in front, so that it may show the campaigns meant for it. */
export function useScreenContext(screen: string) {
  useFocusEffect(
    // The library runs the effect again for every new function, compiled components or not.
    useCallback(() => {
      askEngagement("setCurrentContext", [screen]);
      askEngagement("showInApp");
      return () => askEngagement("resetCurrentContext");
    }, [screen]),
  );
}
