import { useEffect } from "react";
import { useWindowDimensions } from "react-native";

import { DASHBOARD_REDUCER, useMutateReducer } from "../../data/store";

/** The screen's size, and whether it stands upright. With type "rotate", as in the root, the store keeps both too. */
export function useOrientationHoooks({ type }: { type?: string } = {}) {
  const mutate = useMutateReducer(DASHBOARD_REDUCER);
  const screenInfo = useWindowDimensions();
  const isPortrait = screenInfo.height >= screenInfo.width;

  useEffect(() => {
    if (type === "rotate") mutate(() => ({ screenInfo, orientation: isPortrait ? "PORTRAIT" : "LANDSCAPE" }));
  }, [type, mutate, screenInfo, isPortrait]);

  return { ...screenInfo, isPortrait };
}
