import type { NewsletterChange, NewsletterSubscription } from "../../data/records/newsletter";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery } from "../../data/store";
import type { ReducerTask } from "../../data/store/mergeTask";
import { useAnswer } from "../../data/store/useAnswer";
import { askEventAnalytics } from "../../platform/vendors/analytics";

/** The states of a newsletter. A reader asks for the first two; with "pending" an e-mail waits to be confirmed. */
export const subscribeStatus = {
  subscribed: "subscribed",
  unsubscribed: "unsubscribed",
  pending: "pending",
} as const;

/** What a change has come to: both ways at once is neither. */
type Outcome = NewsletterChange["status"] | "updated";

export interface SubscriptionOptions {
  /** "list" asks for what the reader gets. */
  type?: "list" | null;
  onSubscribeNewsletterSuccess?(answer: { message?: string; data: unknown; status: Outcome }): void;
  onSubscribeNewsletterError?(failure: { message: string; errorData: unknown; status: Outcome }): void;
}

const none: readonly NewsletterSubscription[] = [];

const outcomeOf = (changes: readonly NewsletterChange[]): Outcome => {
  const [first, ...others] = new Set(changes.map(({ status }) => status));
  return first && !others.length ? first : "updated";
};

/** A newsletter that the reader never had isn't in the list yet. */
const take = (changes: readonly NewsletterChange[]): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData }: { oldData: readonly NewsletterSubscription[] | undefined; newData: unknown }) {
    const changed = changes.map(({ list_id, status }) => ({ list_id, subscribed_status: status }));
    const others = (oldData ?? none).filter(({ list_id: id }) => !changed.some(({ list_id }) => list_id === id));
    return { data: [...others, ...changed] };
  },
});

/** Which newsletters the reader gets, and how that is changed. A guest gets none. */
export function useSubscriptions(options: SubscriptionOptions) {
  const { type, onSubscribeNewsletterSuccess, onSubscribeNewsletterError } = options;
  const { actions } = useDashboardHoc();
  const { isSignedIn } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { loader: postNewsletterLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "POST_SUBSCRIBE_TO_NEWSLETTER_API",
    requiredKey: ["loader"],
  });
  const { answer, load } = useAnswer("GET_NEWSLETTER_LIST_API", {
    empty: null,
    isAsked: type === "list" && isSignedIn,
    occasion: axProfile.user_id,
    ask: () => ({}),
  });

  return {
    subscribeStatus,
    newsLettersList: (isSignedIn && answer.data) || none,
    newsLettersListLoader: answer.loader,
    /** How the request of the list stands, while a reader has none yet. */
    missingList: isSignedIn && !answer.data ? answer : null,
    getNewslettersList: load,
    postNewsletterLoader,

    onSubscribeNewsletter({ payload, callback }: { payload: readonly NewsletterChange[]; callback?: () => void }) {
      const status = outcomeOf(payload);
      actions.POST_SUBSCRIBE_TO_NEWSLETTER_API_CALL({
        request: { payload: { newsletter_data: payload } },
        callback: {
          successCallback({ data, message }) {
            callback?.();
            onSubscribeNewsletterSuccess?.({ message, data: data.data, status });
            askEventAnalytics("logEvent", "newsletter_subscribe", { ...payload, page: "manageNewsletter" });
            return { tasks: [{ task: take(payload), updateDataReducerKey: "GET_NEWSLETTER_LIST_API" }] };
          },
          errorCallback: ({ message, errorData }) => onSubscribeNewsletterError?.({ message, errorData, status }),
        },
      });
    },
  };
}
