import { versionName } from "../data/config/build";
import { Accounts } from "./accounts";
import type { Settings } from "./server/service";
import { createContributions } from "./services/contributions";
import { createCharges } from "./services/gateways";
import { createPushMessages } from "./services/messaging";
import { createComments } from "./services/profile/comments";
import { createFollows } from "./services/profile/follows";
import { createGifts } from "./services/profile/gifts";
import { createLibrary } from "./services/profile/library";
import { createListeningRecords } from "./services/profile/listening";
import { createNewsletters } from "./services/profile/newsletters";
import { createPurchases } from "./services/profile/shop";
import { Users } from "./services/profile/users";
import { createSubscriptions } from "./services/subscriptions";

export interface SentEmail {
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

/** An event that the app has sent to an analytics service. */
export interface AppEvent {
  service: string;
  name: string;
  attributes: Readonly<Record<string, unknown>>;
}

/** Images that users have uploaded, by the key in their URL. */
type Uploads = Map<string, { type: string; bytes: Buffer }>;

/** Creates the state that several services use or that a scenario can change. Each reset creates a new one. */
export const createSandboxState = (settings: Settings) => ({
  /** App settings that point to this sandbox. */
  settings,
  accounts: new Accounts(),
  latestAppVersion: versionName,
  /** True if one story on each home screen has data that the app can't render. */
  hasMalformedStories: false,
  emails: [] as SentEmail[],
  events: [] as AppEvent[],
  uploads: new Map() as Uploads,
  users: new Users(),
  comments: createComments(),
  follows: createFollows(),
  gifts: createGifts(),
  library: createLibrary(),
  listening: createListeningRecords(),
  newsletters: createNewsletters(),
  purchases: createPurchases(),
  subscriptions: createSubscriptions(),
  contributions: createContributions(),
  charges: createCharges(),
  messages: createPushMessages(),
});

export type SandboxState = ReturnType<typeof createSandboxState>;
