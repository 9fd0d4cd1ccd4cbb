import { useEffect } from "react";
import { useWindowDimensions } from "react-native";

import { DASHBOARD_REDUCER, useMutateReducer } from "../../data/store";

interface OrientationOptions {
  /** "rotate" also writes the window's size and orientation to the store. Only `Shell` passes it. */
  type?: string;
}

/** Returns the window's size and orientation, and re-renders when they change. */
export function useOrientationHoooks({ type }: OrientationOptions = {}) {
  const updateStoreFields = useMutateReducer(DASHBOARD_REDUCER);
  const screenInfo = useWindowDimensions();
  const isPortrait = screenInfo.height >= screenInfo.width;

  useEffect(() => {
    if (type === "rotate")
      updateStoreFields(() => ({ screenInfo, orientation: isPortrait ? "PORTRAIT" : "LANDSCAPE" }));
  }, [type, updateStoreFields, screenInfo, isPortrait]);

  return { ...screenInfo, isPortrait };
}
