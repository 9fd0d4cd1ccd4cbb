import { useSyncExternalStore } from "react";

import { getDashboard, subscribe } from "../store/dashboardState";
import { lookUp } from "../utilities/lookUp";

/** How the download of one episode stands. Only that episode's controls are drawn again as it goes on. */
export const useDownload = (episodeId: string) =>
  useSyncExternalStore(subscribe, () => lookUp(getDashboard().downloads, episodeId)?.task);
