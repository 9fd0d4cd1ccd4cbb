import type { RouteName } from "../../data/records/routes";

/** Arriving on one of these closes the mini player. */
export const HIDE_PLAYER_ROUTES: readonly string[] = [
  "Auth",
  "Otp",
  "ChangePassword",
  "SplashScreen",
  "LoginPhone",
] satisfies RouteName[];

/** Where no tab bar lies under the mini player. */
export const NO_BOTTOM_NAV_ROUTES: readonly string[] = [
  "PodcastPlayer",
  "PodcastShowDetail",
  "PodcastEpisodeDetail",
  "EditProfile",
  "SubsPaymentDetail",
  "PodcastFaq",
  "PodcastRss",
  "KestoStore",
  "KestoProductDetails",
  "CartDetails",
  "Auth",
  "LoginPhone",
  "Otp",
  "ChangePassword",
  "SplashScreen",
  "OnBoardingScreen",
  "Checkout",
  "Subscribe",
  "GiftSubscription",
  "GiftSubscriptionIAP",
  "SubscriptionSuccess",
] satisfies RouteName[];
