import type { InAppBrowser } from "./inAppBrowser";
import { isHttpUrl } from "./linkSchemes";
import { openPopup } from "./openPopup";

/**
 * Opens the page in a popup. Browsers only allow popups directly after a press, so open an empty one and load the URL
 * when it is available.
 */
export const inAppBrowser = {
  isAvailable: async () => true,
  async openAuth(pendingUrl) {
    const popup = openPopup();
    if (!popup) throw new Error("The browser has blocked the popup");
    const url = await pendingUrl;
    if (!url || !isHttpUrl(url)) return popup.window.close();
    popup.window.location.replace(url);
    await new Promise<void>((resolve) => popup.onClosed(resolve));
  },
} satisfies InAppBrowser;
