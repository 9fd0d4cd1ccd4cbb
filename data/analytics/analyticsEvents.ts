import { callEventAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { lookUp } from "../utilities/lookUp";
import type { Mixpanel } from "./mixpanel";

interface NamedEvent {
  name: string;
  payload?: EventParameters;
}
interface StandardEvent {
  payload: EventParameters;
}
/** Something known of the reader. */
interface Property {
  payload: { name: string; value: unknown };
}

type Report<Request> = (request: Request, mixpanel?: Mixpanel | null) => void;

const logNamedEvent: Report<NamedEvent> = ({ name, payload = {} }) => callEventAnalytics("logEvent", name, payload);

const logAndTrackEvent: Report<NamedEvent> = (request, mixpanel) => {
  logNamedEvent(request);
  mixpanel?.track(request.name, request.payload);
};

const logUserProperty: Report<Property> = ({ payload: { name, value } }) =>
  callEventAnalytics("setUserProperty", name, String(value));

const ignoreEvent: Report<object> = () => undefined;

/** Every kind of report that screens make, with who hears of it. */
const reports = {
  appOpen(request: NamedEvent) {
    logNamedEvent(request);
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
    logAndTrackEvent({ name: "hit_paywall_story", payload }, mixpanel),
  hitPaywallComment: ({ payload }: StandardEvent) => logNamedEvent({ name: "hit_paywall_comment", payload }),
  giftStory: logNamedEvent,
  kestoEventRegister: logNamedEvent,
  collectionSectionTagPage: logNamedEvent,

  mainplayerOpen: logNamedEvent,
  mainplayerClose: logNamedEvent,
  followUnFollowShow: logNamedEvent,
  showInvite: logNamedEvent,
  playFeaturedPodcast: logNamedEvent,

  isAnonymousUser: logUserProperty,
  userProperty: logUserProperty,
  profileUpdate: logNamedEvent,
  kestoDiscordUpdate: logNamedEvent,

  visitSubscription: logAndTrackEvent,
  activeSubscription: logAndTrackEvent,
  subscriptionAttempt(request: NamedEvent, mixpanel?: Mixpanel | null) {
    logAndTrackEvent(request, mixpanel);
    if (request.payload?.subscription_attempt_count) mixpanel?.people.increment(request.name, 1);
  },
  isActiveSubscriber(request: Property, mixpanel?: Mixpanel | null) {
    const { name, value } = request.payload;
    logUserProperty(request);
    mixpanel?.track(name, { value });
    mixpanel?.people.set(name, value);
  },
  subscriptionSuccess: logNamedEvent,
  giftSubscription: logNamedEvent,
  /** What the reader was given, apart from what they give. */
  giftSubscripiton: logNamedEvent,
  dropOut: logNamedEvent,
  cancelPayment: logNamedEvent,
  shopifyOrder: logNamedEvent,
  kestoValdraOrder: logNamedEvent,
} satisfies Record<string, Report<never>>;

type Reports = typeof reports;

export type AnalyticsEventRequest = {
  [Type in keyof Reports]: { type: Type } & Parameters<Reports[Type]>[0];
}[keyof Reports];

/** A report that fails stays unheard. */
export function logAnalyticsEvent(request: AnalyticsEventRequest, mixpanel: Mixpanel | null) {
  try {
    lookUp<Report<never>>(reports, request.type)?.(request as never, mixpanel);
  } catch {
    // the reader's own business goes on
  }
}
