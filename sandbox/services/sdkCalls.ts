import type { AppEvent, SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toText, type Call } from "../server/service";

/** An operation that the app asked of a vendor's kit, with what it took. */
export interface SdkCall {
  operation: string;
  given: readonly unknown[];
}

/** Takes such calls in lists, and keeps those that tell of the reader's doings. */
export const createSdkCallRoutes =
  (service: string, eventOf: (call: SdkCall) => Omit<AppEvent, "service"> | null) =>
  ({ events }: SandboxState) => ({
    "POST /calls": ({ body }: Call) => {
      if (!Array.isArray(body)) return errorResponse(400, "A list of calls is needed");
      for (const { operation, given = [] } of body) {
        const event = eventOf({ operation: toText(operation), given });
        if (event) events.push({ service, ...event });
      }
      return Response.json({ taken: body.length });
    },
  });
