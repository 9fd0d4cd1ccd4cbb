import type { AnalyticsEvent, SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toText, type ServiceRequest } from "../server/service";

/**
 * A call to an SDK for analytics, customer engagement or crash reports. The web build has no such SDKs, so it sends
 * these calls to the sandbox.
 */
export interface SdkCall {
  operation: string;
  /** Arguments of the operation. */
  args: readonly unknown[];
}

/**
 * Creates the route that receives the web build's calls to an SDK, such as one for analytics. For each call, the
 * sandbox records the event that `toEvent` returns, or nothing if it returns null.
 */
export const createSdkCallRoutes =
  (service: string, toEvent: (call: SdkCall) => Omit<AnalyticsEvent, "service"> | null) =>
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
