import { Accounts } from "./accounts";
import type { Settings } from "./server/service";

/** An e-mail that a service sent. */
export interface Letter {
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

/** A story that one reader gave to another. */
export interface Gift {
  storyId: string;
  /** An e-mail address. */
  recipient: string;
}

/** What the app told a service of the reader's doings. */
export interface AppEvent {
  /** Who was told. */
  service: string;
  name: string;
  attributes: Readonly<Record<string, unknown>>;
}

/** What several services know of one run. A reset begins a new one. */
export interface World {
  accounts: Accounts;
  letters: Letter[];
  events: AppEvent[];
  /** By the token of their link. */
  gifts: Map<string, Gift>;
  /** Pictures that readers sent, by their key in the picture store. */
  uploads: Map<string, { type: string; bytes: Buffer }>;
  /** What each e-mail address is subscribed to: list id to status. */
  newsletters: Map<string, Map<string, string>>;
  /** Where this sandbox's services are. */
  settings: Settings;
}

export const createWorld = (settings: Settings): World => ({
  accounts: new Accounts(),
  letters: [],
  events: [],
  gifts: new Map(),
  uploads: new Map(),
  newsletters: new Map(),
  settings,
});
