import type { AxProfile } from "../records/user";
import { requestUntilComplete } from "../store/requestUntilComplete";

/**
 * Changes the profile backend's record of the reader, and makes it for who is new there, where the answer counts: many
 * other changes go out on the side.
 */
export const upsertAxProfile = (payload?: Partial<AxProfile>) =>
  requestUntilComplete("CREATE_AX_USER_PROFILE_API", { request: { payload } });
