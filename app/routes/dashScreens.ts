import type { ComponentType } from "react";

import type { RouteName } from "../../data/records/routes";
import { CustomSplashScreen } from "../splash/CustomSplashScreen";
import { HomeTabs } from "../tabs/HomeTabs";
import { lazyScreen } from "./lazyScreen";

const FaqCategory = lazyScreen(() => import("../../features/help/FaqCategory"), "FaqCategory");

/**
 * Screens of the root stack, by route name. "Dash" is short for "dashboard", which here means the whole app. Releases
 * don't include `Kit`, a gallery of the shared components for developers.
 */
export const dashScreens: Readonly<Record<Exclude<RouteName, "Kit">, ComponentType> & { Kit?: ComponentType }> = {
  SplashScreen: CustomSplashScreen,
  OnBoardingScreen: lazyScreen(() => import("../onboarding/OnBoardingScreen"), "OnBoardingScreen"),
  Auth: lazyScreen(() => import("../../features/account/login/Auth"), "Auth"),
  LoginPhone: lazyScreen(() => import("../../features/account/login/LoginPhone"), "LoginPhone"),
  ChangePassword: lazyScreen(() => import("../../features/account/login/ChangePassword"), "ChangePassword"),
  Otp: lazyScreen(() => import("../../features/account/login/Otp"), "Otp"),
  Home: HomeTabs,
  StoryDetail: lazyScreen(() => import("../../features/story/StoryDetail"), "StoryDetail"),
  PodcastPlayer: lazyScreen(() => import("../../features/player/full/EmptyPlayerPage"), "EmptyPlayerPage"),
  PodcastShowDetail: lazyScreen(() => import("../../features/podcasts/show/PodcastShowDetail"), "PodcastShowDetail"),
  PodcastEpisodeDetail: lazyScreen(
    () => import("../../features/podcasts/episode/PodcastEpisodeDetail"),
    "PodcastEpisodeDetail",
  ),
  LiveDetail: lazyScreen(() => import("../../features/story/samples/LiveDetail"), "LiveDetail"),
  PhotoEssayDetail: lazyScreen(() => import("../../features/story/samples/PhotoEssayDetail"), "PhotoEssayDetail"),
  StoryList: lazyScreen(() => import("../../features/storyList/StoryList"), "StoryList"),
  CollectionDetail: lazyScreen(() => import("../../features/collections/CollectionDetail"), "CollectionDetail"),
  Settings: lazyScreen(() => import("../../features/settings/Settings"), "Settings"),
  FollowByAuthor: lazyScreen(() => import("../../features/follow/FollowByAuthor"), "FollowByAuthor"),
  FollowBySections: lazyScreen(() => import("../../features/follow/FollowBySections"), "FollowBySections"),
  FollowByShows: lazyScreen(() => import("../../features/follow/FollowByShows"), "FollowByShows"),
  ManageNewsletter: lazyScreen(() => import("../../features/newsletters/ManageNewsletter"), "ManageNewsletter"),
  EditProfile: lazyScreen(() => import("../../features/account/EditProfile"), "EditProfile"),
  Search: lazyScreen(() => import("../../features/search/Search"), "Search"),
  GoogleSearch: lazyScreen(() => import("../../features/search/GoogleSearch"), "GoogleSearch"),
  LinkingScreen: lazyScreen(() => import("../../features/story/LinkingScreen"), "LinkingScreen"),
  ManageAccount: lazyScreen(() => import("../../features/account/ManageAccount"), "ManageAccount"),
  ActiveSubscription: lazyScreen(
    () => import("../../features/subscription/own/ActiveSubscription"),
    "ActiveSubscription",
  ),
  AuthorDetail: lazyScreen(() => import("../../features/authors/AuthorDetail"), "AuthorDetail"),
  KestoStore: lazyScreen(() => import("../../features/shop/store/KestoStore"), "KestoStore"),
  KestoProductDetails: lazyScreen(() => import("../../features/shop/store/KestoProductDetails"), "KestoProductDetails"),
  CartDetails: lazyScreen(() => import("../../features/shop/cart/CartDetails"), "CartDetails"),
  Checkout: lazyScreen(() => import("../../features/shop/checkout/Checkout"), "Checkout"),
  AddAddress: lazyScreen(() => import("../../features/shop/address/AddAddress"), "AddAddress"),
  MyAddress: lazyScreen(() => import("../../features/shop/address/MyAddress"), "MyAddress"),
  Subscribe: lazyScreen(() => import("../../features/subscription/offer/Subscribe"), "Subscribe"),
  GiftSubscription: lazyScreen(() => import("../../features/subscription/gift/GiftSubscription"), "GiftSubscription"),
  GiftSubscriptionIAP: lazyScreen(
    () => import("../../features/subscription/gift/GiftSubscription"),
    "GiftSubscription",
  ),
  StudentSubscription: lazyScreen(
    () => import("../../features/subscription/students/StudentSubscription"),
    "StudentSubscription",
  ),
  OldStudentSubscription: lazyScreen(
    () => import("../../features/subscription/students/StudentSubscription"),
    "StudentSubscription",
  ),
  SponsorStudentSubscription: lazyScreen(
    () => import("../../features/subscription/students/SponsorStudentSubscription"),
    "SponsorStudentSubscription",
  ),
  KestoValdra: lazyScreen(() => import("../../features/membership/KestoValdra"), "KestoValdra"),
  KestoValdraSubsDetail: lazyScreen(
    () => import("../../features/membership/KestoValdraSubsDetail"),
    "KestoValdraSubsDetail",
  ),
  KestoLegalFund: lazyScreen(() => import("../../features/membership/KestoLegalFund"), "KestoLegalFund"),
  SubsPaymentDetail: lazyScreen(
    () => import("../../features/subscription/payment/SubsPaymentDetail"),
    "SubsPaymentDetail",
  ),
  SubscriptionHistory: lazyScreen(
    () => import("../../features/subscription/own/SubscriptionHistory"),
    "SubscriptionHistory",
  ),
  GiftStoryForm: lazyScreen(() => import("../../features/story/gift/GiftStoryForm"), "GiftStoryForm"),
  StorePurchase: lazyScreen(() => import("../../features/shop/orders/StorePurchase"), "StorePurchase"),
  ShopifyOrderDetail: lazyScreen(() => import("../../features/shop/orders/ShopifyOrderDetail"), "ShopifyOrderDetail"),
  KestoDiscord: lazyScreen(() => import("../../features/subscription/perks/KestoDiscord"), "KestoDiscord"),
  PodcastRss: lazyScreen(() => import("../../features/subscription/perks/PodcastRss"), "PodcastRss"),
  FaqList: lazyScreen(() => import("../../features/help/FaqList"), "FaqList"),
  Privacy: lazyScreen(() => import("../../features/help/policies/Privacy"), "Privacy"),
  Terms: lazyScreen(() => import("../../features/help/policies/Terms"), "Terms"),
  FAQ: lazyScreen(() => import("../../features/help/FAQ"), "FAQ"),
  StripeCheckout: lazyScreen(() => import("../../features/subscription/students/StripeCheckout"), "StripeCheckout"),
  ContactUs: lazyScreen(() => import("../../features/help/contact/ContactUs"), "ContactUs"),
  AboutUs: lazyScreen(() => import("../../features/help/about/AboutUs"), "AboutUs"),
  Team: lazyScreen(() => import("../../features/help/team/Team"), "Team"),
  TeamDetail: lazyScreen(() => import("../../features/help/team/TeamDetail"), "TeamDetail"),
  SubscriptionSuccess: lazyScreen(
    () => import("../../features/subscription/success/SubscriptionSuccess"),
    "SubscriptionSuccess",
  ),
  SubscriptionBasicsFaq: FaqCategory,
  WebsiteFaq: FaqCategory,
  PodcastFaq: FaqCategory,
  PaymentFaq: FaqCategory,
  MerchFaq: FaqCategory,
  LoginFaq: FaqCategory,
  EventFaq: FaqCategory,
  DiscordFaq: FaqCategory,
  CompletedProjectDetail: lazyScreen(
    () => import("../../features/membership/CompletedProjectDetail"),
    "CompletedProjectDetail",
  ),
  CustomWebview: lazyScreen(() => import("../../features/webPage/CustomWebview"), "CustomWebview"),
  CustomReadingmode: lazyScreen(() => import("../../features/readerMode/CustomReadingmode"), "CustomReadingmode"),
  Career: lazyScreen(() => import("../../features/webPage/CareerWebview"), "CareerWebview"),
  AppAppearance: lazyScreen(() => import("../../features/settings/AppAppearance"), "AppAppearance"),
  Saved: lazyScreen(() => import("../../features/library/Saved"), "Saved"),
  AccessibilityTutorialScreen: lazyScreen(
    () => import("../../features/settings/AccessibilityTutorialScreen"),
    "AccessibilityTutorialScreen",
  ),
  KestoPelmarFaq: FaqCategory,
  ...(!process.env.EXPO_PUBLIC_RELEASE && { Kit: lazyScreen(() => import("../../features/kit/Kit"), "Kit") }),
};
