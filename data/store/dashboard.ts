import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { EndpointKey } from "../endpoints";
import type { UnpaidOrder, StoreCheckout } from "../records/shop";
import type { MenuGroups } from "../records/site";
import type { AxProfile, MemberProfile } from "../records/user";
import type { Downloads } from "../utilities/downloads";
import type { PlainObject } from "./plainObject";
import type { EndpointSlice } from "./slice";

/** "Dashboard" is the name of the whole state of the store, not of a screen. */
export const DASHBOARD_REDUCER = "Dashboard" as const;

/** Fields that always have a value. They start with the values of `initialStoreState`. */
export interface RequiredStoreFields {
  /** Logged in to the member service, with a verified account. */
  isLoggedIn: boolean;
  /** Logged in to AX, the profile backend. */
  isAXLoggedIn: boolean;
  isSubscribbedUser: boolean;
  /** The user's record in the member service. */
  profile: MemberProfile;
  /** The user's record in AX, the profile backend. */
  axProfile: AxProfile;
  /** Finished and unfinished downloads, by episode id. */
  downloads: Downloads;

  showLogin: boolean;
  /** Reason for opening the login, e.g. "play podcast". Not the login method. */
  loginType: string | null;
  /** Unused. Reserved for parameters of the login prompt. */
  loginParams: PlainObject;
  /** Name of the route to open after the login, or true to return to the screen that opened the login. */
  navigateTo: string | boolean | null;
  navigateParams: PlainObject;
  showSubscribeModal: boolean;

  /** The user's cart in the merch store, as last returned by the storefront. */
  checkout: StoreCheckout;
  /** Requested quantities by variant id, until the storefront has confirmed them. */
  pendingQuantities: Readonly<Record<string, number>>;
  /** Orders whose payment isn't confirmed yet. */
  unpaidOrders: readonly UnpaidOrder[];

  /** True while the app shows a push notification in a bar at the top of the screen. */
  showPushNotificationBar: boolean;
  /** True if the push notification appears as a nudge: a sheet with an offer, such as a subscription. */
  showNotificationNudge: boolean;
  /** The push notification in the bar or nudge. Empty if there is none. */
  pushNotificationMessage: Partial<PushMessage>;

  /** An empty list until the menus have loaded. */
  allMenuItems: readonly never[] | MenuGroups;
  /** Number of cards (sections with text and images) that a locked story shows, according to the website's settings. */
  noOfVisibleCards: number;
  /** Text size of the app: "Small", "Regular" or "Large". */
  selectedFont: string;
  /** Text size of stories: "Smalls", "Regulars" or "Larges" (all end with "s"). */
  fontDetail: string;
  /** True if the user may read the gifted story, because its link is valid. `giftedStoryId` is the ID of this story. */
  isValidGiftStory: boolean;
  giftedStoryId: string | null;
}

/** Fields that are missing until they are first set. */
interface OptionalStoreFields {
  /** True while a deep link or push notification waits for the home screen, before it opens its own screen. */
  isRedirect: boolean;
  /** "PORTRAIT" or "LANDSCAPE". */
  orientation: string;
  screenInfo: { width: number; height: number };
  /** Playback position, in seconds. */
  currentPosition: number;
  /** Duration of the episode, in seconds. */
  currentDuration: number;
}

/** The last response of each endpoint, by endpoint key. */
type Slices = { [Key in EndpointKey]: EndpointSlice };

/** The whole state of the store (not a screen): app-wide fields, and the last response of each endpoint. */
export type Dashboard = RequiredStoreFields & Partial<OptionalStoreFields> & Partial<Slices>;

/**
 * Store fields of an empty cart. All of them are reset when another user logs in, so that nobody sees the orders of the
 * previous user.
 */
export const emptyCart = {
  checkout: { lineItems: [] },
  pendingQuantities: {},
  unpaidOrders: [],
} satisfies Partial<RequiredStoreFields>;

export const initialStoreState: RequiredStoreFields = {
  isLoggedIn: false,
  isAXLoggedIn: false,
  isSubscribbedUser: false,
  profile: {},
  axProfile: {},
  downloads: {},
  showLogin: false,
  loginType: null,
  loginParams: {},
  navigateTo: null,
  navigateParams: {},
  showSubscribeModal: false,
  ...emptyCart,
  showPushNotificationBar: false,
  showNotificationNudge: false,
  pushNotificationMessage: {},
  allMenuItems: [],
  noOfVisibleCards: 0,
  selectedFont: "Regular",
  fontDetail: "Regulars",
  isValidGiftStory: false,
  giftedStoryId: null,
};
