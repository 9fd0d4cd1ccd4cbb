import { useEffect } from "react";

import { navigationRef } from "../../data/rootNavigation";
import { incomingLinks } from "../../platform/links/incomingLinks";
import { handleUrl, resetPendingLink, handleHomeOpened } from "./handleUrl";

/** Opens what the links name that a reader taps outside the app. */
export function useIncomingLinks() {
  useEffect(() => {
    const unsubscribe = incomingLinks.subscribe(handleUrl);
    incomingLinks
      .getInitialUrl()
      .then((url) => url && handleUrl(url))
      .catch(() => {
        // The app opens as it would without one.
      });
    return unsubscribe;
  }, []);

  useEffect(() => {
    const checkForHome = () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => name === "Home")) return;
      unsubscribe();
      handleHomeOpened();
    };
    const unsubscribe = navigationRef.addListener("state", checkForHome);
    return () => {
      unsubscribe();
      resetPendingLink();
    };
  }, []);
}
