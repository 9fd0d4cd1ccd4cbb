import { keepMember } from "../../data/session/profiles";
import { authStorage } from "../../data/storage/authStorage";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { actions } from "../../data/store/actions";

/** Asks who is reading, provided that a session is there to ask with. */
async function getUserProfile() {
  if (!(await authStorage.getCookie())) return;
  actions.GET_USER_PROFILE_API_CALL({ callback: { successCallback: ({ data }) => keepMember(data.data) } });
}

/** The member service's record of the reader. */
export function useUserProfileHook() {
  const profileInfo = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_PROFILE_API" });
  return { profileInfo, getUserProfile };
}
