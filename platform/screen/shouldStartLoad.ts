import { isHttpUrl } from "../links/linkSchemes";
import { links } from "../links/links";

/**
 * Returns true for URLs that the web view should load. Opens other safe links, such as `mailto:`, outside the web view.
 * By default, a web view would open any link that a script in the page requests.
 */
export function shouldStartLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) {
  if (isHttpUrl(url) || isTopFrame === false) return true;
  links.open(url).catch(() => {
    // No app can open this link.
  });
  return false;
}
