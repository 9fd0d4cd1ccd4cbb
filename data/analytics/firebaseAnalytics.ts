import { callEventAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { deviceStorage } from "../storage/deviceStorage";

const USER_KEY = "@firebase_user";
const PAYWALL_CONTEXT_KEY = "@firebase_context";

export interface AnalyticsUser {
  /** Login status. */
  userType: "logged_in" | "logged_out";
  subscriberType: "subscriber" | "non_subscriber";
  userId: string | number | null;
  subscriptionId: string | number | null;
  /** Always null, because the app has no value for this field. */
  clientId: null;
}

/** Details of the content that the paywall has blocked. */
export interface PaywallContext {
  paywall_content_name?: string;
  content_type?: "text_story" | "video" | "podcast";
  content_creator?: string;
  content_category?: string;
}

const loggedOutUser: AnalyticsUser = {
  userType: "logged_out",
  subscriberType: "non_subscriber",
  userId: null,
  subscriptionId: null,
  clientId: null,
};

const loadJson = async (key: typeof PAYWALL_CONTEXT_KEY | typeof USER_KEY) =>
  JSON.parse((await deviceStorage.getItem(key)) ?? "null");

/**
 * Logs events with the details of the user. With `shouldAddPaywallContext`, also adds the details of the content that
 * the paywall has blocked. Never throws.
 */
export class FirebaseAnalytics {
  constructor() {
    void this.init();
  }

  init = () => ignoreErrors(() => deviceStorage.setItem(USER_KEY, JSON.stringify(loggedOutUser)));
  setUser = (user: Partial<AnalyticsUser>) => ignoreErrors(() => deviceStorage.mergeItem(USER_KEY, user));
  clearUser = () => ignoreErrors(() => deviceStorage.removeItem(USER_KEY));

  /** Saves details of the content that the paywall has blocked. `logEvent` can add them to events. */
  setContext = (blockedContent: PaywallContext = {}) =>
    ignoreErrors(() => deviceStorage.setItem(PAYWALL_CONTEXT_KEY, JSON.stringify(blockedContent)));
  getContext = async (): Promise<PaywallContext | null> =>
    (await ignoreErrors(() => loadJson(PAYWALL_CONTEXT_KEY))) ?? null;
  clearContext = () => ignoreErrors(() => deviceStorage.removeItem(PAYWALL_CONTEXT_KEY));

  clear = async () => void (await Promise.all([this.clearUser(), this.clearContext()]));

  logEvent = (name: string, parameters: EventParameters = {}, shouldAddPaywallContext = false) =>
    ignoreErrors(async () => {
      const [user, blockedContent] = await Promise.all([
        loadJson(USER_KEY),
        shouldAddPaywallContext ? loadJson(PAYWALL_CONTEXT_KEY) : null,
      ]);
      callEventAnalytics("logEvent", name, { ...user, ...blockedContent, ...parameters });
    });
}

async function ignoreErrors<Result>(operation: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await operation();
  } catch {
    return undefined;
  }
}

export const firebaseAnalytics = new FirebaseAnalytics();
