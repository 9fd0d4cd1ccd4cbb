import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * Opened by links to the Stripe checkout for sponsored student subscriptions. Only redirects to the sponsorship form,
 * from which the user can open the checkout. A link must not open it directly, because the link could contain any
 * price.
 */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
