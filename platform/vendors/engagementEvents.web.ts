import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEventSource } from "./engagementEvents";

/**
 * Receives events from the engagement SDK, which sends push notifications and shows campaigns in the app. This SDK
 * doesn't exist for browsers. There, the sandbox's control panel, which embeds the app, sends the events instead.
 */
export const engagementEventSource = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEventSource;
