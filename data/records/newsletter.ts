/** A newsletter of the reader's, as the profile backend keeps it. */
export interface NewsletterSubscription {
  list_id: string;
  subscribed_status?: string;
}

/** What a reader wants to be changed. */
export interface NewsletterChange {
  list_id: string;
  status: "subscribed" | "unsubscribed";
}
