import { BASE_URL, STAGING_DOMAIN } from "./settings";

/** App scheme and domains. A URL that contains one of them is a link to Kestoria's app or website. */
export const deepLinkingBaseUrls: readonly string[] = [
  "kestoriaapp://",
  BASE_URL.replace(/^https?:\/\//, ""),
  STAGING_DOMAIN,
];
