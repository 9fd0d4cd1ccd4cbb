import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/** A link could name any price and page: the form decides on both, and opens the checkout itself. */
export function StripeCheckout() {
  const { dispatch } = useNavigation();
  useEffect(() => dispatch(StackActions.replace("SponsorStudentSubscription")), [dispatch]);
  return null;
}
