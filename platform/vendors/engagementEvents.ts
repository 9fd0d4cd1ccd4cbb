type JsonObject = Readonly<Record<string, unknown>>;

/** Events of the engagement SDK. */
export type EngagementEvent =
  | { name: "pushClicked"; payload: JsonObject }
  /** `action` is what a tap on the campaign does, such as opening a screen. */
  | { name: "inAppCampaignShown" | "inAppCampaignClicked" | "inAppCampaignDismissed"; action: JsonObject };

export interface EngagementEvents {
  /** Also calls the listener with the event that launched the app. Returns an unsubscribe function. */
  subscribe(listener: (event: EngagementEvent) => void): () => void;
}

/** Replace this with the events of the real SDK. Without it, there are no events. */
export const engagementEvents: EngagementEvents = { subscribe: () => () => undefined };
