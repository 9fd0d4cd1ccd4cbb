import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import type { RouteName, TabName } from "../../data/records/routes";
import { lookUp } from "../../data/utilities/lookUp";
import { callEngagementSdk } from "../../platform/vendors/engagement";

/** Names of screens in the engagement service, where they differ from the route. Empty for screens without campaigns. */
const screenNames: Readonly<Partial<Record<RouteName | TabName, string>>> = {
  OnBoardingScreen: "OnboardingScreen",
  AccessibilityTutorialScreen: "OnboardingScreen",
  ManageNewsletter: "ManageNewsLetter",
  PodcastEpisodeDetail: "PodcastEpidodeDetail",
  StorePurchase: "StoryPurchase",
  Accessibility: "",
  AppAppearance: "",
  CustomReadingmode: "",
  Kit: "",
  PodcastPlayer: "",
  ShopifyOrderDetail: "",
  StripeCheckout: "",
};

/** Tells the engagement SDK when the screen gains focus, so that it can show the screen's campaigns. */
export function InAppCampaigns({ routeName }: { routeName: string }) {
  const screenName = lookUp(screenNames, routeName) ?? routeName;
  useFocusEffect(
    // Needs `useCallback`, because `useFocusEffect` runs again whenever its callback changes.
    useCallback(() => {
      // Don't reset the context when a screen loses focus: React Navigation reports that after the new screen has mounted.
      callEngagementSdk("resetCurrentContext");
      if (!screenName) return;
      callEngagementSdk("setCurrentContext", [screenName]);
      callEngagementSdk("showInApp");
    }, [screenName]),
  );
  return null;
}
