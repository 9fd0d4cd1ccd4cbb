import { useEffect, useState } from "react";

import { connectivity } from "../../platform/network/connectivity";
import type { EndpointKey } from "../endpoints";
import { useUserStatus } from "../session/useUserStatus";
import { useOnline } from "../state/useOnline";
import type { StoredKey } from "../storage/storedKeys";
import { DASHBOARD_REDUCER } from "./dashboard";
import { loadOfflineCopy, saveOfflineCopy, type CopyLimit } from "./offlineCopy";
import { useQuery } from "./useQuery";

interface OfflineCopyOptions extends CopyLimit {
  /** The copy is shown even while something newer is on its way. */
  isShownWhileFetching?: boolean;
}

/**
 * The last answer of a key stays on the device, for when there is no connection. Tells whether the copy was looked for:
 * until then nobody knows that there is nothing to show.
 */
export function useOfflineCopy(key: EndpointKey, name: StoredKey, options?: OfflineCopyOptions) {
  const isOnline = useOnline();
  const { isSignedIn } = useUserStatus();
  const { data } = useQuery(DASHBOARD_REDUCER, { key, requiredKey: ["data"] });
  const [isLoaded, setIsLoaded] = useState(false);
  const shouldLoad = !isOnline || options?.isShownWhileFetching;

  useEffect(() => {
    if (data && connectivity.isOnline()) void saveOfflineCopy(key, name, options);
  }, [key, name, data, options]);
  useEffect(() => {
    if (shouldLoad) void loadOfflineCopy(key, name, options).then(() => setIsLoaded(true));
  }, [key, name, options, shouldLoad, isSignedIn]);
  return isLoaded;
}
