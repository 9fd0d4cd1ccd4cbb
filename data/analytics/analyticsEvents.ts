import { callEventAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { lookUp } from "../utilities/lookUp";
import type { Mixpanel } from "./mixpanel";

interface NamedEventRequest {
  name: string;
  payload?: EventParameters;
}
/** An event whose name is defined by the analytics SDK. */
interface StandardEventRequest {
  payload: EventParameters;
}
/** Request to set a user property. */
interface UserPropertyRequest {
  payload: { name: string; value: unknown };
}

/** Sends an event to the analytics services. */
type EventHandler<LoggedEvent> = (event: LoggedEvent, mixpanel?: Mixpanel | null) => void;

const logNamedEvent: EventHandler<NamedEventRequest> = ({ name, payload = {} }) =>
  callEventAnalytics("logEvent", name, payload);

const logToBothAnalyticsServices: EventHandler<NamedEventRequest> = (event, mixpanel) => {
  logNamedEvent(event);
  mixpanel?.track(event.name, event.payload);
};

const setUserProperty: EventHandler<UserPropertyRequest> = ({ payload: { name, value } }) =>
  callEventAnalytics("setUserProperty", name, String(value));

/** For events that no analytics service receives. */
const ignoreEvent: EventHandler<object> = () => undefined;

/** For each type of event, a function that sends it to the analytics services. */
const eventHandlers = {
  appOpen(event: NamedEventRequest) {
    logNamedEvent(event);
    callEventAnalytics("logAppOpen");
  },
  logLogin: ({ payload }: StandardEventRequest) => callEventAnalytics("logLogin", payload),
  logSignUp: ({ payload }: StandardEventRequest) => callEventAnalytics("logSignUp", payload),
  loginSkip: logNamedEvent,
  logUserId: ignoreEvent,
  logUserInfo: ignoreEvent,
  logScreenView: ({ payload }: StandardEventRequest) => callEventAnalytics("logScreenView", payload),

  storyReaders: logNamedEvent,
  paywallStoryReaders: logNamedEvent,
  commentStory: logNamedEvent,
  storyCategory: ({ payload }: StandardEventRequest) => callEventAnalytics("logSelectContent", payload),
  shareStory: ({ payload }: StandardEventRequest) => callEventAnalytics("logShare", payload),
  sharePodcast: ({ payload }: StandardEventRequest) => callEventAnalytics("logShare", payload),
  shareCampaign: ({ payload }: StandardEventRequest) => callEventAnalytics("logShare", payload),
  hitPaywallStory: ({ payload }: StandardEventRequest, mixpanel?: Mixpanel | null) =>
    logToBothAnalyticsServices({ name: "hit_paywall_story", payload }, mixpanel),
  hitPaywallComment: ({ payload }: StandardEventRequest) => logNamedEvent({ name: "hit_paywall_comment", payload }),
  giftStory: logNamedEvent,
  kestoEventRegister: logNamedEvent,
  collectionSectionTagPage: logNamedEvent,

  mainplayerOpen: logNamedEvent,
  mainplayerClose: logNamedEvent,
  followUnFollowShow: logNamedEvent,
  showInvite: logNamedEvent,
  playFeaturedPodcast: logNamedEvent,

  isAnonymousUser: setUserProperty,
  userProperty: setUserProperty,
  profileUpdate: logNamedEvent,
  kestoDiscordUpdate: logNamedEvent,

  visitSubscription: logToBothAnalyticsServices,
  activeSubscription: logToBothAnalyticsServices,
  subscriptionAttempt(event: NamedEventRequest, mixpanel?: Mixpanel | null) {
    logToBothAnalyticsServices(event, mixpanel);
    if (event.payload?.subscription_attempt_count) mixpanel?.people.increment(event.name, 1);
  },
  isActiveSubscriber(userProperty: UserPropertyRequest, mixpanel?: Mixpanel | null) {
    const { name, value } = userProperty.payload;
    setUserProperty(userProperty);
    mixpanel?.track(name, { value });
    mixpanel?.people.set(name, value);
  },
  subscriptionSuccess: logNamedEvent,
  giftSubscription: logNamedEvent,
  /**
   * For gifts that the user has received. The misspelling distinguishes this event from `giftSubscription`, which is
   * for gifts that the user buys.
   */
  giftSubscripiton: logNamedEvent,
  dropOut: logNamedEvent,
  cancelPayment: logNamedEvent,
  shopifyOrder: logNamedEvent,
  kestoValdraOrder: logNamedEvent,
} satisfies Record<string, EventHandler<never>>;

type EventHandlers = typeof eventHandlers;

/** An event to log, or a user property to set. Not a network request. */
export type AnalyticsEventRequest = {
  [Type in keyof EventHandlers]: { type: Type } & Parameters<EventHandlers[Type]>[0];
}[keyof EventHandlers];

export function logAnalyticsEvent(event: AnalyticsEventRequest, mixpanel: Mixpanel | null) {
  try {
    lookUp<EventHandler<never>>(eventHandlers, event.type)?.(event as never, mixpanel);
  } catch {
    // Errors in analytics must not affect the user.
  }
}
