import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { toEntryPath, type EntryFilter } from "./slice";
import { changeEndpointSlice } from "./storeState";

/**
 * The data that one screen has requested: whole endpoints (with an empty `entryPath`), or single entries of an
 * endpoint, e.g. one story.
 */
export type ScreenRequests = Map<string, { key: EndpointKey; entryPath: readonly string[] }>;

/** Lets the components of a screen add their requests to the screen's `ScreenRequests`. Null in overlays. */
export const ScreenRequestsContext = createContext<ScreenRequests | null>(null);

/**
 * Adds a request to the list of its screen, so that the error boundary can clear the requested data on retry. Runs
 * during render, because effects don't run when rendering throws.
 */
export function useTrackRequest(key: EndpointKey, filter: EntryFilter | undefined, isRequested: boolean) {
  const requests = useContext(ScreenRequestsContext);
  const entryPath = toEntryPath(filter);
  if (isRequested) requests?.set([key, ...entryPath].join("/"), { key, entryPath });
}

/** Clears the data that a screen has requested. Its components then fetch the data again. */
export function clearRequestedData(requests: ScreenRequests) {
  for (const { key, entryPath } of requests.values()) changeEndpointSlice(key, entryPath, () => ({}));
  requests.clear();
}
