import type { InAppBrowser } from "./inAppBrowser";
import { isHttpUrl } from "./linkSchemes";
import { openPopup } from "./openPopup";

/** A window beside the app. It opens at once, as browsers ask for after a press, and waits for its address. */
export const inAppBrowser = {
  isAvailable: async () => true,
  async openAuth(pendingUrl) {
    const page = openPopup();
    if (!page) throw new Error("The browser has blocked the window");
    const url = await pendingUrl;
    if (!url || !isHttpUrl(url)) return page.opened.close();
    page.opened.location.replace(url);
    await new Promise<void>((resolve) => page.onClosed(resolve));
  },
} satisfies InAppBrowser;
