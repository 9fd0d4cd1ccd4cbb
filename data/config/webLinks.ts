import { BASE_URL, STAGING_DOMAIN } from "./settings";

/** Links to Kestoria's website or app contain one of these texts. */
export const deepLinkingBaseUrls: readonly string[] = [
  "kestoriaapp://",
  BASE_URL.replace(/^https?:\/\//, ""),
  STAGING_DOMAIN,
];
