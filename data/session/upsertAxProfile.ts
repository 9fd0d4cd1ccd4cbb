import type { AxProfile } from "../records/user";
import { requestUntilComplete } from "../store/requestUntilComplete";

/**
 * Creates or updates the user's record in the profile backend. For callers that need the response: repeats the request if
 * another update has cancelled it.
 */
export const upsertAxProfile = (payload?: Partial<AxProfile>) =>
  requestUntilComplete("CREATE_AX_USER_PROFILE_API", { request: { payload } });
