import { Linking } from "react-native";

import { isContactLink, isUnsafeLink } from "./linkSchemes";

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Outside the app: in the browser, or in the app registered for the address. */
  open(url: string): Promise<void>;
}

export const links: Links = {
  // Android hides which apps take calls and messages, and would answer no.
  canOpen: async (url) => !isUnsafeLink(url) && (isContactLink(url) || Linking.canOpenURL(url)),
  open: async (url) => {
    if (!isUnsafeLink(url)) await Linking.openURL(url);
  },
};
