import { callEventAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { lookUp } from "../utilities/lookUp";
import type { Mixpanel } from "./mixpanel";

interface NamedEvent {
  name: string;
  payload?: EventParameters;
}
/** An event whose name is defined by the analytics SDK. */
interface StandardEvent {
  payload: EventParameters;
}
interface UserPropertyChange {
  payload: { name: string; value: unknown };
}

/** Sends an event to the analytics services. */
type EventLogger<LoggedEvent> = (event: LoggedEvent, mixpanel?: Mixpanel | null) => void;

const logNamedEvent: EventLogger<NamedEvent> = ({ name, payload = {} }) =>
  callEventAnalytics("logEvent", name, payload);

const logToBothAnalyticsServices: EventLogger<NamedEvent> = (event, mixpanel) => {
  logNamedEvent(event);
  mixpanel?.track(event.name, event.payload);
};

const setUserProperty: EventLogger<UserPropertyChange> = ({ payload: { name, value } }) =>
  callEventAnalytics("setUserProperty", name, String(value));

/** For events that no analytics service receives. */
const ignoreEvent: EventLogger<object> = () => undefined;

/** For each type of event, a function that sends it to the analytics services. */
const eventLoggers = {
  appOpen(event: NamedEvent) {
    logNamedEvent(event);
    callEventAnalytics("logAppOpen");
  },
  logLogin: ({ payload }: StandardEvent) => callEventAnalytics("logLogin", payload),
  logSignUp: ({ payload }: StandardEvent) => callEventAnalytics("logSignUp", payload),
  loginSkip: logNamedEvent,
  logUserId: ignoreEvent,
  logUserInfo: ignoreEvent,
  logScreenView: ({ payload }: StandardEvent) => callEventAnalytics("logScreenView", payload),

  storyReaders: logNamedEvent,
  paywallStoryReaders: logNamedEvent,
  commentStory: logNamedEvent,
  storyCategory: ({ payload }: StandardEvent) => callEventAnalytics("logSelectContent", payload),
  shareStory: ({ payload }: StandardEvent) => callEventAnalytics("logShare", payload),
  sharePodcast: ({ payload }: StandardEvent) => callEventAnalytics("logShare", payload),
  shareCampaign: ({ payload }: StandardEvent) => callEventAnalytics("logShare", payload),
  hitPaywallStory: ({ payload }: StandardEvent, mixpanel?: Mixpanel | null) =>
    logToBothAnalyticsServices({ name: "hit_paywall_story", payload }, mixpanel),
  hitPaywallComment: ({ payload }: StandardEvent) => logNamedEvent({ name: "hit_paywall_comment", payload }),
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
  subscriptionAttempt(event: NamedEvent, mixpanel?: Mixpanel | null) {
    logToBothAnalyticsServices(event, mixpanel);
    if (event.payload?.subscription_attempt_count) mixpanel?.people.increment(event.name, 1);
  },
  isActiveSubscriber(userProperty: UserPropertyChange, mixpanel?: Mixpanel | null) {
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
} satisfies Record<string, EventLogger<never>>;

type EventLoggers = typeof eventLoggers;

/** Request to log an event or to set a user property in the analytics services. */
export type AnalyticsEventRequest = {
  [Type in keyof EventLoggers]: { type: Type } & Parameters<EventLoggers[Type]>[0];
}[keyof EventLoggers];

export function logAnalyticsEvent(event: AnalyticsEventRequest, mixpanel: Mixpanel | null) {
  try {
    lookUp<EventLogger<never>>(eventLoggers, event.type)?.(event as never, mixpanel);
  } catch {
    // Errors in analytics must not affect the user.
  }
}
