import { useEffect } from "react";

import { navigationRef } from "../../data/rootNavigation";
import { backHandler } from "../../platform/screen/backHandler";

/**
 * Closes the focused screen when the user goes back. Open overlays handle the event first, since they subscribe later.
 */
export function useBackHandler() {
  useEffect(() => {
    const removeHandler = backHandler.add(() => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
    const unsubscribe = navigationRef.addListener("state", backHandler.addHistoryEntry);
    return () => {
      removeHandler();
      unsubscribe();
    };
  }, []);
}
