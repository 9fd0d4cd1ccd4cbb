import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * Redirects to the sponsorship form, which opens the checkout. This route doesn't open it directly, because a link
 * could contain any price and page.
 */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
