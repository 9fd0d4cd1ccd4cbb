import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { changeEndpointSlice } from "./dashboardState";
import { toFilterPath, type Filter } from "./slice";

/** The records that a screen asks for by itself, by their key and path. */
export type ScreenRequests = Map<string, { key: EndpointKey; path: readonly string[] }>;

/** Of the screen that a component belongs to. What lies over all screens has none. */
export const ScreenRequestsContext = createContext<ScreenRequests | null>(null);

/**
 * Notes what a screen asks for, so that it can begin anew. While it is drawn: when that fails, no effect runs, and the
 * same note twice is one.
 */
export function useTrackRequest(key: EndpointKey, filter: Filter | undefined, isRequested: boolean) {
  const requests = useContext(ScreenRequestsContext);
  const path = toFilterPath(filter);
  if (isRequested) requests?.set([key, ...path].join("/"), { key, path });
}

/** Whoever asked for them asks again. */
export function clearRequestedData(requests: ScreenRequests) {
  for (const { key, path } of requests.values()) changeEndpointSlice(key, path, () => ({}));
  requests.clear();
}
