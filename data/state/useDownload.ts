import { useSyncExternalStore } from "react";

import { getDashboard, subscribe } from "../store/dashboardState";
import { lookUp } from "../utilities/lookUp";

/** Returns the state of an episode's download. Re-renders only the components of that episode. */
export const useDownload = (episodeId: string) =>
  useSyncExternalStore(subscribe, () => lookUp(getDashboard().downloads, episodeId)?.task);
