import type { AxProfile } from "../records/reader";
import { insist } from "../store/insist";

/**
 * Changes the profile backend's record of the reader, and makes it for who is new there, where the answer counts: many
 * other changes go out on the side.
 */
export const changeRecord = (payload?: Partial<AxProfile>) =>
  insist("CREATE_AX_USER_PROFILE_API", { request: { payload } });
