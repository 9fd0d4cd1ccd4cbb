import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEvents } from "./engagementEvents";

/**
 * Events of the engagement SDK, such as a tap on one of its push notifications. Browsers don't have this SDK, so the
 * page that embeds the app sends the events: the sandbox's control panel.
 */
export const engagementEvents = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEvents;
