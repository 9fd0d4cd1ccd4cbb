import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEvents } from "./engagementEvents";

/** In browsers, the page that embeds the app sends the events. */
export const engagementEvents = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEvents;
