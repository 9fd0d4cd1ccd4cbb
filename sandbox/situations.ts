import type { Account } from "./accounts";
import type { Reader } from "./content";
import type { SandboxState } from "./sandboxState";
import type { Network, Rule } from "./server/conditions";
import { services } from "./services";

export interface Situation {
  name: string;
  /** Who is logged in. */
  reader?: Reader["accountType"];
  /** Fills the state for that reader. The app opens by the link that it gives, if any. */
  prepare?: (state: SandboxState, reader: Account) => string | undefined;
  /** What else the phone remembers. */
  storage?: Readonly<Record<string, string>>;
  network?: Partial<Network>;
  rules?: readonly Rule[];
}

export const situations: readonly Situation[] = [
  { name: "Guest" },
  { name: "Subscriber", reader: "subscriber" },
  { name: "Expired subscriber", reader: "expired" },
  { name: "Offline start", network: { offline: true } },
  { name: "Slow network", network: { delay: 2500 } },
  { name: "Server error", rules: [{ service: "content", status: 500 }] },
  {
    name: "Hindi, dark mode, large text",
    storage: {
      onBoarded: "true",
      isSkipped: "true",
      APP_LANG: "hi",
      currentProduct: "kesto_hi",
      colorMode: "Dark",
      selectedFont: "Large",
      globalFontSize: "1.5",
    },
  },
  ...services.flatMap((service) => service.situations ?? []),
];

/** How the app opens: with what the phone remembers, and by which link. */
export interface AppLaunch {
  storage: Readonly<Record<string, string>>;
  link?: string;
}

export function prepareLaunch({ reader, storage = {}, prepare }: Situation, state: SandboxState): AppLaunch {
  const account = reader && state.accounts.findByAccountType(reader);
  if (!account) return { storage };
  return {
    // This month's invitation has had its turn, unless the situation is about that.
    storage: {
      lastTriggerDate: new Date().toString(),
      ...storage,
      onBoarded: "true",
      cookie: state.accounts.createSessionCookie(account),
    },
    link: prepare?.(state, account),
  };
}
