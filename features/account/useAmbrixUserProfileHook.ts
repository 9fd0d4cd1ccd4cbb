import type { AxProfile } from "../../data/records/user";
import { setAxProfile } from "../../data/session/profiles";
import { useDashboardHoc, useQuery, type Failure } from "../../data/store";
import { request } from "../../data/store/request";

interface Callbacks {
  onCreateAccountSuccess?(result: { message?: string; data: AxProfile }): void;
  onCreateAccountError?(failure: Pick<Failure, "message">): void;
}

/**
 * Fetches or creates the user's profile at Ambrix, the profile backend ("AX" in names). The backend identifies the user
 * by the bearer token.
 */
export function useAmbrixUserProfileHook({ onCreateAccountSuccess, onCreateAccountError }: Callbacks = {}) {
  const { reducerName } = useDashboardHoc();
  const { loader } = useQuery(reducerName, { key: "CREATE_AX_USER_PROFILE_API", requiredKey: ["loader"] });

  async function createOrGetProfile(key: "CREATE_AX_USER_PROFILE_API" | "GET_AX_USER_PROFILE_API") {
    const { success, failure } = await request(key);
    if (failure) return onCreateAccountError?.({ message: failure.message });
    if (!success) return;
    const data = success.data.data ?? {};
    setAxProfile(data);
    onCreateAccountSuccess?.({ message: success.message, data });
  }

  return {
    createAXUserLoader: loader,
    /** Fetches the user's profile. The backend creates the profile if there is none. */
    onCreateOrUpdateAXUser: () => void createOrGetProfile("CREATE_AX_USER_PROFILE_API"),
    getAXuserProfile: () => void createOrGetProfile("GET_AX_USER_PROFILE_API"),
  };
}
