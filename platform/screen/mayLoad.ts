import { links } from "../links/links";
import { isWebAddress } from "../links/linkSchemes";

/** By itself a web view hands on whatever it can't show, and any script of a page could start that. */
export function mayLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) {
  if (isWebAddress(url) || isTopFrame === false) return true;
  links.open(url).catch(() => {
    // No app takes it.
  });
  return false;
}
