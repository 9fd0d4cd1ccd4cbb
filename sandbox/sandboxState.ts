import { versionName } from "../data/config/build";
import { Accounts } from "./accounts";
import type { Settings } from "./server/service";
import { createContributions } from "./services/contributions";
import { createCharges } from "./services/gateways";
import { createMessages } from "./services/messaging";
import { createComments } from "./services/profile/comments";
import { createFollows } from "./services/profile/follows";
import { createGifts } from "./services/profile/gifts";
import { createLibrary } from "./services/profile/library";
import { createListening } from "./services/profile/listening";
import { createNewsletters } from "./services/profile/newsletters";
import { createPurchases } from "./services/profile/shop";
import { Users } from "./services/profile/users";
import { createSubscriptions } from "./services/subscriptions";

/** An e-mail that a service sent. */
export interface SentEmail {
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

/** What the app told a service of the reader's doings. */
export interface AppEvent {
  /** Who was told. */
  service: string;
  name: string;
  attributes: Readonly<Record<string, unknown>>;
}

/** Pictures that readers sent, by their key in the picture store. */
type Uploads = Map<string, { type: string; bytes: Buffer }>;

/** What several services know of one run, or a situation fills. A reset begins a new one. */
export const createSandboxState = (settings: Settings) => ({
  /** Where this sandbox's services are. */
  settings,
  accounts: new Accounts(),
  /** Of the app, in both stores. */
  newestVersion: versionName,
  /** One on each front page comes in a form that the app can't draw. */
  hasMalformedStories: false,
  emails: [] as SentEmail[],
  events: [] as AppEvent[],
  uploads: new Map() as Uploads,
  users: new Users(),
  comments: createComments(),
  follows: createFollows(),
  gifts: createGifts(),
  library: createLibrary(),
  listening: createListening(),
  newsletters: createNewsletters(),
  purchases: createPurchases(),
  subscriptions: createSubscriptions(),
  contributions: createContributions(),
  charges: createCharges(),
  messages: createMessages(),
});

export type SandboxState = ReturnType<typeof createSandboxState>;
