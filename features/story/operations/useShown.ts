import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import type { EndpointKey } from "../../../data/endpoints";
import { ON_UNMOUNT, useDashboardHoc, useStore } from "../../../data/store";
import { filterPath, readSlice, type FilterValue } from "../../../data/store/slice";

/** The record that a screen shows of a key; true for all that the key holds. */
type Shown = FilterValue | true | false | null | undefined;

/**
 * Asks for what a screen shows: at once, when it shows something else, and on each `occasion`. The answer is no longer
 * wanted when the screen closes.
 */
export function useShown(key: EndpointKey, shown: Shown, load: () => void, occasion?: unknown) {
  const { actions } = useDashboardHoc();
  const { getState } = useStore();
  const isFocused = useIsFocused();

  const ask = useEffectEvent(load);
  useEffect(() => {
    if (!shown) return;
    ask();
    return () => actions[`${key}_CANCEL`](ON_UNMOUNT, shown === true ? undefined : [shown]);
  }, [actions, key, shown, occasion]);

  // A screen that was opened above this one may have stopped the request.
  const askIfMissing = useEffectEvent(() => {
    if (!shown) return;
    const { data, loader } = readSlice(getState().Dashboard[key], shown === true ? [] : filterPath(shown));
    if (!data && !loader) load();
  });
  useEffect(() => {
    if (isFocused) askIfMissing();
  }, [isFocused]);
}
