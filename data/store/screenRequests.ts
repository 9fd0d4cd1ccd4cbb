import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { toPathInData, type ItemId } from "./slice";
import { changeEndpointSlice } from "./storeState";

/**
 * The data that one screen has requested. `pathInData` leads to the data of a single item, e.g. of a story. An empty
 * path stands for all data of the endpoint.
 */
export type ScreenRequests = Map<string, { key: EndpointKey; pathInData: readonly string[] }>;

/** Lets the components of a screen add their requests to the screen's `ScreenRequests`. Null in overlays. */
export const ScreenRequestsContext = createContext<ScreenRequests | null>(null);

/** Remembers which data the current screen has requested. If the screen throws, its retry button clears this data. */
export function useAddToScreenRequests(key: EndpointKey, itemId: ItemId | undefined, isRequested: boolean) {
  const requests = useContext(ScreenRequestsContext);
  const pathInData = toPathInData(itemId);
  // Not in an effect, because effects don't run if rendering throws.
  if (isRequested) requests?.set([key, ...pathInData].join("/"), { key, pathInData });
}

/** Clears the data that a screen has requested. Its components then fetch the data again. */
export function clearRequestedData(requests: ScreenRequests) {
  for (const { key, pathInData } of requests.values()) changeEndpointSlice(key, pathInData, () => ({}));
  requests.clear();
}
