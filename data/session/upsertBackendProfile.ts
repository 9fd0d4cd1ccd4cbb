import type { AxProfilePayload } from "../records/user";
import { requestUntilAnswered } from "../store/requestUntilAnswered";

/**
 * Creates or updates the user's record in the profile backend, and resolves to the response. If another update cancels
 * the request, sends it again.
 */
export const upsertBackendProfile = (payload?: AxProfilePayload) =>
  requestUntilAnswered("CREATE_AX_USER_PROFILE_API", { request: { payload } });
