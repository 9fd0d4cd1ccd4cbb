import { fields, text, type Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

function open(world: World) {
  /** A letter that is asked for again has gone out already. */
  const announced = new Set<string>();
  const reasons = new Map<string, string>();

  return forReaders(world, false, {
    "POST /api/gift-subscription": ({ body }) => {
      const { subscription_id: id, recipient_email: recipient, sender_name: sender } = fields(body);
      if (!id || !text(recipient).includes("@")) throw new Refusal("A subscription and its recipient are needed");
      if (!announced.has(String(id)))
        world.letters.push({ to: text(recipient), subject: `${text(sender)} gave you a year of Kestoria` });
      announced.add(String(id));
      return { data: { subscription_id: id }, message: "Gift announced" };
    },

    "POST /api/cancelSubscription": ({ body }) => {
      const { subscription_id: id, cancel_reason: reason } = fields(body);
      if (!id || !text(reason)) throw new Refusal("A subscription and a reason are needed");
      reasons.set(String(id), text(reason));
      return { data: {}, message: "Thank you for telling us" };
    },
  });
}

/** The letter that announces a gifted subscription, and why readers cancel theirs. */
export const subscriptions: Part = { open };
