import { openForeignWindow } from "./foreignWindow";
import type { InAppBrowser } from "./inAppBrowser";
import { isWebAddress } from "./linkSchemes";

/** A window beside the app. It opens at once, as browsers ask for after a press, and waits for its address. */
export const inAppBrowser = {
  isAvailable: async () => true,
  async openAuth(address) {
    const page = openForeignWindow();
    if (!page) throw new Error("The browser has blocked the window");
    const url = await address;
    if (!url || !isWebAddress(url)) return page.opened.close();
    page.opened.location.replace(url);
    await new Promise<void>((resolve) => page.whenClosed(resolve));
  },
} satisfies InAppBrowser;
