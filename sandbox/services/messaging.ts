import { randomUUID } from "node:crypto";

import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { Service } from "../server/service";

export const createMessages = () => ({
  /** The user's answer to the notification permission request. */
  isAllowed: true,
  /** Undelivered push notifications by device token. */
  pending: new Map<string, PushMessage[]>(),
});

/** Delivers push notifications to the web build, which fetches them when the sandbox announces new ones. */
export const messaging: Service = {
  name: "messaging",
  settings: (origin) => ({
    MESSAGING_BASE_URL: origin,
  }),
  createRoutes: ({ messages }) => ({
    "POST /tokens": () => Response.json({ token: messages.isAllowed ? randomUUID() : null }),
    "GET /messages/:token": ({ params: { token = "" } }) => {
      const undelivered = messages.pending.get(token) ?? [];
      messages.pending.delete(token);
      return Response.json(undelivered);
    },
  }),
};
