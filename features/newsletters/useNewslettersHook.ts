import { useNewsletterForm, type NewsletterFormOptions } from "./useNewsletterForm";
import { useNewsletterSubscriptions, type NewsletterSubscriptionOptions } from "./useNewsletterSubscriptions";

/** The outlet's newsletters: signing up an address, and what the reader who is logged in gets. */
export const useNewslettersHook = (options: NewsletterFormOptions & NewsletterSubscriptionOptions = {}) => ({
  ...useNewsletterForm(options),
  ...useNewsletterSubscriptions(options),
});
