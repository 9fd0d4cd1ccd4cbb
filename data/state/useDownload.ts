import { useSyncExternalStore } from "react";

import { getStoreState, subscribe } from "../store/storeState";
import { lookUp } from "../utilities/lookUp";

/** Returns the state of an episode's download. Re-renders only the components of that episode. */
export const useDownload = (episodeId: string) =>
  useSyncExternalStore(subscribe, () => lookUp(getStoreState().downloads, episodeId)?.task);
