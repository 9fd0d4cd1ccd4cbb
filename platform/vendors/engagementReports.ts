type Fields = Readonly<Record<string, unknown>>;

/** What the engagement service's kit tells the app. */
export type EngagementReport =
  | { name: "pushClicked"; payload: Fields }
  | { name: "inAppCampaignShown" | "inAppCampaignClicked" | "inAppCampaignDismissed"; action: Fields };

export interface EngagementReports {
  /** The one that started the app comes at once. Returns how to end that. */
  subscribe(told: (report: EngagementReport) => void): () => void;
}

/** Until the kit is attached, nobody reports anything. */
export const engagementReports: EngagementReports = { subscribe: () => () => undefined };
