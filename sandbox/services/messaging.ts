import { randomUUID } from "node:crypto";

import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { Service } from "../server/service";

/** Creates the state of the push notification service. */
export const createPushMessageState = () => ({
  /** True if the user has granted the permission for push notifications. */
  isAllowed: true,
  /** Undelivered push notifications by device token. */
  pending: new Map<string, PushMessage[]>(),
});

/**
 * Delivers push notifications to the web build. When there are new notifications, a script that the sandbox adds to the
 * app's page dispatches an event. The app then fetches the notifications from this service.
 */
export const messagingService: Service = {
  name: "messaging",
  createSettings: (origin) => ({
    MESSAGING_BASE_URL: origin,
  }),
  createRoutes: ({ messages }) => ({
    "POST /tokens": () => Response.json({ token: messages.isAllowed ? randomUUID() : null }),
    "GET /messages/:token": ({ params: { token = "" } }) => {
      const undeliveredMessages = messages.pending.get(token) ?? [];
      messages.pending.delete(token);
      return Response.json(undeliveredMessages);
    },
  }),
};
