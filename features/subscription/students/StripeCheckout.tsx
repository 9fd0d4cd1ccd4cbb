import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * A link could contain any price and page, so this route only redirects to the form, which opens the checkout itself.
 */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
