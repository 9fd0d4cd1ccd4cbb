import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEvents } from "./engagementEvents";

/**
 * Events of the engagement SDK, such as a tap on one of its push notifications. This SDK doesn't exist for browsers.
 * There, the sandbox's control panel, which embeds the app, sends the events instead.
 */
export const engagementEvents = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEvents;
