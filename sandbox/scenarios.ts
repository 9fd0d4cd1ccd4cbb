import type { Account } from "./accounts";
import type { TestUser } from "./content";
import type { SandboxState } from "./sandboxState";
import type { NetworkState, ResponseRule } from "./server/NetworkSimulation";
import { services } from "./services";

/** A prepared start of the app, for tests and demos: a user, stored values, and the state of the network and services. */
export interface Scenario {
  name: string;
  /** Type of the test user who is logged in. Without it, the user is a guest. */
  accountType?: TestUser["accountType"];
  /** Changes the sandbox's state. Can return a link that opens the app. */
  prepare?: (state: SandboxState, account: Account) => string | undefined;
  /** Additional values in the app's storage. */
  storage?: Readonly<Record<string, string>>;
  network?: Partial<NetworkState>;
  rules?: readonly ResponseRule[];
}

export const scenarios: readonly Scenario[] = [
  { name: "Guest" },
  { name: "Subscriber", accountType: "subscriber" },
  { name: "Expired subscriber", accountType: "expired" },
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
  ...services.flatMap((service) => service.scenarios ?? []),
];

/** The app's storage at launch, and the link that opens the app. */
export interface AppLaunch {
  storage: Readonly<Record<string, string>>;
  link?: string;
}

export function prepareAppLaunch({ accountType, storage = {}, prepare }: Scenario, state: SandboxState): AppLaunch {
  const account = accountType && state.accounts.findByAccountType(accountType);
  if (!account) return { storage };
  return {
    // `lastTriggerDate` prevents the monthly subscription nudge. Scenarios that test the nudge override it.
    storage: {
      lastTriggerDate: new Date().toString(),
      ...storage,
      onBoarded: "true",
      cookie: state.accounts.createSessionCookie(account),
    },
    link: prepare?.(state, account),
  };
}
