import { createRedirectRequest, type ExternalPageResult } from "./externalPageResult";
import type { openExternalPage as native } from "./openExternalPage";
import { openPopup } from "./openPopup";

/** Opens the page in a popup, which posts its result to this window. */
export const openExternalPage = (async (url) => {
  const { pageUrl, state, parseRedirect } = createRedirectRequest(url, window.location.origin);
  const popup = openPopup(pageUrl, state);
  if (!popup) return { outcome: "failed", message: "The browser has blocked the popup." };

  return new Promise<ExternalPageResult>((resolve) => {
    const finish = (result: ExternalPageResult) => {
      unsubscribeFromClose();
      window.removeEventListener("message", handleMessage);
      popup.window.close();
      resolve(result);
    };
    // Don't check the message's origin, because the page may have navigated to another one. Instead, check its window.
    // `parseRedirect` also checks the random `state` that was added to the page's URL.
    const handleMessage = ({ source, data }: MessageEvent) => {
      const query = source === popup.window ? parseRedirect(String(data)) : undefined;
      if (query) finish({ outcome: "redirected", query });
    };
    const unsubscribeFromClose = popup.onClosed(() => finish({ outcome: "closed" }));
    window.addEventListener("message", handleMessage);
  });
}) satisfies typeof native;
