import type { AxProfile } from "../records/user";
import { requestUntilComplete } from "../store/requestUntilComplete";

/**
 * Creates or updates the user's record in the profile backend. If another update cancels the request, sends it again.
 * Use this function where the response matters.
 */
export const upsertAxProfile = (payload?: Partial<AxProfile>) =>
  requestUntilComplete("CREATE_AX_USER_PROFILE_API", { request: { payload } });
