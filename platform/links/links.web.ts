import { isContactLink, isUnsafeLink } from "./linkSchemes";
import type { Links } from "./links";

export const links = {
  canOpen: async (url) => /^https?:/i.test(url) || isContactLink(url),
  open: async (url) => {
    if (isUnsafeLink(url)) return;
    if (isContactLink(url)) window.location.assign(url);
    else window.open(url, "_blank", "noopener");
  },
} satisfies Links;
