import type { EndpointKey } from "../endpoints";
import { sessionInForce } from "../http/sessionInForce";
import { oneByOne } from "../utilities/oneByOne";
import { request } from "./request";

const lines = new Map<EndpointKey, ReturnType<typeof oneByOne>>();

/**
 * A request for whoever can't go on without its answer. A newer call of the key, as screens start them, takes its place:
 * then it asks again, as long as the session lasts. One after the other, for two would stop each other for ever.
 */
export const insist: typeof request = (key, ...options) => {
  const session = sessionInForce();
  const inTurn = lines.get(key) ?? oneByOne();
  lines.set(key, inTurn);
  return inTurn(async () => {
    while (session === sessionInForce()) {
      const ended = await request(key, ...options);
      if (!ended.isStopped) return ended;
    }
    return { isStopped: true };
  });
};
