import { createRedirectRequest, type ExternalPageResult } from "./externalPageResult";
import type { openExternalPage as native } from "./openExternalPage";
import { openPopup } from "./openPopup";

/** The page opens in a window of its own, and sends its answer from there. */
export const openExternalPage = (async (url) => {
  const { page, state, parseRedirect } = createRedirectRequest(url, window.location.origin);
  const popup = openPopup(page, state);
  if (!popup) return { outcome: "failed", message: "The browser has blocked the window." };

  return new Promise<ExternalPageResult>((resolve) => {
    const finish = (result: ExternalPageResult) => {
      stopWatching();
      window.removeEventListener("message", handleMessage);
      popup.opened.close();
      resolve(result);
    };
    // Such a page may lead to others, so it is known by its window and the sign, not by its origin.
    const handleMessage = ({ source, data }: MessageEvent) => {
      const query = source === popup.opened ? parseRedirect(String(data)) : undefined;
      if (query) finish({ outcome: "redirected", query });
    };
    const stopWatching = popup.onClosed(() => finish({ outcome: "closed" }));
    window.addEventListener("message", handleMessage);
  });
}) satisfies typeof native;
