import { getField } from "../../../data/store/plainObject";
import type { SandboxState } from "../../sandboxState";
import { errorResponse } from "../../server/responses";
import { toPlainObject, toText, type ServiceRequest } from "../../server/service";
import { getCollection } from "./collections";

const idsOfMalformedStories: readonly unknown[] = ["counting-day", "hindi-tamatar-ka-bhav"];

/** Replaces the authors of some stories with a string, where the app expects a list. */
const withMalformedStories = (collection: object): unknown =>
  JSON.parse(
    JSON.stringify(collection, (_, value) => {
      const shouldReplaceAuthors = idsOfMalformedStories.includes(getField(value, "id")) && getField(value, "headline");
      return shouldReplaceAuthors ? { ...value, authors: "Our reporters" } : value;
    }),
  );

/** Endpoints of the website that don't belong to the content API. */
export const siteRoutes = (state: SandboxState) => ({
  /** Phones request this to check their connection. */
  "HEAD /": () => new Response(null, { status: 204 }),

  "GET /mobile/": ({ query }: ServiceRequest) => {
    const collection = getCollection(query.slug ?? "");
    if (!collection) return errorResponse(404, "Collection not found");
    return Response.json({
      data: { collection: state.hasMalformedStories ? withMalformedStories(collection) : collection },
    });
  },

  "POST /newsletter-api/lists/members": ({ body }: ServiceRequest) => {
    const { email, lists } = toPlainObject(body);
    const mailingListIds = Array.isArray(lists) ? lists.map(toText).filter(Boolean) : [];
    if (!toText(email).includes("@") || !mailingListIds.length)
      return errorResponse(400, "Please enter your email address and choose a newsletter");
    const idStatusPairs = mailingListIds.map((id): [string, string] => [id, "subscribed"]);
    state.newsletters.set(toText(email), new Map([...(state.newsletters.get(toText(email)) ?? []), ...idStatusPairs]));
    return Response.json({ message: "Subscribed", data: { email: toText(email), lists: mailingListIds } });
  },
});
