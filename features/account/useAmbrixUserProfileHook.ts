import type { AxProfile } from "../../data/records/reader";
import { keepAxProfile } from "../../data/session/profiles";
import { useDashboardHoc, useQuery, type Failure, type Success } from "../../data/store";

interface Callbacks {
  onCreateAccountSuccess?(answer: { message?: string; data: AxProfile }): void;
  onCreateAccountError?(failure: Pick<Failure, "message">): void;
}

/** The profile backend's record of the reader, whom it knows by the bearer token. */
export function useAmbrixUserProfileHook({ onCreateAccountSuccess, onCreateAccountError }: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const { loader } = useQuery(reducerName, { key: "CREATE_AX_USER_PROFILE_API", requiredKey: ["loader"] });

  const callback = {
    successCallback({ data, message }: Success<AxProfile>) {
      const record = data.data ?? {};
      keepAxProfile(record);
      onCreateAccountSuccess?.({ message, data: record });
    },
    errorCallback: ({ message }: Failure) => onCreateAccountError?.({ message }),
  };

  return {
    createAXUserLoader: loader,
    /** Gives the backend's user, and makes one for a reader who is new there. */
    onCreateOrUpdateAXUser: () => actions.CREATE_AX_USER_PROFILE_API_CALL({ callback }),
    getAXuserProfile: () => actions.GET_AX_USER_PROFILE_API_CALL({ callback }),
  };
}
