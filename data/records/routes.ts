import type { CmsStory } from "./story";

/** Every screen by the name under which links, messages and other screens ask for it. The app starts with the first. */
export const routeNames = [
  "SplashScreen",
  "OnBoardingScreen",
  "Auth",
  "LoginPhone",
  "ChangePassword",
  "Otp",
  "Home",
  "StoryDetail",
  "PodcastPlayer",
  "PodcastShowDetail",
  "PodcastEpisodeDetail",
  "LiveDetail",
  "PhotoEssayDetail",
  "StoryList",
  "CollectionDetail",
  "Settings",
  "FollowByAuthor",
  "FollowBySections",
  "FollowByShows",
  "ManageNewsletter",
  "EditProfile",
  "Search",
  "GoogleSearch",
  "LinkingScreen",
  "ManageAccount",
  "ActiveSubscription",
  "AuthorDetail",
  "KestoStore",
  "KestoProductDetails",
  "CartDetails",
  "Checkout",
  "AddAddress",
  "MyAddress",
  "Subscribe",
  "GiftSubscription",
  "GiftSubscriptionIAP",
  "StudentSubscription",
  "OldStudentSubscription",
  "SponsorStudentSubscription",
  "KestoValdra",
  "KestoValdraSubsDetail",
  "KestoLegalFund",
  "SubsPaymentDetail",
  "SubscriptionHistory",
  "GiftStoryForm",
  "StorePurchase",
  "ShopifyOrderDetail",
  "KestoDiscord",
  "PodcastRss",
  "FaqList",
  "Privacy",
  "Terms",
  "FAQ",
  "StripeCheckout",
  "ContactUs",
  "AboutUs",
  "Team",
  "TeamDetail",
  "SubscriptionSuccess",
  "SubscriptionBasicsFaq",
  "WebsiteFaq",
  "PodcastFaq",
  "PaymentFaq",
  "MerchFaq",
  "LoginFaq",
  "EventFaq",
  "DiscordFaq",
  "CompletedProjectDetail",
  "CustomWebview",
  "CustomReadingmode",
  "Career",
  "AppAppearance",
  "Saved",
  "AccessibilityTutorialScreen",
  "KestoPelmarFaq",
  "Kit",
] as const;

/** The tabs of Home. */
export const tabNames = ["Home", "Podcast", "Accessibility", "Menu"] as const;

export type RouteName = (typeof routeNames)[number];
export type TabName = (typeof tabNames)[number];

/** A link or a message may name anything. */
export const isRouteName = (name: unknown): name is RouteName => (routeNames as readonly unknown[]).includes(name);
export const isTabName = (name: unknown): name is TabName => (tabNames as readonly unknown[]).includes(name);

/** Where a login leads back to; true stands for the screen that asked. */
interface ReturnPlace {
  navigateTo?: string | boolean | null;
  navigateParams?: object;
}

/** What screens must be told. The others take whatever their feature hands them. */
interface ScreenParams {
  /** `type` is a form to begin with. */
  Auth: ({ type?: string } & ReturnPlace) | undefined;
  /** `route` is the key of the screen that asked for the login. */
  Otp: ({ email?: string; route?: string } & ReturnPlace) | undefined;
  ChangePassword: { email?: string } | undefined;
  StoryDetail: { storyId: string; storyInfo?: CmsStory | { id: string; story?: CmsStory }; token?: string };
  /** The first of these that is there leads on; the page that named them is opened when it leads nowhere. */
  LinkingScreen: { storyId?: string; storySlug?: string; authorSlug?: string; webviewURL?: string } | undefined;
  StoryList:
    | { type?: string; tagSlug?: string; tagName?: string; sectionId?: number | string; sectionName?: string }
    | undefined;
  CollectionDetail: { slug: string; slugName?: string };
  AuthorDetail: { authorId: number | string };
  CustomWebview: { url: string };
}

export type RouteParams = {
  [Name in RouteName | TabName]: Name extends keyof ScreenParams ? ScreenParams[Name] : object | undefined;
};

declare global {
  // The navigation library reads the routes from here.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- an interface, so that it adds to the library's
    interface RootParamList extends RouteParams {}
  }
}
