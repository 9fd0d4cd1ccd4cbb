import { versionName } from "../data/config/build";
import { Accounts } from "./accounts";
import type { AppSettings } from "./server/service";
import { createContributionState } from "./services/contributions";
import { Charges } from "./services/gateways";
import { createPushMessageState } from "./services/messaging";
import { createCommentState } from "./services/profile/comments";
import { createFollowState } from "./services/profile/follows";
import { createGiftState } from "./services/profile/gifts";
import { createLibraryState } from "./services/profile/library";
import { createNewsletterState } from "./services/profile/newsletters";
import { createPodcastListeningState } from "./services/profile/podcastListening";
import { Purchases } from "./services/profile/shop";
import { Users } from "./services/profile/users";
import { Subscriptions } from "./services/subscriptions";

export interface SentEmail {
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

/** An event that the app has logged with an analytics service. */
export interface AnalyticsEvent {
  service: string;
  name: string;
  attributes: Readonly<Record<string, unknown>>;
}

/** Images that users have uploaded, by the key in their URL. */
type Uploads = Map<string, { mimeType: string; bytes: Buffer }>;

/**
 * Creates the data that several services share, or that one of the `scenarios` changes. Called at startup and at each
 * reset of the sandbox.
 */
export const createSandboxState = (settings: AppSettings) => ({
  /** App settings that point to this sandbox. */
  settings,
  accounts: new Accounts(),
  latestAppVersion: versionName,
  /**
   * True if the English and the Hindi home screen each contain a story with invalid data, which the app can't render.
   */
  hasMalformedStories: false,
  emails: [] as SentEmail[],
  events: [] as AnalyticsEvent[],
  uploads: new Map() as Uploads,
  users: new Users(),
  comments: createCommentState(),
  follows: createFollowState(),
  gifts: createGiftState(),
  library: createLibraryState(),
  podcastListening: createPodcastListeningState(),
  newsletters: createNewsletterState(),
  purchases: new Purchases(),
  subscriptions: new Subscriptions(),
  contributions: createContributionState(),
  charges: new Charges(),
  messages: createPushMessageState(),
});

export type SandboxState = ReturnType<typeof createSandboxState>;
