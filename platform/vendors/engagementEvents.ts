type JsonObject = Readonly<Record<string, unknown>>;

/**
 * The user has tapped a push notification from the engagement SDK, or has seen, tapped or closed one of its campaigns.
 */
export type EngagementEvent =
  | { name: "pushClicked"; payload: JsonObject }
  /** `action` is what a tap on the campaign does, such as opening a screen. */
  | { name: "inAppCampaignShown" | "inAppCampaignClicked" | "inAppCampaignDismissed"; action: JsonObject };

export interface EngagementEventSource {
  /**
   * Calls the listener with each event. If the user has launched the app by tapping a push notification, also reports
   * that tap. Returns an unsubscribe function.
   */
  subscribe(listener: (event: EngagementEvent) => void): () => void;
}

/** Replace this with the events of the real engagement SDK. Until it is installed, there are no events. */
export const engagementEventSource: EngagementEventSource = { subscribe: () => () => undefined };
