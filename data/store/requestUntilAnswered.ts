import type { EndpointKey } from "../endpoints";
import { getSessionId } from "../http/sessionId";
import { createSerialQueue } from "../utilities/createSerialQueue";
import { request } from "./request";

const requestQueues = new Map<EndpointKey, ReturnType<typeof createSerialQueue>>();

/**
 * Sends a request. If a newer call to the same endpoint cancels the request, sends it again, unless the user has logged
 * in or out. Calls of this function to the same endpoint are queued, because they would otherwise cancel each other
 * forever.
 */
export const requestUntilAnswered: typeof request = (endpointKey, ...otherArguments) => {
  const sessionId = getSessionId();
  const enqueue = requestQueues.get(endpointKey) ?? createSerialQueue();
  requestQueues.set(endpointKey, enqueue);
  return enqueue(async () => {
    while (sessionId === getSessionId()) {
      const result = await request(endpointKey, ...otherArguments);
      if (!result.isCancelled) return result;
    }
    return { isCancelled: true };
  });
};
