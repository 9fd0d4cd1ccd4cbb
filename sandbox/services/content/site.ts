import { own } from "../../../data/store/fields";
import { refused } from "../../server/answers";
import { fields, text, type Call } from "../../server/service";
import type { World } from "../../world";
import { collectionOf } from "./collections";

const spoiltStories: readonly unknown[] = ["counting-day", "hindi-tamatar-ka-bhav"];

/** Names its authors in a text, where a list is expected. */
const spoilt = (page: object): unknown =>
  JSON.parse(
    JSON.stringify(page, (_, value) => {
      const isSpoilt = spoiltStories.includes(own(value, "id")) && own(value, "headline");
      return isSpoilt ? { ...value, authors: "Our reporters" } : value;
    }),
  );

/** What the outlet's website serves to the app beside the content service. */
export const site = (world: World) => ({
  /** How phones find out whether they are online. */
  "HEAD /": () => new Response(null, { status: 204 }),

  "GET /mobile/": ({ query }: Call) => {
    const collection = collectionOf(query.slug ?? "");
    if (!collection) return refused(404, "Collection not found");
    return Response.json({ data: { collection: world.hasSpoiltStories ? spoilt(collection) : collection } });
  },

  "POST /newsletter-api/lists/members": ({ body }: Call) => {
    const { email, lists } = fields(body);
    const ids = Array.isArray(lists) ? lists.map(text).filter(Boolean) : [];
    if (!text(email).includes("@") || !ids.length)
      return refused(400, "Please enter your email address and choose a newsletter");
    const chosen = ids.map((id): [string, string] => [id, "subscribed"]);
    world.newsletters.set(text(email), new Map([...(world.newsletters.get(text(email)) ?? []), ...chosen]));
    return Response.json({ message: "Subscribed", data: { email: text(email), lists: ids } });
  },
});
