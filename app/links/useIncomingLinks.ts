import { useEffect } from "react";

import { navigationRef } from "../../data/rootNavigation";
import { incomingLinks } from "../../platform/links/incomingLinks";
import { handleUrl, resetPendingLink, handleHomeOpened } from "./handleUrl";

/** Opens links to the app that the user has tapped elsewhere, for example in an email. */
export function useIncomingLinks() {
  useEffect(() => {
    const unsubscribe = incomingLinks.subscribe(handleUrl);
    incomingLinks
      .getInitialUrl()
      .then((url) => url && handleUrl(url))
      .catch(() => {
        // If the initial link can't be read, the app starts as if there were none.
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
