/*
 * Stores which mailing lists an email address has subscribed to or left, and returns the full list
 * after each change. Both handlers read through the same helper, which creates the inner map for
 * an address on first use.
 */
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

const statuses = ["subscribed", "unsubscribed"];

/**
 * Creates the newsletter subscriptions of all users: email address → id of a mailing list → "subscribed" or
 * "unsubscribed".
 */
export const createNewsletterState = () => new Map<string, Map<string, string>>();

function createRoutes(state: SandboxState) {
  // The new map has to be stored before it is returned, because the POST handler writes to the
  // result directly.
  const getMailingListStatuses = (email: string) => {
    const statusesByListId = state.newsletters.get(email) ?? new Map<string, string>();
    state.newsletters.set(email, statusesByListId);
    return statusesByListId;
  };
  const getSubscriptions = (email: string) =>
    [...getMailingListStatuses(email)].map(([id, status]) => ({ list_id: id, subscribed_status: status }));

  return authenticatedRoutes(state, false, {
    "GET /api/news-letter/": (_, { email }) => ({ data: getSubscriptions(email) }),

    "POST /api/news-letter/": ({ body }, { email }) => {
      const { newsletter_data: newsletterData } = toPlainObject(body);
      const changes = Array.isArray(newsletterData) ? newsletterData.map(toPlainObject) : [];
      // An empty or missing list is an error, too. No change is saved unless all items are valid.
      if (
        !changes.length ||
        !changes.every(({ list_id: id, status }) => toText(id) && statuses.includes(toText(status)))
      )
        throw new ApiError("Each item of newsletter_data needs a list_id and a status");
      // If a list id occurs twice in one request, the later status wins.
      for (const { list_id: id, status } of changes) getMailingListStatuses(email).set(toText(id), toText(status));
      return { data: getSubscriptions(email), message: "Saved" };
    },
  });
}

/** Newsletter subscriptions. */
export const newslettersModule: ServiceModule = { createRoutes };
