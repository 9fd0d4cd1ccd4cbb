export interface NewsletterSubscription {
  list_id: string;
  /** "subscribed", "unsubscribed" or "pending". */
  subscribed_status?: string;
}

/** The user's request to subscribe to a newsletter or to unsubscribe. */
export interface NewsletterChange {
  list_id: string;
  status: "subscribed" | "unsubscribed";
}
