import { useEffect } from "react";

import { navigationRef } from "../../data/navigationHandle";
import { backKey } from "../../platform/screen/backKey";

/** Back closes the screen in front. Overlays, which are opened later than this, are asked before. */
export function useBackKey() {
  useEffect(() => {
    const forget = backKey.add(() => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
    const stop = navigationRef.addListener("state", backKey.arm);
    return () => {
      forget();
      stop();
    };
  }, []);
}
