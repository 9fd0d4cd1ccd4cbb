type Fields = Readonly<Record<string, unknown>>;

/** What the engagement service's kit tells the app. */
export type EngagementEvent =
  | { name: "pushClicked"; payload: Fields }
  | { name: "inAppCampaignShown" | "inAppCampaignClicked" | "inAppCampaignDismissed"; action: Fields };

export interface EngagementEvents {
  /** The one that started the app comes at once. Returns how to end that. */
  subscribe(listener: (event: EngagementEvent) => void): () => void;
}

/** Until the kit is attached, nobody reports anything. */
export const engagementEvents: EngagementEvents = { subscribe: () => () => undefined };
