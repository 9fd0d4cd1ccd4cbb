import type { AxProfile } from "./records/reader";
import { setSession } from "./session/session";
import { actions } from "./store/actions";

/** Changes fields of the reader's record, and takes over the record that comes back. */
export const saveReaderProfile = (payload: Partial<AxProfile>) =>
  actions.CREATE_AX_USER_PROFILE_API_CALL({
    request: { payload },
    callback: {
      successCallback({ data }) {
        if (data.data) setSession({ axProfile: data.data });
      },
    },
  });
