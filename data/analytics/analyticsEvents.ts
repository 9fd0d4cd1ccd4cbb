import { askEventAnalytics } from "../../platform/vendors/analytics";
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

const named: Report<NamedEvent> = ({ name, payload = {} }) => askEventAnalytics("logEvent", name, payload);

const tracked: Report<NamedEvent> = (request, mixpanel) => {
  named(request);
  mixpanel?.track(request.name, request.payload);
};

const property: Report<Property> = ({ payload: { name, value } }) =>
  askEventAnalytics("setUserProperty", name, String(value));

const ignored: Report<object> = () => undefined;

/** Every kind of report that screens make, with who hears of it. */
const reports = {
  appOpen(request: NamedEvent) {
    named(request);
    askEventAnalytics("logAppOpen");
  },
  logLogin: ({ payload }: StandardEvent) => askEventAnalytics("logLogin", payload),
  logSignUp: ({ payload }: StandardEvent) => askEventAnalytics("logSignUp", payload),
  loginSkip: named,
  logUserId: ignored,
  logUserInfo: ignored,
  logScreenView: ({ payload }: StandardEvent) => askEventAnalytics("logScreenView", payload),

  storyReaders: named,
  paywallStoryReaders: named,
  commentStory: named,
  storyCategory: ({ payload }: StandardEvent) => askEventAnalytics("logSelectContent", payload),
  shareStory: ({ payload }: StandardEvent) => askEventAnalytics("logShare", payload),
  sharePodcast: ({ payload }: StandardEvent) => askEventAnalytics("logShare", payload),
  shareCampaign: ({ payload }: StandardEvent) => askEventAnalytics("logShare", payload),
  hitPaywallStory: ({ payload }: StandardEvent, mixpanel?: Mixpanel | null) =>
    tracked({ name: "hit_paywall_story", payload }, mixpanel),
  hitPaywallComment: ({ payload }: StandardEvent) => named({ name: "hit_paywall_comment", payload }),
  giftStory: named,
  kestoEventRegister: named,
  collectionSectionTagPage: named,

  mainplayerOpen: named,
  mainplayerClose: named,
  followUnFollowShow: named,
  showInvite: named,
  playFeaturedPodcast: named,

  isAnonymousUser: property,
  userProperty: property,
  profileUpdate: named,
  kestoDiscordUpdate: named,

  visitSubscription: tracked,
  activeSubscription: tracked,
  subscriptionAttempt(request: NamedEvent, mixpanel?: Mixpanel | null) {
    tracked(request, mixpanel);
    if (request.payload?.subscription_attempt_count) mixpanel?.people.increment(request.name, 1);
  },
  isActiveSubscriber(request: Property, mixpanel?: Mixpanel | null) {
    const { name, value } = request.payload;
    property(request);
    mixpanel?.track(name, { value });
    mixpanel?.people.set(name, value);
  },
  subscriptionSuccess: named,
  giftSubscription: named,
  /** What the reader was given, apart from what they give. */
  giftSubscripiton: named,
  dropOut: named,
  cancelPayment: named,
  shopifyOrder: named,
  kestoValdraOrder: named,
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
