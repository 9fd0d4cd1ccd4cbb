import { useEffect, useState } from "react";

import { connectivity } from "../../platform/network/connectivity";
import type { EndpointKey } from "../endpoints";
import { useUserStatus } from "../session/useUserStatus";
import { useOnline } from "../state/useOnline";
import type { StoredKey } from "../storage/storedKeys";
import { DASHBOARD_REDUCER } from "./dashboard";
import { loadOfflineCopy, saveOfflineCopy, type ListCopyOptions } from "./offlineCopy";
import { useQuery } from "./useQuery";

interface OfflineCopyOptions extends ListCopyOptions {
  /** Shows the copy while newer data is being fetched. */
  isShownWhileFetching?: boolean;
}

/**
 * Saves the endpoint's last response on the device, and loads this copy into the store when the device is offline.
 * Returns true once the copy has loaded or turned out to be missing. Until then, an offline screen should show a
 * loader, not an empty state.
 */
export function useOfflineCopy(endpointKey: EndpointKey, storageKey: StoredKey, options?: OfflineCopyOptions) {
  const isOnline = useOnline();
  const { isSignedIn } = useUserStatus();
  const { data } = useQuery(DASHBOARD_REDUCER, { key: endpointKey, requiredKey: ["data"] });
  const [isLoaded, setIsLoaded] = useState(false);
  const shouldLoad = !isOnline || options?.isShownWhileFetching;

  useEffect(() => {
    if (data && connectivity.isOnline()) void saveOfflineCopy(endpointKey, storageKey, options);
  }, [endpointKey, storageKey, data, options]);
  useEffect(() => {
    if (shouldLoad) void loadOfflineCopy(endpointKey, storageKey, options).then(() => setIsLoaded(true));
  }, [endpointKey, storageKey, options, shouldLoad, isSignedIn]);
  return isLoaded;
}
