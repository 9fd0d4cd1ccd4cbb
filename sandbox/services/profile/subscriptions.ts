import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

function createRoutes(state: SandboxState) {
  /** A letter that is asked for again has gone out already. */
  const announcedGifts = new Set<string>();
  const reasons = new Map<string, string>();

  return authenticatedRoutes(state, false, {
    "POST /api/gift-subscription": ({ body }) => {
      const { subscription_id: id, recipient_email: recipient, sender_name: sender } = toPlainObject(body);
      if (!id || !toText(recipient).includes("@")) throw new ApiError("A subscription and its recipient are needed");
      if (!announcedGifts.has(String(id)))
        state.emails.push({ to: toText(recipient), subject: `${toText(sender)} gave you a year of Kestoria` });
      announcedGifts.add(String(id));
      return { data: { subscription_id: id }, message: "Gift announced" };
    },

    "POST /api/cancelSubscription": ({ body }) => {
      const { subscription_id: id, cancel_reason: reason } = toPlainObject(body);
      if (!id || !toText(reason)) throw new ApiError("A subscription and a reason are needed");
      reasons.set(String(id), toText(reason));
      return { data: {}, message: "Thank you for telling us" };
    },
  });
}

/** The letter that announces a gifted subscription, and why readers cancel theirs. */
export const subscriptions: ServiceModule = { createRoutes };
