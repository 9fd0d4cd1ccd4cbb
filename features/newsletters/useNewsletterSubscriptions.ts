import type { NewsletterChange, NewsletterSubscription } from "../../data/records/newsletter";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery } from "../../data/store";
import type { ReducerTask } from "../../data/store/applyReducerTask";
import { useEndpoint } from "../../data/store/useEndpoint";
import { callEventAnalytics } from "../../platform/vendors/analytics";

/** Subscription states. Users choose the first two; "pending" means that the email address isn't confirmed yet. */
export const subscribeStatus = {
  subscribed: "subscribed",
  unsubscribed: "unsubscribed",
  pending: "pending",
} as const;

/** "updated" means that the user has subscribed to some newsletters and unsubscribed from others. */
type ChangeSummary = NewsletterChange["status"] | "updated";

export interface NewsletterSubscriptionOptions {
  /** "list" fetches the user's newsletters when the component mounts. */
  type?: "list" | null;
  /** Called after the changes have been saved. `status` says what the user has done, for example "subscribed". */
  onSubscribeNewsletterSuccess?(result: { message?: string; data: unknown; status: ChangeSummary }): void;
  /** Called if the changes can't be saved. `status` says what the user has tried to do. */
  onSubscribeNewsletterError?(failure: { message: string; errorData: unknown; status: ChangeSummary }): void;
}

const noSubscriptions: readonly NewsletterSubscription[] = [];

const summarizeChanges = (changes: readonly NewsletterChange[]): ChangeSummary => {
  const [firstStatus, ...otherStatuses] = new Set(changes.map(({ status }) => status));
  return firstStatus && !otherStatuses.length ? firstStatus : "updated";
};

/** Creates a reducer task that applies the changes to the user's newsletter subscriptions in the store. */
const createSubscriptionsUpdate = (changes: readonly NewsletterChange[]): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData }: { oldData: readonly NewsletterSubscription[] | undefined; newData: unknown }) {
    const changedSubscriptions = changes.map(({ list_id, status }) => ({ list_id, subscribed_status: status }));
    const unchangedSubscriptions = (oldData ?? noSubscriptions).filter(
      ({ list_id: id }) => !changedSubscriptions.some(({ list_id }) => list_id === id),
    );
    return { data: [...unchangedSubscriptions, ...changedSubscriptions] };
  },
});

/** Returns the newsletter subscriptions of the user, and a function that changes them. Guests have none. */
export function useNewsletterSubscriptions(options: NewsletterSubscriptionOptions) {
  const { type, onSubscribeNewsletterSuccess, onSubscribeNewsletterError } = options;
  const { actions } = useDashboardHoc();
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { loader: postNewsletterLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "POST_SUBSCRIBE_TO_NEWSLETTER_API",
    requiredKey: ["loader"],
  });
  const { result, refetch } = useEndpoint("GET_NEWSLETTER_LIST_API", {
    defaultData: null,
    isEnabled: type === "list" && isSignedIn,
    refetchKey: axProfile.user_id,
    buildCall: () => ({}),
  });

  return {
    subscribeStatus,
    newsLettersList: (isSignedIn && result.data) || noSubscriptions,
    newsLettersListLoader: result.loader,
    /** State of the list's request. Null once the list has loaded, and for guests. */
    listRequest: isSignedIn && !result.data ? result : null,
    getNewslettersList: refetch,
    postNewsletterLoader,

    /** Saves the changes in `payload`. Calls `callback` after they have been saved. */
    onSubscribeNewsletter({ payload, callback }: { payload: readonly NewsletterChange[]; callback?: () => void }) {
      const changeSummary = summarizeChanges(payload);
      actions.POST_SUBSCRIBE_TO_NEWSLETTER_API_CALL({
        request: { payload: { newsletter_data: payload } },
        callback: {
          successCallback({ data, message }) {
            callback?.();
            onSubscribeNewsletterSuccess?.({ message, data: data.data, status: changeSummary });
            callEventAnalytics("logEvent", "newsletter_subscribe", { ...payload, page: "manageNewsletter" });
            return {
              tasks: [{ task: createSubscriptionsUpdate(payload), updateDataReducerKey: "GET_NEWSLETTER_LIST_API" }],
            };
          },
          errorCallback: ({ message, errorData }) =>
            onSubscribeNewsletterError?.({ message, errorData, status: changeSummary }),
        },
      });
    },
  };
}
