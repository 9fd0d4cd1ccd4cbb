import type { AxProfile } from "../records/user";
import { requestUntilAnswered } from "../store/requestUntilAnswered";

/**
 * Creates or updates the user's record in the profile backend. If another update cancels the request, sends it again.
 * Use this function where the response matters.
 */
export const upsertAxProfile = (payload?: Partial<AxProfile>) =>
  requestUntilAnswered("CREATE_AX_USER_PROFILE_API", { request: { payload } });
