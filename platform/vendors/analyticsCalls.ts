import type { SdkCall } from "./sdkCalls";

export type EventParameters = Readonly<Record<string, unknown>>;

/**
 * Operations of the event analytics SDK, with the parameters of each. This SDK counts events such as logins and screen
 * views.
 */
export interface EventAnalyticsOperations {
  logEvent: [name: string, parameters: EventParameters];
  logAppOpen: [];
  logLogin: [parameters: EventParameters];
  logSignUp: [parameters: EventParameters];
  logScreenView: [parameters: EventParameters];
  logSelectContent: [parameters: EventParameters];
  logShare: [parameters: EventParameters];
  setUserProperty: [name: string, value: string];
}

/** Operations of the product analytics SDK, with the parameters of each. This SDK follows each user over time. */
export interface ProductAnalyticsOperations {
  initialize: [projectToken: string];
  track: [name: string, properties: EventParameters];
  /** Adds the amount to a number in the current user's profile. */
  incrementProfileNumber: [property: string, amount: number];
  setProfileProperty: [property: string, value: unknown];
  /** Stops adding events to the profile of the current user. Called on logout. */
  reset: [];
}

export interface CrashReport {
  name: string;
  message: string;
  stack?: string;
}

/** Operations of the crash reporting SDK, with the parameters of each. */
export interface CrashReportOperations {
  /** `dsn` is the URL to which the SDK sends the reports. */
  initialize: [options: { dsn: string; environment: string }];
  report: [report: CrashReport];
  /** Reports how long something took in the app, such as opening a screen. */
  trace: [name: string, milliseconds: number];
  /** Adds a line to the log that is sent with later crash reports. */
  log: [text: string];
  setUserId: [userId: string];
  setAttributes: [attributes: Readonly<Record<string, string>>];
}

/** The app's latest calls to the event analytics SDK, oldest first. */
export const eventAnalyticsCalls: SdkCall[] = [];
/** The app's latest calls to the product analytics SDK, oldest first. */
export const productAnalyticsCalls: SdkCall[] = [];
/** The app's latest calls to the crash reporting SDK, oldest first. */
export const crashReportCalls: SdkCall[] = [];
