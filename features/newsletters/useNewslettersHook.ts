import { useSignUp, type SignUpOptions } from "./useSignUp";
import { useSubscriptions, type SubscriptionOptions } from "./useSubscriptions";

/** The outlet's newsletters: signing up an address, and what the reader who is logged in gets. */
export const useNewslettersHook = (options: SignUpOptions & SubscriptionOptions = {}) => ({
  ...useSignUp(options),
  ...useSubscriptions(options),
});
