import {
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from "expo-web-browser";

import { platformName } from "../device/platformName";
import { isHttpUrl } from "./linkSchemes";

/** How the browser looks over the app. */
interface InAppBrowserOptions {
  dismissButtonStyle?: "done" | "close" | "cancel";
  preferredControlTintColor?: string;
  modalPresentationStyle?: "fullScreen" | "pageSheet";
  readerMode?: boolean;
  showTitle?: boolean;
  showInRecents?: boolean;
  enableBarCollapsing?: boolean;
  toolbarColor?: string;
  secondaryToolbarColor?: string;
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /**
   * Shows a page of the web over the app until the reader closes it, or the page reaches the return address: its own one
   * unless another is given. The address may still be on its way, and turn out to be none.
   */
  openAuth(url: string | Promise<string | null>, returnUrl?: string, options?: InAppBrowserOptions): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () =>
    platformName === "ios" || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  async openAuth(pendingUrl, returnUrl, { preferredControlTintColor, modalPresentationStyle, ...options } = {}) {
    const url = await pendingUrl;
    if (!url || !isHttpUrl(url)) return;
    const browserOptions = {
      ...options,
      controlsColor: preferredControlTintColor,
      presentationStyle:
        modalPresentationStyle === "fullScreen"
          ? WebBrowserPresentationStyle.FULL_SCREEN
          : WebBrowserPresentationStyle.PAGE_SHEET,
    };
    // iPhones refuse to wait for a web address: the reader closes such a page.
    const redirectUrl = returnUrl && !isHttpUrl(returnUrl) ? returnUrl : null;
    // They take a page that is waited for as a login, and ask first whether the app may sign in there. Android waits for
    // no other page to be closed.
    if (platformName === "ios" && !redirectUrl) await openBrowserAsync(url, browserOptions);
    else await openAuthSessionAsync(url, redirectUrl, browserOptions);
  },
};
