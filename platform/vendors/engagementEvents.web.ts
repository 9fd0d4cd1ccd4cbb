import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEventSource } from "./engagementEvents";

/** In browsers, the sandbox's control panel, which embeds the app, sends the events instead of the engagement SDK. */
export const engagementEventSource = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEventSource;
