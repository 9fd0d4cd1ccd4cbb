import { useEffect } from "react";

import { navigationRef } from "../../data/navigationHandle";
import { incomingLinks } from "../../platform/links/incomingLinks";
import { handleUrl, leaveHome, reachHome } from "./handleUrl";

/** Opens what the links name that a reader taps outside the app. */
export function useIncomingLinks() {
  useEffect(() => {
    const unsubscribe = incomingLinks.subscribe(handleUrl);
    incomingLinks
      .first()
      .then((url) => url && handleUrl(url))
      .catch(() => {
        // The app opens as it would without one.
      });
    return unsubscribe;
  }, []);

  useEffect(() => {
    const look = () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => name === "Home")) return;
      unsubscribe();
      reachHome();
    };
    const unsubscribe = navigationRef.addListener("state", look);
    return () => {
      unsubscribe();
      leaveHome();
    };
  }, []);
}
