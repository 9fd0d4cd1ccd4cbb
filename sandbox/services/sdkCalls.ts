import type { AppEvent, SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toText, type Call } from "../server/service";

/** A call to a vendor SDK. */
export interface SdkCall {
  operation: string;
  /** The arguments. */
  given: readonly unknown[];
}

/** Creates the route that receives SDK calls, and records those that `toEvent` converts to an event. */
export const createSdkCallRoutes =
  (service: string, toEvent: (call: SdkCall) => Omit<AppEvent, "service"> | null) =>
  ({ events }: SandboxState) => ({
    "POST /calls": ({ body }: Call) => {
      if (!Array.isArray(body)) return errorResponse(400, "The body must be a list of calls");
      for (const { operation, given = [] } of body) {
        const event = toEvent({ operation: toText(operation), given });
        if (event) events.push({ service, ...event });
      }
      return Response.json({ taken: body.length });
    },
  });
