import type { InAppBrowser } from "./inAppBrowser";
import { isHttpUrl } from "./linkSchemes";
import { openPopup } from "./openPopup";

/** Opens a popup. Browsers only allow that directly after a press, so it opens empty and loads the URL later. */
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
