import { sessionInForce } from "../http/sessionInForce";
import type { AxProfile } from "../records/reader";
import { request } from "../store/request";
import { oneByOne } from "../utilities/oneByOne";

/** Two that ask again would stop each other for ever. */
const inTurn = oneByOne();

/**
 * Changes the profile backend's record of the reader, and makes it for who is new there, where the answer counts.
 * A newer change, of which many go out on the side, takes its place: then it asks again, as long as the session lasts.
 */
export const changeRecord = (payload?: Partial<AxProfile>) =>
  inTurn(async () => {
    const session = sessionInForce();
    for (;;) {
      const ended = await request("CREATE_AX_USER_PROFILE_API", { request: { payload } });
      if (!ended.isStopped || session !== sessionInForce()) return ended;
    }
  });
