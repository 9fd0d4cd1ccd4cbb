import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { toPathInData, type FilterValue } from "./slice";
import { changeEndpointSlice } from "./storeState";

/**
 * The data that one screen has requested. `pathInData` leads to the data of a single item, e.g. of a story. An empty
 * path stands for all data of the endpoint.
 */
export type ScreenRequests = Map<string, { key: EndpointKey; pathInData: readonly string[] }>;

/** Lets the components of a screen add their requests to the screen's `ScreenRequests`. Null in overlays. */
export const ScreenRequestsContext = createContext<ScreenRequests | null>(null);

/**
 * Adds a request to the `ScreenRequests` of the current screen. If the screen throws while rendering, its error
 * boundary can then clear the requested data and retry. Runs during render, because effects don't run if rendering
 * throws.
 */
export function useAddToScreenRequests(key: EndpointKey, filterValue: FilterValue | undefined, isRequested: boolean) {
  const requests = useContext(ScreenRequestsContext);
  const pathInData = toPathInData(filterValue);
  if (isRequested) requests?.set([key, ...pathInData].join("/"), { key, pathInData });
}

/** Clears the data that a screen has requested. Its components then fetch the data again. */
export function clearRequestedData(requests: ScreenRequests) {
  for (const { key, pathInData } of requests.values()) changeEndpointSlice(key, pathInData, () => ({}));
  requests.clear();
}
