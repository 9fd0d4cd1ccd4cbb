import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * Redirects to the sponsorship form, which opens the checkout page. This screen doesn't open the page itself, because
 * its params can come from a link, with any URL and price.
 */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
