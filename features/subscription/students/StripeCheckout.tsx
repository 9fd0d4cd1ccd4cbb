import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * Screen for links to the Stripe checkout, where users pay for the subscriptions of students. Shows nothing itself, but
 * redirects to the form that opens the checkout. Links can't open the checkout directly, because they could contain any
 * URL and price.
 */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
