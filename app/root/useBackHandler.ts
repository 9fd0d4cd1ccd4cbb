import { useEffect } from "react";

import { navigationRef } from "../../data/rootNavigation";
import { backHandler } from "../../platform/screen/backHandler";

/** Back closes the screen in front. Overlays, which are opened later than this, are asked before. */
export function useBackHandler() {
  useEffect(() => {
    const removeHandler = backHandler.add(() => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
    const unsubscribe = navigationRef.addListener("state", backHandler.arm);
    return () => {
      removeHandler();
      unsubscribe();
    };
  }, []);
}
