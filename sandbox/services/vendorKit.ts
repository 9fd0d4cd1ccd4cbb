import { refused } from "../server/answers";
import { text, type Call } from "../server/service";
import type { AppEvent, World } from "../world";

/** An operation that the app asked of a vendor's kit, with what it took. */
export interface KitCall {
  operation: string;
  given: readonly unknown[];
}

/** Takes such calls in lists, and keeps those that tell of the reader's doings. */
export const takesCalls =
  (service: string, eventOf: (call: KitCall) => Omit<AppEvent, "service"> | null) =>
  ({ events }: World) => ({
    "POST /calls": ({ body }: Call) => {
      if (!Array.isArray(body)) return refused(400, "A list of calls is needed");
      for (const { operation, given = [] } of body) {
        const event = eventOf({ operation: text(operation), given });
        if (event) events.push({ service, ...event });
      }
      return Response.json({ taken: body.length });
    },
  });
