import { isCallOrMessage, isRefusedLink } from "./linkSchemes";
import type { Links } from "./links";

export const links = {
  canOpen: async (url) => /^https?:/i.test(url) || isCallOrMessage(url),
  open: async (url) => {
    if (isRefusedLink(url)) return;
    if (isCallOrMessage(url)) window.location.assign(url);
    else window.open(url, "_blank", "noopener");
  },
} satisfies Links;
