import { useEffect } from "react";
import { useWindowDimensions } from "react-native";

import { DASHBOARD_REDUCER, useMutateReducer } from "../../data/store";

/**
 * Returns the window's size and orientation, and re-renders when they change. With type "rotate", which only `Shell`
 * passes, also writes them to the store.
 */
export function useOrientationHoooks({ type }: { type?: string } = {}) {
  const mutate = useMutateReducer(DASHBOARD_REDUCER);
  const screenInfo = useWindowDimensions();
  const isPortrait = screenInfo.height >= screenInfo.width;

  useEffect(() => {
    if (type === "rotate") mutate(() => ({ screenInfo, orientation: isPortrait ? "PORTRAIT" : "LANDSCAPE" }));
  }, [type, mutate, screenInfo, isPortrait]);

  return { ...screenInfo, isPortrait };
}
