import { createContext, useContext } from "react";

import type { EndpointKey } from "../endpoints";
import { filterPath, type Filter } from "./slice";
import { changeSliceOf } from "./tree";

/** The records that a screen asks for by itself, by their key and path. */
export type AskedRecords = Map<string, { key: EndpointKey; path: readonly string[] }>;

/** Of the screen that a component belongs to. What lies over all screens has none. */
export const AskedHere = createContext<AskedRecords | null>(null);

/**
 * Notes what a screen asks for, so that it can begin anew. While it is drawn: when that fails, no effect runs, and the
 * same note twice is one.
 */
export function useAskedHere(key: EndpointKey, filter: Filter | undefined, isAsked: boolean) {
  const asked = useContext(AskedHere);
  const path = filterPath(filter);
  if (isAsked) asked?.set([key, ...path].join("/"), { key, path });
}

/** Whoever asked for them asks again. */
export function emptyRecords(asked: AskedRecords) {
  for (const { key, path } of asked.values()) changeSliceOf(key, path, () => ({}));
  asked.clear();
}
