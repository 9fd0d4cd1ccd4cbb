import { actions } from "../store/actions";

/** Cancels the requests of a login, because their responses would log the user in again after a logout. */
export function cancelLogin() {
  actions.GET_USER_PROFILE_API_CANCEL();
  actions.GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API_CANCEL();
  actions.GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API_CANCEL();
  actions.GET_USER_SUBSCRIPTIONS_API_CANCEL();
  actions.CREATE_AX_USER_PROFILE_API_CANCEL();
  actions.GET_AX_USER_PROFILE_API_CANCEL();
}
