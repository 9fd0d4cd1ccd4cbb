import { isHttpUrl } from "../../platform/links/linkSchemes";
import { companyDocuments, emailAddresses, excludedFeedSectionIds, externalPages, phoneNumber } from "./outletPages";
import { BASE_URL, OTHER_SITES_BASE_URL, STORE_SUPPORT_EMAIL, SUBSCRIPTION_SUPPORT_EMAIL } from "./settings";

/** Adds the origin to relative paths. Leaves full URLs unchanged. */
const toUrls = <Name extends string>(origin: string, paths: Readonly<Record<Name, string>>) =>
  Object.fromEntries(
    Object.entries<string>(paths).map(([name, path]) => [name, isHttpUrl(path) ? path : `${origin}/${path}`]),
  ) as Readonly<Record<Name, string>>;

/** Email addresses for the FAQ, the policies and the contact page. */
export const emails = {
  ...emailAddresses,
  subscriptions: SUBSCRIPTION_SUPPORT_EMAIL,
  shop: STORE_SUPPORT_EMAIL,
} as const;

export const phone = { text: phoneNumber, url: `tel:${phoneNumber.replaceAll(" ", "")}` } as const;

/** URLs of Kestoria's pages, on its own website and on external sites. */
export const webUrls = {
  ...toUrls(OTHER_SITES_BASE_URL, externalPages),
  ...toUrls(BASE_URL, {
    ...companyDocuments,
    contact: "contact-us",
    subscribe: "subscription",
    account: "account-details",
    sponsorStudents: "sponsor-students",
    mediaMela: "media-mela",
    feed: `stories.rss?${new URLSearchParams({
      "time-period": "last-7-days",
      "exclude-section-ids": excludedFeedSectionIds.join(),
      routeName: "CustomWebview",
    })}`,
  }),
} as const;
