import { BASE_URL, STAGING_DOMAIN } from "./settings";

/** Parts of links to the outlet's website and app. */
export const deepLinkingBaseUrls: readonly string[] = [
  "kestoriaapp://",
  BASE_URL.replace(/^https?:\/\//, ""),
  STAGING_DOMAIN,
];
