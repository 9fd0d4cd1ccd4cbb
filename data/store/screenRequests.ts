import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { toPathInData, type KeysInData } from "./slice";
import { changeEndpointSlice } from "./storeState";

/**
 * The data that one screen has requested. `pathInData` leads to the data of a single item, e.g. of a story. An empty
 * path stands for all data of the endpoint.
 */
export type ScreenRequests = Map<string, { key: EndpointKey; pathInData: readonly string[] }>;

/** Lets the components of a screen add their requests to the screen's `ScreenRequests`. Null in overlays. */
export const ScreenRequestsContext = createContext<ScreenRequests | null>(null);

/**
 * Adds a request to the list of its screen, so that the error boundary can clear the requested data on retry. Runs
 * during render, because effects don't run when rendering throws.
 */
export function useTrackRequest(key: EndpointKey, keysInData: KeysInData | undefined, isRequested: boolean) {
  const requests = useContext(ScreenRequestsContext);
  const pathInData = toPathInData(keysInData);
  if (isRequested) requests?.set([key, ...pathInData].join("/"), { key, pathInData });
}

/** Clears the data that a screen has requested. Its components then fetch the data again. */
export function clearRequestedData(requests: ScreenRequests) {
  for (const { key, pathInData } of requests.values()) changeEndpointSlice(key, pathInData, () => ({}));
  requests.clear();
}
