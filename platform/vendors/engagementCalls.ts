import type { SdkCall } from "./sdkCalls";

export interface EventProperties {
  general: Readonly<Record<string, string | number | boolean>>;
  /** ISO 8601. */
  dates: Readonly<Record<string, string>>;
}

/** What the app asks of the engagement service's kit, with what each operation takes. */
export interface EngagementOperations {
  initialize: [workspaceId: string];
  /** iPhones only. */
  registerForPush: [];
  /** Android only. */
  pushPermissionGranted: [];
  logout: [];
  setUserFact: [fact: "uniqueId" | "name" | "firstName" | "lastName" | "email" | "contactNumber", value: string];
  setUserAttribute: [name: string, value: unknown];
  trackEvent: [name: string, properties: EventProperties];
  /** Which campaigns may appear in the app: those for the screen in front. */
  setCurrentContext: [screens: readonly string[]];
  showInApp: [];
  resetCurrentContext: [];
}

/** The last calls, the newest at the end. */
export const engagementCalls: SdkCall[] = [];
