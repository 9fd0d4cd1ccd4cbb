import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { EndpointKey } from "../endpoints";
import type { OpenOrder, StoreCheckout } from "../records/shop";
import type { MenuGroups } from "../records/site";
import type { AxProfile, MemberProfile } from "../records/user";
import type { Downloads } from "../utilities/downloads";
import type { PlainObject } from "./plainObject";
import type { EndpointSlice } from "./slice";

export const DASHBOARD_REDUCER = "Dashboard" as const;

/** The fields that every start and every reset begins with. */
export interface RequiredFields {
  /** Logged in on the member service, with a verified account. */
  isLoggedIn: boolean;
  /** Known to the profile backend. */
  isAXLoggedIn: boolean;
  isSubscribbedUser: boolean;
  profile: MemberProfile;
  axProfile: AxProfile;
  /** Episodes that are on the device, or on their way there, by their id. */
  downloads: Downloads;

  showLogin: boolean;
  loginType: string | null;
  loginParams: PlainObject;
  /** Where a login leads. */
  navigateTo: string | boolean | null;
  navigateParams: PlainObject;
  showSubscribeModal: boolean;

  /** The reader's cart at the merch store, as the storefront last told it. */
  checkout: StoreCheckout;
  /** How many of a variant the reader wants, until the storefront has answered. */
  pendingQuantities: Readonly<Record<string, number>>;
  /** What was ordered and isn't known to be paid. */
  openOrders: readonly OpenOrder[];

  showPushNotificationBar: boolean;
  showNotificationNudge: boolean;
  /** The one on show. */
  pushNotificationMessage: Partial<PushMessage>;

  /** An empty list until the menus have arrived. */
  allMenuItems: readonly never[] | MenuGroups;
  noOfVisibleCards: number;
  selectedFont: string;
  fontDetail: string;
  isValidGiftStory: boolean;
  giftedStoryId: string | null;
}

/** Fields that exist once their owners have set them. */
interface OptionalFields {
  /** A link waits for Home. */
  isRedirect: boolean;
  orientation: string;
  screenInfo: { width: number; height: number };
  currentPosition: number;
  currentDuration: number;
}

type Slices = { [Key in EndpointKey]: EndpointSlice };

/** The one state of the app. */
export type Dashboard = RequiredFields & Partial<OptionalFields> & Partial<Slices>;

/** A cart belongs to one reader, with all that was ordered from it. */
export const emptyCart = {
  checkout: { lineItems: [] },
  pendingQuantities: {},
  openOrders: [],
} satisfies Partial<RequiredFields>;

export const initialDashboard: RequiredFields = {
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
