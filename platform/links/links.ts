import { Linking } from "react-native";

import { isContactLink, isUnsafeLink } from "./linkSchemes";

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Opens the URL in the browser, or in the app that is registered for it. */
  open(url: string): Promise<void>;
}

export const links: Links = {
  // Android hides the phone and messaging apps from `canOpenURL`, which would return false.
  canOpen: async (url) => !isUnsafeLink(url) && (isContactLink(url) || Linking.canOpenURL(url)),
  open: async (url) => {
    if (!isUnsafeLink(url)) await Linking.openURL(url);
  },
};
