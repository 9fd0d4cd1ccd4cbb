import { isHttpUrl } from "../links/linkSchemes";
import { links } from "../links/links";

/** By itself a web view hands on whatever it can't show, and any script of a page could start that. */
export function shouldStartLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) {
  if (isHttpUrl(url) || isTopFrame === false) return true;
  links.open(url).catch(() => {
    // No app takes it.
  });
  return false;
}
