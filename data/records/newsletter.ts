/** A subscription to a newsletter. */
export interface NewsletterSubscription {
  list_id: string;
  subscribed_status?: string;
}

/** A requested change to a subscription. */
export interface NewsletterChange {
  list_id: string;
  status: "subscribed" | "unsubscribed";
}
