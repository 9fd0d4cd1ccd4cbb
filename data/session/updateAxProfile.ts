import type { AxProfile } from "../records/user";
import { actions } from "../store/actions";
import { getDashboard } from "../store/dashboardState";
import { setSession } from "./session";

/** Changes fields of the reader's record, and takes over the record that comes back. A guest has none. */
export function updateAxProfile(payload: Partial<AxProfile>) {
  if (!getDashboard().isAXLoggedIn) return;
  actions.CREATE_AX_USER_PROFILE_API_CALL({
    request: { payload },
    callback: {
      successCallback({ data }) {
        if (data.data) setSession({ axProfile: data.data });
      },
    },
  });
}
