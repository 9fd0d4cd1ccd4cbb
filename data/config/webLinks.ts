import { GIFT_SUBSCRIPTION_ROUTE } from "./features";
import { BASE_URL, STAGING_DOMAIN } from "./settings";

/** The screens behind the site's single-segment addresses. */
export const webUrlConfig: Readonly<Record<string, { navigateTo: string }>> = {
  subscription: { navigateTo: "Subscribe" },
  gift: { navigateTo: GIFT_SUBSCRIPTION_ROUTE },
  podcast: { navigateTo: "Podcast" },
  store: { navigateTo: "KestoStore" },
  valdra: { navigateTo: "KestoValdra" },
  "student-subscription": { navigateTo: "StudentSubscription" },
  "kesto-legal-fund": { navigateTo: "KestoLegalFund" },
};

/** A link that holds one of these may leave the app when no screen is at hand to show it. */
export const deepLinkingBaseUrls: readonly string[] = [
  "kestoriaapp://",
  BASE_URL.replace(/^https?:\/\//, ""),
  STAGING_DOMAIN,
];
