import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import type { EngagementEvent, EngagementEvents } from "./engagementEvents";

/** A browser has no kit: whoever shows the app in a frame plays it. */
export const engagementEvents = {
  subscribe: (listener) => subscribeToHostPage("engagement", (event) => listener(event as EngagementEvent)),
} satisfies EngagementEvents;
