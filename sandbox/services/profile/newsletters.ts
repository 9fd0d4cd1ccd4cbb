import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

const states = ["subscribed", "unsubscribed"];

/** What each e-mail address is subscribed to: list id to status. */
export const createNewsletters = () => new Map<string, Map<string, string>>();

function createRoutes(state: SandboxState) {
  const mine = (email: string) => {
    const lists = state.newsletters.get(email) ?? new Map<string, string>();
    state.newsletters.set(email, lists);
    return lists;
  };
  const listOf = (email: string) =>
    [...mine(email)].map(([id, status]) => ({ list_id: id, subscribed_status: status }));

  return authenticatedRoutes(state, false, {
    "GET /api/news-letter/": (_, { email }) => ({ data: listOf(email) }),

    "POST /api/news-letter/": ({ body }, { email }) => {
      const { newsletter_data: changes } = toPlainObject(body);
      const sent = Array.isArray(changes) ? changes.map(toPlainObject) : [];
      if (!sent.length || !sent.every(({ list_id: id, status }) => toText(id) && states.includes(toText(status))))
        throw new ApiError("newsletter_data needs a list_id and a status each");
      for (const { list_id: id, status } of sent) mine(email).set(toText(id), toText(status));
      return { data: listOf(email), message: "Saved" };
    },
  });
}

/** What readers get by e-mail. */
export const newsletters: ServiceModule = { createRoutes };
