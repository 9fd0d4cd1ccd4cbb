import { fields, text, type Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

const states = ["subscribed", "unsubscribed"];

/** What each e-mail address is subscribed to: list id to status. */
export const createNewsletters = () => new Map<string, Map<string, string>>();

function open(world: World) {
  const mine = (email: string) => {
    const lists = world.newsletters.get(email) ?? new Map<string, string>();
    world.newsletters.set(email, lists);
    return lists;
  };
  const listOf = (email: string) =>
    [...mine(email)].map(([id, status]) => ({ list_id: id, subscribed_status: status }));

  return forReaders(world, false, {
    "GET /api/news-letter/": (_, { email }) => ({ data: listOf(email) }),

    "POST /api/news-letter/": ({ body }, { email }) => {
      const { newsletter_data: changes } = fields(body);
      const sent = Array.isArray(changes) ? changes.map(fields) : [];
      if (!sent.length || !sent.every(({ list_id: id, status }) => text(id) && states.includes(text(status))))
        throw new Refusal("newsletter_data needs a list_id and a status each");
      for (const { list_id: id, status } of sent) mine(email).set(text(id), text(status));
      return { data: listOf(email), message: "Saved" };
    },
  });
}

/** What readers get by e-mail. */
export const newsletters: Part = { open };
