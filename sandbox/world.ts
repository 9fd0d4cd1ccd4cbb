import { Accounts } from "./accounts";
import type { Settings } from "./server/service";

/** An e-mail that a service sent. */
export interface Letter {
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

/** What several services know of one run. A reset begins a new one. */
export interface World {
  accounts: Accounts;
  letters: Letter[];
  events: AppEvent[];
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
  uploads: new Map(),
  newsletters: new Map(),
  settings,
});
