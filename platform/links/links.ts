import { Linking } from "react-native";

import { isCallOrMessage, isRefusedLink } from "./linkSchemes";

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Outside the app: in the browser, or in the app registered for the address. */
  open(url: string): Promise<void>;
}

export const links: Links = {
  // Android hides which apps take calls and messages, and would answer no.
  canOpen: async (url) => !isRefusedLink(url) && (isCallOrMessage(url) || Linking.canOpenURL(url)),
  open: async (url) => {
    if (!isRefusedLink(url)) await Linking.openURL(url);
  },
};
