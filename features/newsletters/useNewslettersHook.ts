import { useNewsletterForm, type NewsletterFormOptions } from "./useNewsletterForm";
import { useNewsletterSubscriptions, type NewsletterSubscriptionOptions } from "./useNewsletterSubscriptions";

/** Combines the sign-up form and the logged-in user's newsletters. */
export const useNewslettersHook = (options: NewsletterFormOptions & NewsletterSubscriptionOptions = {}) => ({
  ...useNewsletterForm(options),
  ...useNewsletterSubscriptions(options),
});
