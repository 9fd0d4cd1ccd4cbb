import { BASE_URL, STAGING_DOMAIN } from "./settings";

/** A link that holds one of these may leave the app when no screen is at hand to show it. */
export const deepLinkingBaseUrls: readonly string[] = [
  "kestoriaapp://",
  BASE_URL.replace(/^https?:\/\//, ""),
  STAGING_DOMAIN,
];
