import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

function createRoutes(state: SandboxState) {
  /**
   * Ids of gift subscriptions whose recipients have already got an email. A repeated request must not send a second
   * email.
   */
  const emailedGiftIds = new Set<string>();
  const cancelReasons = new Map<string, string>();

  return authenticatedRoutes(state, false, {
    "POST /api/gift-subscription": ({ body }) => {
      const { subscription_id: id, recipient_email: recipient, sender_name: sender } = toPlainObject(body);
      if (!id || !toText(recipient).includes("@"))
        throw new ApiError("subscription_id and recipient_email are required");
      if (!emailedGiftIds.has(String(id)))
        state.emails.push({ to: toText(recipient), subject: `${toText(sender)} gave you a year of Kestoria` });
      emailedGiftIds.add(String(id));
      return { data: { subscription_id: id }, message: "Gift announced" };
    },

    "POST /api/cancelSubscription": ({ body }) => {
      const { subscription_id: id, cancel_reason: reason } = toPlainObject(body);
      if (!id || !toText(reason)) throw new ApiError("subscription_id and cancel_reason are required");
      cancelReasons.set(String(id), toText(reason));
      return { data: {}, message: "Thank you for telling us" };
    },
  });
}

/** Endpoints that email the recipients of gift subscriptions, and record why users cancel their subscription. */
export const subscriptionsModule: ServiceModule = { createRoutes };
