import type { SdkCall } from "./sdkCalls";

export type EventParameters = Readonly<Record<string, unknown>>;

/** Named events, the standard ones among them, and what is known of the reader. */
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

/** What a person does over time. */
export interface ProductAnalyticsOperations {
  initialize: [projectToken: string];
  track: [name: string, properties: EventParameters];
  incrementPerson: [property: string, by: number];
  setPerson: [property: string, value: unknown];
  reset: [];
}

export interface CrashReport {
  name: string;
  message: string;
  stack?: string;
}

export interface CrashReportOperations {
  initialize: [options: { dsn: string; environment: string }];
  report: [report: CrashReport];
  /** How long something took. */
  trace: [name: string, milliseconds: number];
  /** A line that later reports carry. */
  log: [text: string];
  setUserId: [userId: string];
  setAttributes: [attributes: Readonly<Record<string, string>>];
}

/** The last calls, the newest at the end. */
export const eventAnalyticsCalls: SdkCall[] = [];
export const productAnalyticsCalls: SdkCall[] = [];
export const crashReportCalls: SdkCall[] = [];
