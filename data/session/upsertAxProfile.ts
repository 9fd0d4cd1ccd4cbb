import type { AxProfile } from "../records/user";
import { requestUntilComplete } from "../store/requestUntilComplete";

/**
 * Creates or updates the user's record in the profile backend. Repeats the request if another update cancels it, so use
 * this where the response matters.
 */
export const upsertAxProfile = (payload?: Partial<AxProfile>) =>
  requestUntilComplete("CREATE_AX_USER_PROFILE_API", { request: { payload } });
