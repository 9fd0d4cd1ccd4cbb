import type { AppEvent, SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toText, type ServiceRequest } from "../server/service";

/** A call to a vendor's SDK. The web build sends these calls to the sandbox. */
export interface SdkCall {
  operation: string;
  /** Arguments of the operation. */
  args: readonly unknown[];
}

/** Creates the route that receives SDK calls. Records the events that `toEvent` returns for them. */
export const createSdkCallRoutes =
  (service: string, toEvent: (call: SdkCall) => Omit<AppEvent, "service"> | null) =>
  ({ events }: SandboxState) => ({
    "POST /calls": ({ body }: ServiceRequest) => {
      if (!Array.isArray(body)) return errorResponse(400, "The body must be a list of calls");
      for (const { operation, given = [] } of body) {
        const event = toEvent({ operation: toText(operation), args: given });
        if (event) events.push({ service, ...event });
      }
      return Response.json({ taken: body.length });
    },
  });
