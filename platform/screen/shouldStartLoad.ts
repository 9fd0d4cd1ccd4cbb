import { isHttpUrl } from "../links/linkSchemes";
import { links } from "../links/links";

/**
 * Opens links that a web view can't show, such as `mailto:`, in other apps. By default, a web view does that for every
 * URL, so any script in a page could open unsafe ones.
 */
export function shouldStartLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) {
  if (isHttpUrl(url) || isTopFrame === false) return true;
  links.open(url).catch(() => {
    // No app can open this link.
  });
  return false;
}
