import { randomUUID } from "node:crypto";

import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { Service } from "../server/service";

/** Messages on their way to a device, by its token. */
export const createMessages = () => ({
  /** Whether readers let the app show messages. */
  isAllowed: true,
  pending: new Map<string, PushMessage[]>(),
});

/** Delivers messages to browsers, which ask for them as soon as the sandbox says that some wait. */
export const messaging: Service = {
  name: "messaging",
  settings: (origin) => ({
    MESSAGING_BASE_URL: origin,
  }),
  createRoutes: ({ messages }) => ({
    "POST /tokens": () => Response.json({ token: messages.isAllowed ? randomUUID() : null }),
    "GET /messages/:token": ({ params: { token = "" } }) => {
      const waiting = messages.pending.get(token) ?? [];
      messages.pending.delete(token);
      return Response.json(waiting);
    },
  }),
};
