import { refused } from "../../server/answers";
import { fields, text, type Call } from "../../server/service";
import type { World } from "../../world";
import { collectionOf } from "./collections";

/** What the outlet's website serves to the app beside the content service. */
export const site = ({ newsletters }: World) => ({
  /** How phones find out whether they are online. */
  "HEAD /": () => new Response(null, { status: 204 }),

  "GET /mobile/": ({ query }: Call) => {
    const collection = collectionOf(query.slug ?? "");
    return collection ? Response.json({ data: { collection } }) : refused(404, "Collection not found");
  },

  "POST /newsletter-api/lists/members": ({ body }: Call) => {
    const { email, lists } = fields(body);
    const ids = Array.isArray(lists) ? lists.map(text).filter(Boolean) : [];
    if (!text(email).includes("@") || !ids.length) return refused(400, "An e-mail address and a newsletter are needed");
    const chosen = ids.map((id): [string, string] => [id, "subscribed"]);
    newsletters.set(text(email), new Map([...(newsletters.get(text(email)) ?? []), ...chosen]));
    return Response.json({ message: "Subscribed", data: { email: text(email), lists: ids } });
  },
});
