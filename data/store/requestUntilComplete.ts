import type { EndpointKey } from "../endpoints";
import { getSessionId } from "../http/sessionId";
import { createSerialQueue } from "../utilities/createSerialQueue";
import { request } from "./request";

const queues = new Map<EndpointKey, ReturnType<typeof createSerialQueue>>();

/**
 * A request for whoever can't go on without its answer. A newer call of the key, as screens start them, takes its place:
 * then it asks again, as long as the session lasts. One after the other, for two would stop each other for ever.
 */
export const requestUntilComplete: typeof request = (key, ...options) => {
  const sessionId = getSessionId();
  const enqueue = queues.get(key) ?? createSerialQueue();
  queues.set(key, enqueue);
  return enqueue(async () => {
    while (sessionId === getSessionId()) {
      const result = await request(key, ...options);
      if (!result.isCancelled) return result;
    }
    return { isCancelled: true };
  });
};
